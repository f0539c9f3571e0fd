/*
 * Taps all twelve oddities, six before the shot and six after it.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['行李托运', '火山火锅', '雨伞树', '围巾不够用', '披萨背甲', '加长牙刷']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['路锥犄角', '共享单车', '手机化石', '衣架筑巢', '破壳喝奶', '排球蛋']) await p.tap(odd);
});
