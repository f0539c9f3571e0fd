/*
 * Supplies the title, success line and hint shown for level 118.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10样90年代的回忆',
  succesTx: '全都认识？你的年龄藏不住了',
  levelTip: '桌子中间画着一条线；窗外的操场上还有两样。',
} satisfies LevelTexts;
