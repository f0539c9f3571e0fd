import type { Proof } from '#script/view/kinds/EvidencePick/proof.ts';

/** Her admiration at first. */
export const ADORED = 99999;

/** What each pick does to it, and how he talks his way out. */
export const picks = {
  颜值面具: { value: -5999, line: '你这人，怎么以貌取人啊？', sound: '你这人怎么以貌取人' },
  情书: { value: -8000, line: '别误会，这只是名字写错了。' },
  JK服: { value: -15000, line: '别误会，夏天了嘛，尺寸买小了而已。' },
  夜店卡: { value: -11000, line: '我没去过，只是办卡有优惠。' },
  墓景房: { value: -8000, line: '远亲不如近邻，邻居多有何不好？' },
  新闻: { value: -7000, line: '那肯定不是我。' },
  下降: { value: -10000, line: '我怕赢太多了，招人嫉妒。' },
  通知单: { value: -12000, line: '能借到钱也是一种本事。' },
  危房: { value: -5000, line: '不要在意，那是油漆师傅刷错了。', sound: '不要在意那是油漆师傅刷错啦' },
  冒牌包包: { value: -18000, line: '私人订制，你用着还顺手吧！' },
  健身卡: { value: 20000, line: '生命在于运动，今天记得锻炼哦', trap: true },
  上升: {
    value: 50000,
    line: '我也想低调，可实力不允许呀。',
    sound: '我也想低调可实力不允许啊',
    trap: true,
  },
} satisfies Record<string, Proof>;
export type PickName = keyof typeof picks;

/** What they say when they are touched. */
export const remarks = {
  boast: { line: '我可是世界上最完美的男人。' },
  ouch: { line: '哎哟！' },
  auntie: { line: '点什么点，还不帮我找真相。' },
  girl: { line: '别碰我，我只爱朱朱一个。' },
};
export const NEWS = '本市某无良青年';

/** His looks, in the order of his children. */
export const Skin = { handsome: 0, handsomeMuscles: 1, pig: 2, pigMuscles: 3, uniform: 4 } as const;
/** How high a page of his notebook is. */
export const PAGE = 376;
