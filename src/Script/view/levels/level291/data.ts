/** What the hostess says of each thing, and what it takes off the price. */
export const tricks = {
  透视果盘: ['这不是帮您清清肠胃嘛。', 500],
  透视锦旗: ['都是第一，不用在意那么多细节。', 500],
  透视酒杯: ['独家配方，专治失眠。', 500],
  透视马桶: ['我们这马桶是为您量身定做的。', 500],
  透视木板: ['我们这里晚上治安不好。', 1000],
  透视血渍: ['上一个忘记洗手了。', 500],
  透视电视: ['在我这，安全的很。', 1000],
  透视腰子: ['上一个客人落下的，忘记带走了。', 1000],
  透视手持: ['本店特色的针灸服务，零差评哦！', 1000],
  透视盒子: ['这里面装的是爽身粉。', 500],
  透视小丑: ['不要紧张，我弟弟来接我下班的。', 1000],
} as const;
export type Trick = keyof typeof tricks;

/** What the lens finds before the lights fail, and after. */
export const stages = [
  ['透视果盘', '透视锦旗', '透视酒杯', '透视马桶'],
  ['透视木板', '透视血渍', '透视电视', '透视腰子', '透视手持', '透视盒子'],
] as const;

export const PRICE = 8000;
export const GREETING = '帅哥看起来身体不错哦。';
export const NEWS = '本市发生多起失踪案请市民注意防备';

/** The name of a line's sound. */
export const soundOf = (line: string): string => line.replace(/[，。！]/g, '');
