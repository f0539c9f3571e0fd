/*
 * Holds the title, the success line and the hint shown.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '安检口，找出10样不能过的',
  succesTx: '安检员：今天的业绩,一条队就够了',
  levelTip: '屏幕上蓝色的都是金属。右下角的口袋露着尾巴，点开它再点一下。',
} satisfies LevelTexts;
