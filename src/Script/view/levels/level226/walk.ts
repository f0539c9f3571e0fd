/*
 * Finds all ten oddities of level 226 and takes one picture with the doors open.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['黄牛', '偷纸木乃伊', '挖地道', '营业中', '门2', '门3']) await p.tap(odd);
  // Outlasts the 0.5 second delay before 门1 answers and the hidden two appear.
  await p.wait(0.6);
  await p.tap('门1');
  await p.shot('open');
  for (const odd of ['奇怪的姿势', '大叔躲闪摇', '纸板替身', '排到长蘑菇', '飞鸽传纸', '空降插队']) await p.tap(odd);
});
