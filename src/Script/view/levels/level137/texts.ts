/*
 * Gives the level its title, success message and hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12样零食和原料',
  succesTx: '原料都认识，做出来贵十倍',
  levelTip: '玉米拖进机器再点它；土豆在削皮刀上来回蹭；竹签串三颗山楂，再放棒棒糖。',
} satisfies LevelTexts;
