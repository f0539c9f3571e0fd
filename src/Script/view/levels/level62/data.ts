/*
 * Holds the market quiz as a chain of eight questions, and the seller's remarks. The entries of
 * toIds and trueStr line up with the answers by position: the first says where an answer leads,
 * the second what is said to it. X marks a wrong answer, a right one gives the id of the next
 * question, and the last question leads to 0, an id that no question has. In question 1 the right
 * 韭菜 stands second, so toIds[1] is 2.
 */
import { type ChoseQuestData, WRONG as X } from '#script/view/kinds/QuestWalk/ChoseQuestData.ts';

/** What one should know before one is sent to the market. */
export const quests: readonly ChoseQuestData[] = [
  {
    id: 1,
    quest: '你妈让买韭菜，拿哪一把？',
    imgAnswers: ['大葱', '韭菜'],
    toIds: [X, 2],
    trueStr: [
      '这是大葱！韭菜叶子是扁的。\n买过基金的，不该认不出同类啊。',
      '叶子扁扁，割了又长。\n你一眼就认出来了，买过基金吧？',
    ],
  },
  {
    id: 2,
    quest: '哪个土豆，白送也不能要？',
    imgAnswers: ['发芽土豆', '泥土豆'],
    toIds: [3, X],
    trueStr: [
      '发芽变绿就有龙葵素，有毒。\n它想出头，你可别想不开。',
      '带泥的洗洗就行。\n发芽变绿的才有毒，\n那不叫买一送一。',
    ],
  },
  {
    id: 3,
    quest: '想吃蟹黄，挑哪一只？',
    imgAnswers: ['尖脐', '圆脐'],
    toIds: [X, 4],
    trueStr: ['尖脐是公的，圆脐才是母的。\n你这是逼它无中生有。', '圆脐是母蟹，有黄。\n绳子也按螃蟹价算，谢谢惠顾。'],
  },
  {
    id: 4,
    quest: '哪条鱼新鲜？看着它的眼睛说！',
    imgAnswers: ['亮眼鱼', '浊眼鱼'],
    toIds: [5, X],
    trueStr: ['眼睛清亮、鱼鳃鲜红才新鲜。\n另一条像周一的你。', '眼睛浑浊、鱼鳃发灰，\n放好几天了。别因为它像你就买。'],
  },
  {
    id: 5,
    quest: '八块钱一斤，这些该给多少？',
    imgList: ['秤'],
    strAnswers: ['六块', '十二块'],
    toIds: [X, 6],
    trueStr: [
      '一斤是500克，这是一斤半，\n十二块。你比我还会做生意！',
      '750克就是一斤半。\n算得这么快，我都不好下手了。',
    ],
  },
  {
    id: 6,
    quest: '鸡蛋放进水里，哪个新鲜？',
    imgAnswers: ['浮蛋', '沉蛋'],
    toIds: [X, 7],
    trueStr: ['放得越久气室越大，就浮起来了。\n蛋和人一样，一飘就坏。', '新鲜蛋沉底躺平。你看，\n躺平的不一定是坏蛋。'],
  },
  {
    id: 7,
    quest: '拍西瓜，听到哪一声就能买？',
    strAnswers: ['当当当', '嘭嘭嘭', '噗噗噗', '谁呀？'],
    toIds: [X, 8, X, X],
    trueStr: [
      '太脆是生瓜。熟瓜嘭嘭响，\n跟你爸的肚子一个声。',
      '对，跟拍你爸的肚子一个声，\n就是熟了。',
      '噗噗响是熟过头了，\n嘭嘭响的才正好。',
      '快撒手！\n你拍的是我老伴儿的脑袋！',
    ],
  },
  {
    id: 8,
    quest: '三块一斤，十块三斤！\n要三斤，怎么买划算？',
    strAnswers: ['十块三斤', '分三次买'],
    toIds: [X, 0],
    trueStr: ['三三得九啊，孩子。以后常来，\n姨就喜欢你这样的！', '嘘，小点声！\n这块牌子给我挣出一套房了。'],
  },
];

/**
 * prefab.ts gives this object to the asker and to the spoken lines, and uses report once more as
 * the closing words.
 */
export const remarks = {
  right: '哟，行家！',
  right2: '跟谁学的？',
  right4: '你是同行吧？',
  right6: '姨今天要白干了！',
  right8: '算你狠！',
  wrong: '嘿嘿，来生意了！',
  report: '小票拿好，慢走啊！',
};
