/*
 * Plays the level through: opens the curtain, takes a picture, then taps all ten answers.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  // The curtain's position is its left edge, so the swipe starts 40 inside it; 90 leftwards passes
  // the 50 that the script asks for.
  await p.swipe(p.beside('帘子', 40, 0), -90, 0);
  // Outlasts the 0.5 second in which the curtain folds away.
  await p.wait(0.6);
  await p.shot('curtain');
  for (const odd of [
    '寿鞋',
    '头顶的脚印',
    '多了一位',
    '骷髅司机',
    '照不出的人',
    '终点奈何桥',
    '只剩一只手',
    '窗外搭车的',
    '冥币车费',
    '僵尸乘客',
  ])
    await p.tap(odd);
});
