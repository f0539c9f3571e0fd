/*
 * Plays the level to its last find, opening the robe first because the card is hidden until then.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.swipe('脱袈裟', -90, 0);
  await p.tap('吹龙口哨');
  await p.shot('robe');
  await p.tap('加油卡');
  // Outlasts the 0.5 delay after which the robe goes and the shopping bag comes back to be tapped.
  await p.wait(0.7);
  for (const odd of ['购物袋', '方丈的坐骑', '扫码撞钟', '生意经', '高香烤肠', '光头头套', '放生回收', '酒肉穿肠'])
    await p.tap(odd);
});
