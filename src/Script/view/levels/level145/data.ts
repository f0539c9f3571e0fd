/*
 * Holds one puzzle: nine words, a grid of five rows by six where each word reads across or down,
 * and a map of equal size in digits and dots.
 */
import type { WordBlocks } from '#script/view/kinds/FitBlocks/WordBlocks.ts';

export const menu: WordBlocks = {
  words: ['北京烤鸭', '麻婆豆腐', '西湖醋鱼', '佛跳墙', '热干面', '肉夹馍', '小笼包', '锅包肉', '螺蛳粉'],
  board: ['麻北京烤鸭西', '婆佛热肉小湖', '豆跳干夹笼醋', '腐墙面馍包鱼', '锅包肉螺蛳粉'],
  blocks: ['11.22.', '.13.24', '5.33.4', '55..6.', '.77.66'],
};
