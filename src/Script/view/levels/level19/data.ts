import type { LinkPair } from '#script/view/kinds/DrawLines/LinkPairData.ts';

/** What the film shows, and what the sound man does for it. */
export const pairs: readonly LinkPair[] = [
  { left: '电闪雷鸣声', right: '抖铁皮', more: '\n废品站借的' },
  { left: '倾盆大雨声', right: '煎鸡蛋', more: '\n录完当早饭' },
  { left: '分筋错骨声', right: '掰黄瓜', more: '\n录完凉拌' },
  { left: '策马飞奔声', right: '敲椰壳', more: '\n马都省了' },
  { left: '熊熊烈火声', right: '揉糖纸', more: '\n糖归导演' },
  { left: '深情一吻声', right: '亲手背', more: '\n亲了八十遍' },
  { left: '一记耳光声', right: '拍猪肉', more: '\n越拍越嫩' },
  { left: '惊涛拍岸声', right: '摇黄豆', more: '\n明天磨豆浆' },
];

/** The director has spent the money on other things. */
export const remarks = ['咔！观众要退票了！', '咔！这是武侠，不是喜剧！', '咔！盒饭扣个鸡腿！'];
