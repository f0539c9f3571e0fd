/*
 * Lists the characters that count as finds in 赢, with their reading and strokes, and the host's
 * remarks. More are listed than `wins` asks for, so not all need finding.
 */
import { bars, type Finds } from '#script/view/kinds/PickStrokes/StrokeAnswerData.ts';

/** So many finds win. */
export const wins = 10;

/** What is hidden in 赢. */
export const finds: Finds = {
  ...bars('赢 2 6 9 10'),
  赢: ['yíng', '赢 1-17'],
  亡: ['wáng', '赢 1-3'],
  口: ['kǒu', '赢 4-6'],
  月: ['yuè', '赢 7-10'],
  贝: ['bèi', '赢 11-14'],
  凡: ['fán', '赢 15-17'],
  几: ['jǐ', '赢 15 16'],
  员: ['yuán', '赢 4-6 11-14'],
  肌: ['jī', '赢 7-10 15 16'],
  人: ['rén', '赢 13 14'],
  乙: ['yǐ', '赢 16'],
  叽: ['jī', '赢 4-6 15 16'],
  亢: ['kàng', '赢 1 2 15 16'],
  川: ['chuān', '赢 7 11|13 15'],
  肮: ['āng', '赢 1 2 7-10 15 16'],
  儿: ['ér', '赢 13|15 16'],
};

/**
 * Keyed by the find that calls for the remark, besides `first` and `won`.
 */
export const remarks = {
  first: '我摸到一张没见过的牌。',
  贝: '宝贝，快到我这儿来。',
  月: '这个月的买菜钱回来了。',
  亡: '亡羊补牢，再来一圈。',
  凡: '我这手气，非同凡响。',
  won: '胡啦！今晚加鸡腿！',
};
