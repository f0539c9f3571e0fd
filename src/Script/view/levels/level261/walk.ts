/*
 * Plays the level from the first blow to the shoes and takes a picture at four moments. The hammer
 * comes first, since opening both doors disables it. The waits let moves and sounds end before the
 * next step.
 */
import { inspect } from '#script/view/kinds/DebtLevel/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.drag('锤子', '岳父手');
  await p.wait(0.9);
  await p.shot('hand');
  await p.wait(0.8);
  for (const clue of ['五金', '翻墙梯', '礼炮']) await p.tap(clue);
  await p.wait(0.7);
  await p.shot('salute');
  for (const hidden of ['爱你的心', '现场表白', '被锁住的柜子', '岳父的搓衣板']) {
    await inspect(p, hidden);
    await p.ready();
  }
  await p.swipe('地毯', -120, 0);
  await p.wait(0.7);
  await p.drag('钥匙', '门洞');
  await p.wait(0.5);
  await p.drag('切割机', '门洞');
  await p.shot('cutter');
  // Sawing and opening take 2.3 seconds, and only then is the cabinet there to be tapped.
  await p.wait(2.5);
  // Three taps, four finds under the glass and two doors make the nine that the father waits for.
  await p.tap('上锁的鞋柜');
  await p.wait(0.7);
  await p.shot('aside');
  await p.drag('抽屉钥匙', '上锁的鞋柜');
  await p.tap('上锁的鞋柜');
  await p.tap('婚鞋');
});
