/*
 * Holds the words of the level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

/**
 * The twelve of the title count the pair of 人字拖 once and include the hidden blueprint.
 */
export default {
  levelTitle: '查房！找出12处越狱迹象',
  succesTx: '挖了三年地道，其实明天就刑满',
  levelTip: '左下角的裂砖敲三下，再横着推开。肥皂、铁窗和地上的拖鞋也要细看。',
} satisfies LevelTexts;
