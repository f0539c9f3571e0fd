/*
 * Holds the seven questions of the quiz and what the asker says. In a question, toIds and trueStr
 * run parallel to the answers: the same index gives an answer, where it leads and the reply to it.
 * A wrong answer has X, and the right one has the id of the next question. In question 2, index 0
 * leads to 3 and the other three are X. The last question's right answer leads to 0, an id that no
 * question has.
 */
import { type ChoseQuestData, WRONG as X } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';

/** She likes to get to know her dinner. */
export const quests: readonly ChoseQuestData[] = [
  {
    id: 1,
    quest: '我们两口子，谁会叮你？',
    strAnswers: ['只有公的', '只有母的'],
    toIds: [X, 2],
    trueStr: ['冤枉他了，他只喝花蜜和草汁。\n养家的是我。', '我吸血是为了产卵。\n孩子们身上，可流着你的血。'],
  },
  {
    id: 2,
    quest: '灯都关了，我靠什么找到你？',
    strAnswers: ['二氧化碳', '脸上的帅气', '手机信号', '熟人介绍'],
    toIds: [3, X, X, X],
    trueStr: [
      '还有体温和汗味。\n想躲我很简单，别喘气就行。',
      '靠你呼出的二氧化碳。\n要是看脸，我早饿死了。',
      '靠你呼出的二氧化碳。\n你一喘气，就是在发定位。',
      '靠你呼出的二氧化碳。\n不过你的口碑确实不错。',
    ],
  },
  {
    id: 3,
    quest: '你穿哪件，我更有胃口？',
    imgAnswers: ['白衣服', '黑衣服'],
    toIds: [X, 4],
    trueStr: ['深色才招我喜欢。\n白的晃眼，影响用餐。', '深色最招蚊子。\n你图它显瘦，我图它下饭。'],
  },
  {
    id: 4,
    quest: '我的成名曲《嗡》，\n是用哪儿唱的？',
    strAnswers: ['嗓子', '翅膀', '鼻子', '假唱'],
    toIds: [X, 5, X, X],
    trueStr: [
      '是翅膀，一秒扇好几百下。\n嘴得留着吃饭。',
      '一秒扇好几百下。\n每次开唱，你都给我鼓掌。',
      '是翅膀，一秒扇好几百下。\n用鼻子唱一宿的是你。',
      '是翅膀扇出来的，纯现场。\n我都贴着你耳朵唱了！',
    ],
  },
  {
    id: 5,
    quest: '送你的红包，为什么会痒？',
    imgList: ['红包'],
    strAnswers: ['我的口水', '针断里头了'],
    toIds: [6, X],
    trueStr: ['你对我的口水过敏。\n吃你一顿，总得留点心意。', '是我的口水让你过敏。\n餐具我一向随身带走。'],
  },
  {
    id: 6,
    quest: '我家孩子的学区房在哪儿？',
    imgAnswers: ['米缸', '花盆积水', '旧书堆'],
    toIds: [X, 7, X],
    trueStr: [
      '孩子叫孑孓，住在积水里。\n米缸里那是别人家的孩子。',
      '孑孓就住积水里，水景房。\n你放下盆！不许倒！',
      '孩子叫孑孓，住在积水里。\n你的书倒是清静，从没人翻。',
    ],
  },
  {
    id: 7,
    quest: '最后一题：哪样真能挡住我？',
    imgAnswers: ['驱蚊软件', '一盆绿植', '蚊帐'],
    toIds: [X, X, 0],
    trueStr: [
      '蚊帐才管用。你放的超声波，\n我就当餐厅配乐了。',
      '蚊帐才管用。摆盆草没啥用，\n正好给我饭后歇脚。',
      '蚊帐确实管用。\n可你猜，我现在在哪一边？',
    ],
  },
];

/**
 * The prefab gives these to the asking creature and to the voice lines; report is also the closing
 * sentence, so a change here reaches all of those places.
 */
export const remarks = {
  right: '这口粮还挺有文化！',
  right2: '难怪闻着有股书香！',
  right4: '越有文化，血越回甘！',
  right6: '再答下去，我都舍不得咬了！',
  wrong: '罚你一个包！',
  wrong2: '再送一个，凑成一对！',
  report: '多谢款待，明晚老时间！',
};
