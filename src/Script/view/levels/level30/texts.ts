/*
 * Holds the title, the success line and the hint of the level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '大清合影，找出10处穿越',
  succesTx: '皇阿玛：这张不算，给朕重拍',
  levelTip: '数数屋顶的小兽，看看大臣胸前的补子和石狮子的球，还有谁的靴子不对。',
} satisfies LevelTexts;
