/*
 * Title, success line and hint of the memory level, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '和公园大爷比记性',
  succesTx: '五局全胜,快送大爷回家吧',
  levelTip: '别记图案，只记位置：把有图案的牌连成一个形状。',
} satisfies LevelTexts;
