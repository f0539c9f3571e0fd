/*
 * Taps the twelve odd fruits, with a picture taken after the seventh.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['倒莓', '蕉个朋友', '桃跑', '忙果', '椰爷', '牛油果', '鸭梨']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['猕猴桃', '榴莲忘返', '车厘子', '火龙果', '苹果歌']) await p.tap(odd);
});
