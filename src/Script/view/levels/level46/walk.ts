/*
 * Taps four odd things, takes a shot, then taps the other six.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['太太乐', '祖传秘方', '隔壁的外卖', '充气青菜']) await p.tap(odd);
  await p.shot('found');
  for (const odd of ['锅气喷雾', '胶水牛排', '预制大厨', '红烧油漆', '乒乓土鸡蛋', '炒菜录音']) await p.tap(odd);
});
