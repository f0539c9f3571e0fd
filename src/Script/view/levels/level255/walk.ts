/*
 * Picks five finds in plain view, uncovers two more, then picks the rest.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(0.5);
  await p.shot('morgue');
  for (const odd of ['还在改方案', '咖啡吊瓶', '业绩心电图', '脚上的工牌', '打卡的手']) await p.tap(odd);
  await p.tap('柜门');
  await p.tap('手机');
  // Outlasts both delays, 0.5 s and 0.25 s.
  await p.wait(1);
  await p.shot('uncovered');
  for (const odd of ['排队的无常', '催工花圈', '画的大饼', '有血迹的奖杯', '加班短信']) await p.tap(odd);
});
