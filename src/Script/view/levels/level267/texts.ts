/*
 * Supplies one level's title, success line and hint as checked data.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10处破绽，拆穿假富豪',
  succesTx: '千万身价，只够打车回家',
  levelTip: '他显摆什么就照什么，再点镜片。盆栽后面也有人！花和手机直接点，最后按“找齐拆穿”。',
} satisfies LevelTexts;
