/*
 * Holds the words of three wheels and the customer's replies to their combinations. A reply's key
 * gives one word per wheel, with * for any word, and a narrower key stands before a broader one
 * that overlaps it.
 */
import { DRAMA, type Phrases, WINS } from '#script/view/kinds/PhraseWheels/PhraseWheelData.ts';

/** What a barber may say to a man with three hairs. */
export const phrases: Phrases = {
  wheels: [
    ['今天', '我师傅', '本店', '隔壁', '您这头'],
    ['免费', '按斤', '看脸', '按根', '不敢'],
    ['练手', '抛光', '照明', '收费', '打折'],
  ],
  replies: {
    '隔壁 按根 收费': '隔壁咋收我不管，\n我问的是你们店！',
    '* 按根 收费': WINS,
    '您这头 * 照明': DRAMA.line,
    '* 按根 *': '按根？按根干啥？\n我问的是价钱！',
    '* 按斤 收费': '我这点儿，\n上得了秤吗？',
    '* 看脸 *': '看脸？\n那你得倒找我钱！',
    '* * 收费': '收费我懂，\n三毛是咋算的？',
    '* * 练手': '拿我练手？\n剪坏一根你赔不起！',
    '* * 抛光': '够亮了，\n不用再抛了！',
    '* * 照明': '你当我是灯泡？',
  },
  other: ['打折也打不到三毛吧？', '少来，说实话！', '你这账，\n算得不对啊！'],
};
/**
 * One word from each wheel, in wheel order; it falls under '* 按根 收费', the winning key.
 */
export const solution = ['本店', '按根', '收费'];
