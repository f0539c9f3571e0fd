/*
 * Plays the body level through by tapping its twelve oddities, with a screenshot halfway.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['头发出走', '脑子进水', '眼皮打架', '蛀牙开工', '心里打鼓', '肺气炸了']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['肝不动了', '胃加夜班', '白细胞睡岗', '肠子悔青', '腰椎突出', '肾在搬石头']) await p.tap(odd);
});
