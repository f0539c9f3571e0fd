/*
 * Plays the level through: six taps, the card dragged onto the locker door, then six more once the
 * bag shows.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['回转寿司', '运动鞋', '板凳引体', '气球减重', '瑜伽裤', '电子卡']) await p.tap(odd);
  await p.drag('电子卡', '柜门');
  await p.waitFor('健身背包');
  await p.shot('locker');
  for (const odd of ['健身背包', '照骗镜', '沙袋烤肉', '瑜伽卷', '甜甜圈杠铃', '人工汗水']) await p.tap(odd);
});
