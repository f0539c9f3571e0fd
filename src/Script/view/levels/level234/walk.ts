/*
 * Solves level 234, tapping all twelve finds: three outside, four on the platform, five back
 * outside. The swipe has to come before 请注意倒车, which is hidden until then.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.shot('square');
  for (const odd of ['行车记录仪', '三轮车', '车票']) await p.tap(odd);
  await p.swipe('三轮车拖动', 90, 0);
  await p.wait(1.5);
  await p.shot('reversing');
  await p.wait(2);
  await p.drag('车票', '进站口');
  await p.wait(0.3);
  await p.shot('platform');
  for (const odd of ['绿皮车', '站票', '硬座', '月台']) await p.tap(odd);
  await p.tap('closeBtn');
  for (const odd of ['请注意倒车', '人山人海', '春运', '拉客', '满嘴跑火车']) await p.tap(odd);
});
