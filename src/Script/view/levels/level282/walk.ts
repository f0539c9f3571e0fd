/*
 * Plays the level from the first tap onwards in an order that solves it, taking pictures on the
 * way; the waits leave the skits time to run before the next move.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  // The waits add up to seconds, with the picture taken 1.2 into them, so a number below 1.2 would
  // leave a negative rest.
  const use = async (thing: string, on: string, seconds: number, shot?: string): Promise<void> => {
    await p.drag(`wuping/${thing}`, on);
    await p.wait(1.2);
    if (shot) await p.shot(shot);
    await p.wait(seconds - 1.2);
  };
  await p.tap('是');
  await p.wait(2);
  await p.shot('day');
  await p.tap('content/八卦镜');
  await p.tap('铃铛1');
  await use('锤子', '白天瓦罐', 2);
  await use('水瓶', '宁采臣', 4.2);
  await use('空瓶', '宁采臣', 3.2, 'bottle');

  await p.tap('黑猫');
  await p.wait(3.2);
  await use('童子尿', '晚上门', 2.7, 'night');
  await p.tap('晚上门');
  await p.wait(4.4);
  await p.shot('open');
  await p.swipe('鬼手', 80, 0);
  await p.wait(1.1);
  await use('玩偶', '晚上小孩', 1.5);

  await use('八卦镜', '晚上骨灰', 1.2, 'mirror');
  await p.tap('触摸');
  await p.wait(1.6);
  await use('糯米', '晚上鬼兵1', 2.2, 'rice');
  await use('铃铛', '留言', 2.6);
  await p.drag('触摸', '晚上狗');
  await p.shot('dog');
  await p.tap('触摸');
  await p.wait(1.1);
  await p.tap('maskBtn');
  await p.wait(0.8);

  await use('黑狗血', '晚上棺材', 2.2);
  await use('桃木剑', '晚上棺材', 4.5, 'sword');
  await p.shot('found');
  await p.wait(5);
  await p.shot('lunge');
});
