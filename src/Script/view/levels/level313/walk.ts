/*
 * Taps all twelve breed names, with a screenshot after the first six.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['柴犬', '腊肠犬', '蝴蝶犬', '沙皮狗', '拉布拉多', '松狮']) await p.tap(odd);
  await p.wait(1);
  await p.shot('half');
  for (const odd of ['斑点狗', '贵宾犬', '泰迪', '吉娃娃', '金毛', '秋田犬']) await p.tap(odd);
});
