/** Four suits of thirteen, and two jokers. */
export const paiAll: readonly string[] = [
  ...[...'ABCD'].flatMap((suit) => Array.from({ length: 13 }, (_, i) => `${suit}${i + 1}`)),
  'X1',
  'X2',
];
export const COLUMNS = ['A', 'B', 'C'] as const;

/** What he says: when each tip page opens, for each pass, and in the finale. */
export const TIPS = [
  [[0, '欢迎来到魔法的世界'], [2, '我是一个魔术师']],
  [[0, '我可以隔着屏幕'], [1.5, '窥探你内心的想法']],
  [[0, '接下来我需要你选中这其中的一张牌并记住他']],
] as const; // biome-ignore format: a table
export const QUESTIONS = ['请告诉我你心中所选的牌再哪一列', '这一次这张牌在哪一列呢', '最后一次选择'] as const;
export const MUSINGS = ['这张嗯', '应该不是', '那是', '应该也不是', '接下来就是见证奇迹的时刻'] as const;

/** Where a card lies in his hand, and how high the one is that burns. */
export const HELD = { x: 0, y: 370 };
export const BURNS = 310;
