/*
 * Plays level 180: the rocket first, with 8.4 seconds before the tap on 狙击手, then ten plain taps.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('窜天猴');
  await p.drag('窜天猴动', '窜天猴发射点');
  await p.wait(4.2);
  await p.shot('rocket');
  await p.wait(4.2);
  await p.tap('狙击手');
  await p.wait(2.8);
  await p.shot('shot');
  for (const odd of ['气球伞兵', '滋水枪', '糖葫芦箭', '外卖先登', '可视门铃']) await p.tap(odd);
  for (const odd of ['饺子炮', '木马骑兵', '仙女棒', '平底锅盾', '加特林']) await p.tap(odd);
});
