/** Idioms about learning, each of which is spoken in the bundle "res1". */
export const LEARNING_IDIOMS = [
  '凿壁偷光', '悬梁刺股', '囊萤映雪', '手不释卷', '废寝忘食', '学富五车', '才高八斗', '一目十行',
  '出口成章', '对答如流', '妙笔生花', '金榜题名', '博古通今', '温故知新', '专心致志', '勤能补拙',
]; // biome-ignore format: a table
