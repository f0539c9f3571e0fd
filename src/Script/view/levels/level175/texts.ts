/*
 * The title's ten must match the ten find names in the prefab.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出广场舞里的10门武功',
  succesTx: '武林大会,每晚七点准时开跳',
  levelTip: '只拿一把扇子的才是真在跳舞。看看没人扶的茶壶、两根黄瓜，还有劈叉那位的鞋。',
} satisfies LevelTexts;
