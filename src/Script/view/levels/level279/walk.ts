/*
 * Plays the main finds in an order that respects their preparations. The 2.1 seconds after the
 * first monkey tap outlast his entrance, which ends at 1.5 + 0.5 = 2.
 */
import { find } from '#script/view/kinds/DebtLevel/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(0.6);
  await p.shot('park');
  await p.tap('峨眉山小霸王');
  await p.wait(2.1);
  await p.tap('峨眉山小霸王');
  await p.drag('拖把', 'XX陵园');
  await p.wait(2.4);
  await p.tap('熊猫扮演者');
  await p.shot('panda');
  await p.wait(1);
  await find(p, ...['熊猫扮演者', 'XX陵园', '厕所收费牌', '豪华旱厕', '豪华旱厕', '海报', '墓地']);
  await p.shot('eerie');
  await p.drag('大妈', '大妈插队');
  await p.wait(0.6);
  await p.shot('queue');
  await p.tap('昆虫烧烤');
  await p.tap('入园时间');
});
