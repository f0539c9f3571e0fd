/*
 * A branching talk with a lost mole. Each entry in toIds belongs to the answer at the same
 * position and names the next question. Question 1 leads to 2, 3 or 4, these meet at 5, and 5 goes
 * to 7 directly or through 6; question 8 has no toIds and is the last.
 */
import type { ChoseQuestData } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';

/** What a mole asks who has dug three years with the plan upside down. */
export const quests: readonly ChoseQuestData[] = [
  { id: 1, quest: '你们那儿的土，是什么色儿的？', imgAnswers: ['黑土', '黄土', '红土'], toIds: [2, 3, 4] },
  {
    id: 2,
    quest: '我挖进一屋子白菜，这是哪儿？',
    imgList: ['菜窖'],
    strAnswers: ['我家菜窖', '我家金库'],
    toIds: [5, 5],
  },
  {
    id: 3,
    quest: '才挖三米就刨出八件，正常吗？',
    imgList: ['古董'],
    strAnswers: ['算少的', '是我埋的'],
    toIds: [5, 5],
  },
  {
    id: 4,
    quest: '刚啃了朵蘑菇，\n你咋带着一群小人儿？',
    imgList: ['蘑菇'],
    strAnswers: ['没炒熟', '快去医院'],
    toIds: [5, 5],
  },
  {
    id: 5,
    quest: '我头顶上这动静，是你在干啥？',
    strAnswers: ['抖腿', '拖椅子', '肚子叫', '跳操减肥'],
    toIds: [7, 7, 6, 6],
  },
  { id: 6, quest: '味儿都渗下来了，锅里是啥？', imgAnswers: ['螺蛳粉', '臭豆腐', '袜子'], toIds: [7, 7, 7] },
  {
    id: 7,
    quest: '你家离地铁站有多远？',
    strAnswers: ['走路十分钟', '先坐俩小时车', '规划二十年了', '啥是地铁'],
    toIds: [8, 8, 8, 8],
  },
  { id: 8, quest: '来都来了，出站口给你开哪儿？', imgAnswers: ['床边', '冰箱旁', '马桶里'] },
];

/**
 * The prefab also uses this remark as its closing.
 */
export const remarks = {
  divining: '图纸拿反了，还是祖传的法子灵！',
};
