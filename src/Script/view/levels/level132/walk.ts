/*
 * Plays the level through by name, with a screenshot after the first five finds.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  // 草鞋 is tapped once although it is drawn twice, since the level lists it among its twins.
  for (const odd of ['草鞋', '爱神之箭', '穿云葱', '火箭', '鼠标箭头']) await p.tap(odd);
  await p.wait(1);
  await p.shot('half');
  for (const odd of ['羊肉串', '违停罚单', '鸡毛令箭', '皮搋子', '羽毛球']) await p.tap(odd);
});
