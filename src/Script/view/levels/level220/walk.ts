/*
 * Taps ten oddities, waiting one second before the picture halfway through.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['黄瓜面膜', '针灸俑', '护颈枕', '枸杞保温杯', '拔罐俑']) await p.tap(odd);
  await p.wait(1);
  await p.shot('half');
  for (const odd of ['呼啦圈', '筋膜枪', '泡脚俑', '体重秤', '蓝牙音箱']) await p.tap(odd);
});
