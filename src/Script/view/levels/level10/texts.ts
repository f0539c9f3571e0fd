/*
 * Gives the level its title, its line of success and its hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '通过点击找出下方错别字',
  succesTx: '字都改对了,爸爸也藏不住了',
  levelTip: '每张便条两个错字；“说不出它的奥妙”，“它”该用哪个字？',
} satisfies LevelTexts;
