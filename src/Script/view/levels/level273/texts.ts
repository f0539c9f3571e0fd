/*
 * Player-facing wording; the 90 is typed by hand, apart from GOAL.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10样东西，帮大嫂减到90斤',
  succesTx: '正好九十斤！,她决定吃顿火锅庆祝',
  levelTip: '有两样少不了：\n把蚊子拖到大嫂身上，\n把酱拖到轻食上再点它。\n照片和电视，看完才算数。',
} satisfies LevelTexts;
