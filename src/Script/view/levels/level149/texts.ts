import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '和平里找出16个字',
  succesTx: '鸡鹅休战,米粒平分',
  levelTip: '左边的“禾”“木”“口”，都能和右边的笔画凑成一个字。',
} satisfies LevelTexts;
