/*
 * Plays a winning round and takes three pictures on the way: defects uncovered, four of them
 * found, and the last six gone.
 */
import { walk } from '#workbench';

const FITTINGS = ['冷暖空调', '马桶喷泉', '水管淋浴', '液化气烧火灶', '线路短路', '装反电视机', '世界名画'];

export default walk(async (p) => {
  for (const fitting of FITTINGS) await p.tap(fitting);
  for (const brittle of ['一碰就碎的桌子', '砸地板点']) {
    await p.drag('锤子', brittle);
    // Outlasts the longer of the two blows, which ends at 0.6 seconds.
    await p.wait(0.9);
  }
  await p.shot('defects');
  for (const clue of ['一碰就碎的桌子', '劣质地板砖', '卷纸防水层', '针孔摄像']) await p.tap(clue);
  await p.wait(0.6);
  await p.shot('retort');
  // Second taps, which count. Six fittings and the four clues above make ten, so 世界名画 is left
  // over.
  for (const fitting of FITTINGS.slice(0, 6)) await p.tap(fitting);
  await p.wait(0.6);
  await p.shot('bare');
});
