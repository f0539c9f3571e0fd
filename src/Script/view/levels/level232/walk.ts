/*
 * Plays the level through: five finds in the light, then the wisp lights the lamp and five more
 * follow.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(0.5);
  await p.shot('light');
  for (const odd of ['皮影罢工', '无人伴奏', '冥币打赏', '纸人观众', '回头客']) await p.tap(odd);
  await p.swipe('灯笼开关', 0, -60);
  await p.wait(1);
  await p.shot('dark');
  await p.drag('鬼火', '壁灯');
  for (const odd of ['长明灯', '幕后黑手', '挂票', '举头看戏']) await p.tap(odd);
  await p.shot('lamp');
  await p.tap('骨灰级粉丝');
});
