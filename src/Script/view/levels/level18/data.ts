import type { LinkPair } from '#script/view/kinds/DrawLines/LinkPairData.ts';

/** What the neighbours call through their doors, and what is going on behind them. */
export const pairs: readonly LinkPair[] = [
  { left: '我在看书呢', right: '睡大觉', more: '\n书当枕头' },
  { left: '我在减肥呢', right: '嗦泡面', more: '\n第三碗了' },
  { left: '正在加班呢', right: '打扑克', more: '\n老板也在' },
  { left: '已经出门啦', right: '泡着澡', more: '\n刚放上水' },
  { left: '我没生气啊', right: '摔盘子', more: '\n专挑便宜的' },
  { left: '就挂个画嘛', right: '拆墙', more: '\n挂了仨月' },
  { left: '早放下了呀', right: '哭鼻子', more: '\n纸用两包' },
  { left: '我在练琴呢', right: '放录音', more: '\n人早溜了' },
];

/** The lady of the residents' committee has ears. */
export const remarks = ['不是这家，再贴门听听！', '可别冤枉好邻居！', '你这耳朵，进不了居委会。'];
