/*
 * Title, success line and hint for the lost metro.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '地铁挖丢了，猜猜你在哪',
  succesTx: '地铁通到你家里,照样迟到',
  levelTip: '随便答，他早晚挖到你脚下',
} satisfies LevelTexts;
