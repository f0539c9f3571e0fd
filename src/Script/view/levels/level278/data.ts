import type { Chore } from '#script/view/kinds/TidyUp/chores.ts';

/** What he may find. */
export const chores = {
  砸到头: [0, '老婆，刚刚走路上天降粉饼一枚，送给你了', 4, '砸到人了！点“收拾好了”重来'],
  人变白: [0, '老婆，今天妆容独特得很呐~', 3, '脸白成这样！点“收拾好了”重来'],
  被炸黑: [0, '老婆，晒太阳浴也不叫上我~', 3, '脸黑成这样！点“收拾好了”重来'],
  地板没修复: [0, '这地板怎么回事，你是不是又刷我滴卡。', 3.3, '地板上还有个洞呢'],
  空调外机藏钱: [0, '老婆，空调该洗了，这么多灰。', 3, '一开空调就喷粉了，快拿走！'],
  失败通用: [0, '能不能省着点花，信用卡都刷爆了~', 3.7],
} satisfies Record<string, Chore>;

/** So many boxes of powder lie on the bed. */
export const STACKS = 16;

/** What she says herself. */
export const asides = {
  榴莲: '上半个还没盖回去呢',
  地板: '洞还露着，得拿点吃的来补！',
  面: '面上再抹一盒粉，地板就平了',
  墙: '再来两盒粉，墙就补平了',
  半满: '先别盖，里面还能塞！',
  整榴莲: '整个的榴莲塞不进，先切开',
  果肉: '果肉还没人吃呢，喂我！',
  烤箱: '粉可不能烤，一烤就炸！',
  橱柜: '柜门还没打开呢',
};

export const ODD = '好奇怪的感觉';
export const OUCH = '哎呦！我的头啊，谁丢的！';
