/*
 * Holds a quiz of eight questions on life under the Tang, each with its choices, where they lead
 * and what the officer says to them. The lists of a question run in parallel, so a choice must sit
 * at the same index in all of them. In toIds the right choice bears the id of the next question
 * and the others bear X: in the first question 茄子 is at index 2, and toIds[2] leads to question 2.
 * The last question's right choice bears 0, as nothing follows. A word in imgAnswers must also be
 * a key of the drawn answers, while strAnswers are shown as text.
 */
import { type ChoseQuestData, WRONG as X } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';

/** What one must know to be let into the Tang dynasty. */
export const quests: readonly ChoseQuestData[] = [
  {
    id: 1,
    quest: '到长安下馆子，哪样吃得到？',
    imgAnswers: ['辣椒', '土豆', '茄子'],
    toIds: [X, X, 2],
    trueStr: [
      '只有茄子。辣椒明朝才来，\n您先坐，再等八百来年。',
      '只有茄子。土豆还在南美洲，\n小二这就游过去买。',
      '对，辣椒土豆都还在美洲。\n地三鲜只能给您上一鲜。',
    ],
  },
  {
    id: 2,
    quest: '吃完了，掏什么结账？',
    imgAnswers: ['铜钱', '银票'],
    toIds: [3, X],
    trueStr: ['铜钱、绢帛都行。\n别问小二扫你还是你扫他。', '纸币宋朝才有，得用铜钱。\n后厨在左边，碗不多。'],
  },
  {
    id: 3,
    quest: '你冲县令喊了一声“大人”，\n他会怎么想？',
    strAnswers: ['你懂礼数', '你在叫爹'],
    toIds: [X, 4],
    trueStr: ['唐朝当面叫“大人”多是叫爹。\n他夫人已经在找擀面杖了。', '对，该叫“明府”。\n除非你想分他的家产。'],
  },
  {
    id: 4,
    quest: '平常日子，半夜上大街溜达，\n能赶上什么？',
    strAnswers: ['挨二十下', '逛灯会'],
    toIds: [5, X],
    trueStr: [
      '长安有宵禁，犯夜打二十。\n熬夜伤身，说的就是这个。',
      '灯会得等上元节。平时宵禁，\n打二十下，眼前倒也有金星。',
    ],
  },
  {
    id: 5,
    quest: '主人请你喝茶，\n锅里可能煮着什么？',
    imgAnswers: ['珍珠', '葱姜', '冰激凌'],
    toIds: [X, 6, X],
    trueStr: [
      '是葱姜，还有枣和橘皮。\n别说三分糖，他只问几分盐。',
      '陆羽嫌这种茶像沟里的水。\n你就当喝了碗汤吧。',
      '是葱姜，还有枣和橘皮。\n再说，谁家冰激凌下锅煮？',
    ],
  },
  {
    id: 6,
    quest: '想摆个鱼摊，哪种鱼卖不得？',
    strAnswers: ['鲫鱼', '鲈鱼', '鲤鱼', '咸鱼'],
    toIds: [X, X, 7, X],
    trueStr: [
      '是鲤鱼，跟皇上的“李”同音。\n鲫鱼没这门亲戚。',
      '是鲤鱼，跟皇上的“李”同音。\n鲈鱼上头没人。',
      '“鲤”“李”同音，朝廷禁过。\n人家是皇亲，你是草民。',
      '是鲤鱼，跟皇上的“李”同音。\n咸鱼能卖，你别紧张。',
    ],
  },
  {
    id: 7,
    quest: '茅房里喊救急，人家递来啥？',
    imgAnswers: ['卷纸', '竹片'],
    toIds: [X, 8],
    trueStr: ['想得美，是竹片，叫厕筹。\n现在退票还来得及。', '这叫厕筹。\n用之前，先摸摸有没有毛刺。'],
  },
  {
    id: 8,
    quest: '李白让你露一手，\n背哪句不会穿帮？',
    strAnswers: ['床前明月光', '明月几时有'],
    toIds: [X, 0],
    trueStr: ['这就是他写的！该背苏轼的。\n他还会剑术，你快跑吧。', '苏轼还有三百来年才出生，\n暂时告不了你。'],
  },
];

/**
 * The whole object goes both to the officer and to the list of spoken lines, so a text changed
 * here changes in both; report also closes the level.
 */
export const remarks = {
  right: '又多活一集！',
  right1: '片头算你活过了！',
  right3: '你看过剧本吧？',
  right5: '编剧都愣住了！',
  right8: '大结局有你！',
  wrong: '这集白活了！',
  report: '文牒拿好，回不来可别怨我！',
};
