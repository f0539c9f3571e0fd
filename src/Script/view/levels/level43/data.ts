export interface RegionQuestData {
  /** The region to which each item belongs. */
  Quest: Record<string, string>;
  /** The items in the order of their slots. */
  Answer: string[];
}

export const HOMES = {
  豆汁: '北京',
  科目三: '广西',
  冻梨: '黑龙江',
  搞批发: '浙江',
  挖野菜: '陕西',
  热干面: '湖北',
  天价床垫: '广东',
  勒是雾都: '重庆',
  挖机小哥: '山东',
  见手青: '云南',
} as const;
export type Item = keyof typeof HOMES;

export const QUEST: RegionQuestData = { Quest: HOMES, Answer: Object.keys(HOMES) };

/** Who speaks when an item has come home, and what; the others are silent. */
export const LINES = {
  科目三: ['man', '来都来了，跳一个再走！'],
  搞批发: ['auntie', '一个不卖，一万个起批！'],
  天价床垫: ['boss', '这么贵，我哪睡得着！'],
  勒是雾都: ['worker', '勒是雾都！我在几楼？'],
  豆汁: ['grandpa', '没馊，就是这个味儿！'],
  挖野菜: ['woman', '十八年，野菜都挖光了！'],
  挖机小哥: ['lad', '看我用挖掘机开瓶盖！'],
} as const;
