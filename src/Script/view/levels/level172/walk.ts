/*
 * Finds all ten, opening the pocket before it taps the mouse beneath.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['逃票老王', '重金属', '熊心爆胆', '剑身面包', '真蛇皮袋', '手枪腿']) await p.tap(odd);
  await p.tap('口袋');
  await p.shot('pocket');
  for (const odd of ['袋鼠', '爆炸头', '人模狗样', '煤气宝宝']) await p.tap(odd);
});
