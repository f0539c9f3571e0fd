import { LEARNING_IDIOMS } from '#script/data/idioms.ts';
import type { WordGrid } from '#script/view/kinds/SpellWords/IdiomGridData.ts';

/** No character stands twice, and the idiom that lies lowest can always be spelled, however the bricks have fallen. */
export const grid: WordGrid = {
  rows: [
    '勤补拙专心致志温',
    '能榜题名对流博故',
    '金笔生花答如古知',
    '妙口成章一通今新',
    '出高八斗目手废学',
    '才萤映雪十不寝富',
    '囊梁刺股行释忘五',
    '悬凿壁偷光卷食车',
  ],
  words: Object.fromEntries(LEARNING_IDIOMS.map((word) => [word, 1.5])),
};

/** From the foot of the wall upwards. */
export const words = Object.keys(grid.words);
