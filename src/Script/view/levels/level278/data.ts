import type { Chore } from '#script/view/kinds/TidyUp/chores.ts';

/** What he may find. */
export const chores = {
  砸到头: [0, '老婆，刚刚走路上天降粉饼一枚，送给你了', 4],
  人变白: [0, '老婆，今天妆容独特得很呐~', 3],
  被炸黑: [0, '老婆，晒太阳浴也不叫上我~', 3],
  地板没修复: [0, '这地板怎么回事，你是不是又刷我滴卡。', 3.3],
  空调外机藏钱: [0, '老婆，空调该洗了，这么多灰。', 3],
  失败通用: [0, '能不能省着点花，信用卡都刷爆了~', 3.7],
} satisfies Record<string, Chore>;

/** So many boxes of powder lie on the bed. */
export const STACKS = 16;

export const ODD = '好奇怪的感觉';
export const OUCH = '哎呦！我的头啊，谁丢的！';
