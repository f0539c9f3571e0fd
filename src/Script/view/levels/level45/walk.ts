/*
 * Taps the twelve odd plants by name, with a shot after the sixth.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['鸡冠花', '羊角花', '龙舌兰', '鼠尾草', '蛇目菊', '猴面花']) await p.tap(odd);
  await p.shot('half');
  for (const odd of ['兔耳花', '马蹄莲', '猪笼草', '虎皮兰', '牵牛花', '狗尾草']) await p.tap(odd);
});
