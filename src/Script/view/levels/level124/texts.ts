/*
 * The hint covers what is hidden or easily overlooked.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '古装剧组，找出10处穿帮',
  succesTx: '导演：没事，观众看不出来',
  levelTip: '举起的巴掌要点三下。粮箱里藏着人。军旗和小兵的脚，也要比一比。',
} satisfies LevelTexts;
