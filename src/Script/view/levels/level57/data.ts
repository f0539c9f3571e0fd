/*
 * Holds the eight questions of level 57 and what the fish says to the answers. Each toIds runs
 * parallel to its answers: X marks a wrong one, a number names the next question, and the last
 * right answer has 0 as none follows. Names of pictures must match the keys under which the prefab
 * registers them.
 */
import { type ChoseQuestData, WRONG as X } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';

/** What a cook should know of fish. */
export const quests: readonly ChoseQuestData[] = [
  { id: 1, quest: '先认认人：北冥有鱼，其名为？', strAnswers: ['鹏', '鲲', '鲸', '酸菜鱼'], toIds: [X, 2, X, X] },
  { id: 2, quest: '都说自己是鱼，谁没撒谎？', imgAnswers: ['鱿鱼', '鳄鱼', '鲨鱼'], toIds: [X, X, 3] },
  { id: 3, quest: '谁隐姓埋名，其实是条鱼？', strAnswers: ['海马', '海豚', '海豹', '海带'], toIds: [4, X, X, X] },
  { id: 4, quest: '鱼香肉丝里，吃不到哪一样？', imgAnswers: ['鱼', '猪肉', '辣椒'], toIds: [5, X, X] },
  { id: 5, quest: '这位花心的邻居，有几颗心脏？', imgList: ['章鱼'], strAnswers: ['三颗', '八颗'], toIds: [6, X] },
  { id: 6, quest: '哪条鱼天天挨打，还替人积德？', strAnswers: ['带鱼', '咸鱼', '甲鱼', '木鱼'], toIds: [X, X, X, 7] },
  { id: 7, quest: '孟子点菜，鱼和什么不可兼得？', imgAnswers: ['熊掌', '鸡腿', '米饭'], toIds: [8, X, X] },
  {
    id: 8,
    quest: '“鲲之大”的下一句？\n庄子请假了，听厨子的。',
    strAnswers: ['不知其\n几千里也', '一口一个', '大不过房贷', '一锅炖不下'],
    toIds: [X, X, X, 0],
  },
];

/**
 * The prefab gives these both to the teller and to its list of spoken lines.
 */
export const remarks = {
  right: '算你狠！',
  right2: '蒙的吧？',
  right3: '你家卖鱼的？',
  right5: '水怎么有点烫了？',
  right6: '我皮厚，炖不烂的！',
  wrong: '就这？水都凉了！',
};
