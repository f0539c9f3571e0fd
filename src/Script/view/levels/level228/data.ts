import type { Chore } from '#script/view/kinds/TidyUp/chores.ts';

/** In the order in which he looks around. */
export const chores = {
  纸团在垃圾桶: [0, '桶里这么多纸，夫人你感冒了吗？', 3.5],
  烧纸团: [4, '夫人这地上好多湿纸团啊！俺来扫一扫', 5.2],
  收被子: [1, '夫人被子湿了，要晒一晒了', 3.7],
  关马桶: [1, '夫人，网上说女孩子不用翻盖上厕所啊!', 4.5],
  穿衣服: [1, '哎！夫人今天真漂亮！', 3.5],
  丢鞋子: [1, '夫人窗外有贼！快报官！', 3.5],
  洗碗: [6, '夫人今天胃口不错啊！吃了两碗饭', 4.2],
  洗杯子: [2, '夫人今天心情不错啊！喝了两杯', 4.2],
  拖地: [2, '夫人今天这地上怎么这么脏啊？我来拖一拖', 5.5],
  铺被子: [1, '夫人这床，被子怎么不见了？', 3.3],
  收簪子: [1, '夫人快看，这有个黄金簪，咱们发财啦！', 5.8],
} satisfies Record<string, Chore>;

export const letters = ['纸团1', '纸团2', '纸团3', '纸团4'];
export const spots = ['拖把点', '拖把点1'];

/**
 * What is to be washed, the foremost on the table first: how high over the basin, and how the clean ones lie, from where,
 * how far apart and within how many seconds.
 */
export const dishes = [
  { chore: '洗碗', names: ['碟子1', '碟子6'], over: 20, x: -512, y: 14, apart: [0, 26], seconds: 0.25 },
  { chore: '洗杯子', names: ['杯子1', '杯子2'], over: 40, x: -745, y: 244, apart: [100, 0], seconds: 0.5 },
  {
    chore: '洗碗',
    names: ['碟子2', '碟子3', '碟子4', '碟子5'],
    over: 20,
    x: -900,
    y: 0,
    apart: [0, 14],
    seconds: 0.25,
  },
] as const;
export type Dishes = (typeof dishes)[number];
