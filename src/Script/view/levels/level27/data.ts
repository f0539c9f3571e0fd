import type { WordGrid } from '#script/view/kinds/SpellWords/IdiomGridData.ts';

/** From the foot of the wall upwards: whichever of them lies lowest can always be spelled, however the bricks have fallen. */
export const words = [
  '凿壁偷光', '悬梁刺股', '囊萤映雪', '手不释卷', '废寝忘食', '学富五车', '才高八斗', '一目十行',
  '出口成章', '对答如流', '妙笔生花', '金榜题名', '博古通今', '温故知新', '专心致志', '勤能补拙',
]; // biome-ignore format: a table

/** Sixteen idioms about learning, and no character twice. */
export const grid: WordGrid = {
  rows: [
    '勤补拙专心致志温',
    '能榜题名对博古故',
    '金笔生花答今通知',
    '妙口成章一如流新',
    '出高八斗目手废学',
    '才萤映雪十不寝富',
    '囊梁刺股行释忘五',
    '悬凿壁偷光卷食车',
  ],
  words: Object.fromEntries(words.map((word) => [word, 1.5])),
};
