/*
 * Title, success line and hint; satisfies checks their shape without widening it.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '龙宫开席，找出10处不对劲',
  succesTx: '龙王：别客气,桌上的都是自己人',
  levelTip: '汤锅盖是只海龟：先点它，再向右推开。有颗珍珠正盯着你。',
} satisfies LevelTexts;
