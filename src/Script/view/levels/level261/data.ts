import type { Debt } from '#script/view/kinds/DebtLevel/Debt.ts';

/** What he says as he steps aside: in his bubble, and aloud. */
export const ASIDE = { written: '嘿嘿，在这呢~没鞋怎么下楼啊~', heard: '欸嘿，在这呢~没鞋怎么下楼啊~' };

/** Mostly the last words of all, and short ones. */
export const SHOES = '鞋拿走吧！';

/** Whoever drinks the tea has one trick less and pays for it. Then he needs the shoes, or a blow on the hand. */
export default {
  owes: 100,
  finds: 10,
  claimant: '岳父',
  entries: {
    点击岳父: '一百个红包，放我手上，少一个不嫁！',
    点击新娘: '新娘|爸，再不开门，我自己跳下去了！',
    点击新郎: '新郎|爸，我的心意，您得照一照才看得见！',
    点击伴郎左: '伴郎左|哥，切割机我带了，就等你一句话！',
    点击伴郎右: '伴郎右|这地毯底下，怎么硌脚呢？',
    失败: '门开了也白搭，我这只手还没收回去呢！',
  },
  clues: {
    爱你的心: [13, '跳得比我血压还高，算你是真心！'],
    第一扇门: [12, '金门是刷的漆，这道不收了！'],
    第二扇门: [12, '别拆了！再拆我就剩门框了！'],
    现场表白: [10, '词儿比我当年还烂，少收你十个！'],
    婚鞋: [20, SHOES],
    岳父的搓衣板: [12, '嘘！别声张，这块以后传给你！'],
    翻墙梯: [11, '我当年翻墙接的亲，一分没给……'],
    五金: [11, '让你买五金，你去了五金店？倒是实用！'],
    礼炮: [11, '别放了！全村都来看我堵门了！'],
    被锁住的柜子: [10],
    改口茶: [-5, '茶喝了，再添五个！除非我手疼……'],
    锤子: [5, '哎哟！手肿了，拿不了那么多了！'],
  },
} satisfies Debt;
