/*
 * Keeps the names with their remarks, and the board that they fill; the list of words is taken
 * from the remarks, so the two cannot differ.
 */
import type { WordBlocks } from '#script/view/kinds/FitBlocks/WordBlocks.ts';

/** The names, and what is said when each is complete. */
export const remarks = {
  冥王星: '已被移出行星群聊！',
  黑洞: '跟我的购物车一个样！',
  流星雨: '许愿的太多，请先取号！',
  北斗七星: '这么大的勺，锅在哪儿？',
  哈雷彗星: '七十六年才来上一天班！',
  猎户座: '全身上下，腰带最有名！',
  月球: '自己不发光，全靠沾光！',
  空间站: '这儿的外卖，用火箭送！',
  太阳: '四十六亿年，没请过假！',
  银河: '异地恋，就是它害的！',
  火星: '先别急，还不能种菜！',
};

/**
 * The rows of blocks match those of board cell for cell: the 1s lie on 冥, 黑 and 北.
 */
export const heavens: WordBlocks = {
  words: Object.keys(remarks),
  board: ['冥黑洞流星雨', '王北斗七星哈', '星猎户座月雷', '太空间站球彗', '阳银河火星星'],
  blocks: ['11..22', '.13..2', '4.33..', '44..55', '..66.5'],
};
