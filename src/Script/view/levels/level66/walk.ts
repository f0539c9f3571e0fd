/*
 * Plays the level by tapping its ten names, pausing for a screenshot halfway.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['沙发', '秋裤', '圣诞树', '拖鞋', '一见钟情']) await p.tap(odd);
  await p.wait(1);
  await p.shot('couples');
  for (const odd of ['鸳鸯锅', '电灯泡', '比翼鸟', '形影不离', '撒狗粮']) await p.tap(odd);
});
