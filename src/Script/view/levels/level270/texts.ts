/*
 * Holds the title, success line and hint for this level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '十年没回村，找出10处大变样',
  succesTx: '王婶说：城里苦吧？,不行就回来',
  levelTip: '帮大叔慢慢挖三下，冒出东西再点一次。小卖部的网页要点开再关上。葵花也比一比。',
} satisfies LevelTexts;
