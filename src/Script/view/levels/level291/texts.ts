/*
 * Title, success message and hint for level 291, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '把按摩价格打下来',
  succesTx: '钱保住了，腰子也保住了',
  levelTip: '放大镜拖到东西上再点一下。停电以后，别忘了帘子后面。',
} satisfies LevelTexts;
