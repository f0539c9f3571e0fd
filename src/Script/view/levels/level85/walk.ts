/*
 * Plays level 85 through: the swipe comes first because the shorts start hidden, then all ten
 * finds are tapped.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.swipe('搂裤腿', 0, 90);
  await p.shot('shorts');
  for (const odd of [
    '东北裤衩',
    '浴霸追光',
    '村头大喇叭',
    '苞米话筒',
    '辣椒耳坠',
    '大蒜项链',
    '脸盆礼帽',
    '化肥袋礼服',
    '白菜婚纱',
    '母鸡手包',
  ])
    await p.tap(odd);
});
