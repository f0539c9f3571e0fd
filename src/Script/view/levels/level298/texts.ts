/*
 * Holds the level's title, closing words and first hint, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出所有不对劲的地方',
  succesTx: '这个电话，打得正是时候',
  quiet: true,
  levelTip: '点击望远镜',
} satisfies LevelTexts;
