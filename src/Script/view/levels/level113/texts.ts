/*
 * Holds the level's title, winning line and hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '春字里找出10个字',
  succesTx: '春风一吹,作业全飞',
  levelTip: '三横可以只要一横、两横；那一长撇配上“口”，就分得清左右了。',
} satisfies LevelTexts;
