/*
 * Plays the level from start to finish, opening each place before paying into it and taking shots
 * on the way.
 */
import { carry, getCaught, push, stow, tap } from '#script/view/kinds/TidyUp/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  // The payments add up to fifteen: 1 + 4 + 1 spent, then 1 + 3 + 2 + 1 + 1 hidden, and the last
  // one under the mattress.
  const pay = (to: string, times = 1) => stow(p, '一堆钱', to, times);
  await getCaught(p);
  await p.shot('room');
  await pay('showImg/盲人按摩');
  await p.wait(0.5);
  await p.shot('masseur');
  await pay('席梦思/直播打赏', 4);
  await p.shot('thanks');
  await pay('showImg/游戏充值');
  await p.wait(0.3);
  await p.shot('game');
  await p.tap('otherView/bg');
  await p.wait(0.3);

  await push(p, '插座', -60);
  await pay('插座钱');
  await carry(p, '西瓜刀', '暗格');
  await p.wait(2);
  await pay('暗格钱', 3);
  await p.shot('floor');

  await tap(p, '冰箱上');
  await tap(p, '冰箱下');
  await tap(p, '马桶');
  await carry(p, '西瓜刀', '西瓜');
  await carry(p, '羊肉卷', '马桶');
  await pay('西瓜', 2);
  await pay('马桶');
  await p.shot('fridge');
  await carry(p, '上面西瓜', '西瓜');
  await pay('羊肉卷');

  await push(p, '席梦思', 140);
  await pay('钱床单');
  await p.shot('mattress');
  await p.tap('收拾好了');
});
