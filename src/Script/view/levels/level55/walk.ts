/*
 * Taps through level 55, with three taps on 猴头 before 棉签, hidden until then.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['紧箍晾衣架', '芭蕉吊扇', '拖鞋', '猴头', '猴头', '猴头']) await p.tap(odd);
  await p.shot('swab');
  for (const odd of ['棉签', '宝塔鸟笼', '钉耙痒痒挠', '丹炉', '真经垫桌脚', '筋斗云拖把', '风火轮椅'])
    await p.tap(odd);
});
