/*
 * Supplies the level's wording; the hint's seven matches the marked characters in the report.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '通过点击找出下方错别字',
  succesTx: '错字一个不剩,加薪一分没有',
  levelTip: '七个错字都藏在成语里，读出声来是听不出的',
} satisfies LevelTexts;
