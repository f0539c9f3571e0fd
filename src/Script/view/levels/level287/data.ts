/*
 * Keeps the worth and the spoken line of each find in one table, with two entries marked as traps,
 * beside a few shared texts. Its keys are also the names of the cards in drawings.ts.
 */
import type { Proof } from '#script/view/kinds/EvidencePick/proof.ts';

/** What each find adds to his will to live, and what she has to say for herself. */
export const finds = {
  古董: { value: 1300, line: '那可不是我打碎的' },
  新闻: { value: 1000, line: '长的像不代表就是我呀。' },
  学习资料: { value: 1100, line: '我看看这是什么学习资料。' },
  房产转移: { value: 700, line: '我弟最近要结婚啦。' },
  夜店卡: { value: 900, line: '最近压力有点大。' },
  墓地收据: { value: 1100, line: '昨天墓地打折，我摇号抢了一套。' },
  聊天记录: { value: 800, line: '诶？手机怎么没上锁？' },
  除颤器: { value: 600, line: '网上买的还不会用，等会试试。' },
  药罐: { value: 1300, line: '隔壁大郎说这药不错。' },
  煤气罐: { value: 1200, line: '最近罐子紧张，将就用吧。' },
  金砖: { value: 100, line: '我什么档次，敢背着我藏私房钱？', trap: true },
  黑暗料理: { value: 80, line: '这是我精心为你准备的，学了很久呢。', trap: true },
} satisfies Record<string, Proof>;
/**
 * Follows the table, so a new entry widens the type by itself.
 */
export type Find = keyof typeof finds;

/**
 * Each of these has a full page under the same key in pages.
 */
export const PAPERS = ['房产转移', '夜店卡', '墓地收据', '聊天记录'] as const;
export const PLEA = { line: '大宝，快醒醒！' };
export const NEWS = '本市知名富太现身某相亲节目';
