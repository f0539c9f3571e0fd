/*
 * Taps all twelve odd things by name, with a picture after six.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['白日做梦', '粽子替补', '外挂马达', '顺便钓鱼', '卧底凿船', '大鹅龙头']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['忘了起锚', '反向划桨', '鼓里涮锅', '下河推船', '漏勺当桨', '鲨鱼代驾']) await p.tap(odd);
});
