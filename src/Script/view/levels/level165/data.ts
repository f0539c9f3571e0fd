/** The stages in their order. */
export const POEM_STAGES = [
  '拖岳到城墙', '拉丘字', '拖怒字', '拖日字', '双击岳字', '拖动秦字',
  '拖动箭字或者金字', '尘与土', '点击路牌', '滑动月亮', '合成白字', '拖动白字',
] as const; // biome-ignore format: a table
export type PoemStage = (typeof POEM_STAGES)[number];

/** The road sign as it comes nearer: its words, place and scale. */
export const SIGNS = [
  ['千里', 26, 188, 0.3],
  ['两千里', 291, 70, 0.5],
  ['五千里', -143, -54, 0.9],
  ['八千里', 261, -254, 1.2],
] as const;

/** How high the hero and his hair are at rest. */
export const HEIGHT = { 岳: 80, 丘: 45 };
