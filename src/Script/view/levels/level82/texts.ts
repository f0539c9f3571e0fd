/*
 * Supplies the body level's title, closing line and hint, type-checked as LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出身体里12处告急',
  succesTx: '全体器官联名：,求你快睡吧！',
  levelTip: '看看头顶、眼皮和牙齿，再看看脊柱。站岗的白细胞也不是个个都醒着。',
} satisfies LevelTexts;
