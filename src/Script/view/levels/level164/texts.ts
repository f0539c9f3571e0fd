/*
 * Holds the title, the success text and the hint of the level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '薯字里找出21个字',
  succesTx: '红薯烫手,认字暖心',
  levelTip: '草字头别急着扔：配“者”、配“古”、配“右”都是字。',
} satisfies LevelTexts;
