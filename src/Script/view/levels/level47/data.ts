import type { ChoseQuestData } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';

/** What a matchmaker must know. */
export const quests: readonly ChoseQuestData[] = [
  { id: 1, quest: '先报上来：你单身几年了？', strAnswers: ['刚分手', '三五年', '从出生起'], toIds: [2, 3, 4] },
  { id: 2, quest: '前任还欠你什么？', strAnswers: ['一个道歉', '两百块'], toIds: [5, 5] },
  { id: 3, quest: '周末一般跟谁过？', imgAnswers: ['床', '手机', '猫'], toIds: [6, 7, 8] },
  { id: 4, quest: '失敬失敬！练的什么功？', strAnswers: ['童子功', '嘴硬功'], toIds: [3, 3] },
  { id: 5, quest: '好马不吃回头草，你呢？', imgAnswers: ['吃草', '吃火锅'], toIds: [9, 9] },
  { id: 6, quest: '床说它也想静静，信吗？', strAnswers: ['不信', '它没说过'], toIds: [9, 9] },
  { id: 7, quest: '它对你说过最暖的话是？', strAnswers: ['电量不足', '正在充电', '内存已满'], toIds: [9, 9, 9] },
  { id: 8, quest: '你们家谁说了算？', strAnswers: ['猫', '当然是猫'], toIds: [9, 9] },
  { id: 9, quest: '最后一问：红线往哪儿拴？', imgAnswers: ['手指', '钱包', '奶茶'] },
];

/** What he says while he works it out. */
export const spell = {
  near: '红线这一头，拴着你',
  far: '那一头嘛……走你！',
  there: '你的有缘人，远在天边……',
};
