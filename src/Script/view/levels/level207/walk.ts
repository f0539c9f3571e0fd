/*
 * Plays the level through: the three actions first, then a tap on ten parts.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.swipe('窗帘', 0, 100);
  await p.tap('显示屏');
  await p.tap('手机');
  // Outlasts the half second after which 股市飙升 appears.
  await p.wait(0.6);
  await p.shot('rich');
  for (const odd of ['项目奖金', '股市飙升', '日入百万', '上一休六', '奶茶管够']) await p.tap(odd);
  for (const odd of ['打印钞票', '一稿就过', '三点下班', '老板捶背', '头发浓密']) await p.tap(odd);
});
