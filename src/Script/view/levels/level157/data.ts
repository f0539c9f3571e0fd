/*
 * Holds what the level asks and says: two speakers, five rounds with answers and talk, and the
 * characters on the things. Answers are names of nodes in the picture, so both must change
 * together.
 */
import type { ClueRound } from './ClueRounds.ts';

export const PEOPLE = ['小草', '金姐'] as const;

/**
 * With `isMustTrue` 1 the answers must also stand in the given order.
 */
export const ROUNDS: readonly ClueRound[] = [
  {
    title: '压岁钱不见了！找出两处作案痕迹',
    isMustTrue: 0,
    answer: '空红包|碎存钱罐',
    clickTalk: '小草妈，我的压岁钱被偷了！|金姐大过年的，家里哪来的贼？',
  },
  {
    title: '谁突然有钱了？找出三样刚买的东西',
    isMustTrue: 0,
    answer: '鱼竿|包包|大衣',
    clickTalk: '小草那这三样新东西哪来的？|金姐单位发的！早就发了！',
  },
  {
    title: '看吊牌上的时间，从早到晚排好',
    isMustTrue: 1,
    answer: '大衣|鱼竿|包包',
    clickTalk: '小草全是今天买的！鱼竿是封口费吧？|金姐剩下的我锁好了，你别想找到！',
  },
  {
    title: '剩下的钱藏在哪儿？看看爸爸的暗示',
    isMustTrue: 0,
    answer: '密码锁',
    clickTalk: '小草找到了！密码是多少？|金姐就是我每年都说的那句话。',
  },
  { title: '先点开密码锁，再按顺序找出五个字', isMustTrue: 1, answer: '奖状|球衣|地垫|酒坛|靠垫' },
];

/** The character that each thing bears. */
export const CHARACTERS: Readonly<Record<string, string>> = {
  奖状: '我',
  球衣: '替',
  地垫: '你',
  酒坛: '存',
  靠垫: '着',
  花瓶: '花',
  福字: '福',
};
