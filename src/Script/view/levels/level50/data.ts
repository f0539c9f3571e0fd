/*
 * Lists the questions and where the answers lead, as a graph joined by `id`. `toIds` runs parallel
 * to the answers: the fourth answer to question 1 leads to 5. Whatever is chosen, the way ends at
 * 9, which leads nowhere. Names of pictures must be keys of `answers` or `prints` in the drawings.
 */
import type { ChoseQuestData } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';

/** What a rider asks who has no address. */
export const quests: readonly ChoseQuestData[] = [
  {
    id: 1,
    quest: '你点的豆腐脑，要什么味儿？',
    strAnswers: ['甜的', '咸的', '麻辣的', '不要钱的'],
    toIds: [2, 3, 4, 5],
  },
  { id: 2, quest: '你家冬天靠什么取暖？', imgAnswers: ['空调', '热水袋', '一身正气'], toIds: [6, 6, 6] },
  {
    id: 3,
    quest: '你家买葱，是哪种买法？',
    imgList: ['一根葱', '一车葱'],
    strAnswers: ['论根买', '论车买'],
    toIds: [6, 7],
  },
  { id: 4, quest: '这一锅，在你们那儿算什么？', imgList: ['红锅'], strAnswers: ['特辣', '清汤'], toIds: [6, 8] },
  { id: 5, quest: '嚯，口音挺熟！你是哪里人？', strAnswers: ['打工人', '干饭人'], toIds: [3, 4] },
  { id: 6, quest: '往窗外看，现在能看见什么？', imgAnswers: ['月亮', '对面的墙', '没有窗'], toIds: [9, 9, 9] },
  { id: 7, quest: '楼下有人问“你瞅啥”，你说？', strAnswers: ['瞅你咋地', '瞅你真帅'], toIds: [6, 6] },
  { id: 8, quest: '我在一楼，导航咋说是22楼？', strAnswers: ['很正常', '再上一楼'], toIds: [6, 6] },
  { id: 9, quest: '最后一问：你身边有啥标志物？', strAnswers: ['一朵云', '一床被子', '充电线', '我自己'] },
];

export const remarks = {
  divining: '导航不行了，待我算上一卦！',
};
