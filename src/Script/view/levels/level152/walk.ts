/*
 * Plays the level through to the end, finding all ten.
 */
import { walk } from '#workbench';

/**
 * The phone goes first, because 场外援助 is hidden until then.
 */
export default walk(async (p) => {
  for (const odd of ['手机', '卫星锅', 'U盘发簪', '自拍杆', '代考机器人']) await p.tap(odd);
  await p.wait(1);
  await p.shot('half');
  for (const odd of ['场外援助', '空投答案', '考官收款码', '打印文章', '计算器']) await p.tap(odd);
});
