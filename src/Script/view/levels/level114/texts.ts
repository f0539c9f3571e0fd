/*
 * Supplies the title, success line and hint shown for level 114.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '后门一瞥，找出10处开小差',
  succesTx: '班主任：别回头,我在后门站了一节课',
  levelTip: '粉书包里露出一本书：向左拖出来，再点它。打呼噜的柜子也要点开。',
} satisfies LevelTexts;
