/*
 * Finds all ten odd things, with one picture taken after the fourth.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['监控脊兽', '卫星华盖', '皇上', '御前灭火器']) await p.tap(odd);
  await p.shot('found');
  for (const odd of ['光剑侍卫', '御膳奶茶', '扫码补子', '扫地小太监', '石狮踢球', '切尔西']) await p.tap(odd);
});
