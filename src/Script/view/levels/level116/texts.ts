/*
 * Supplies the title, success line and hint shown for level 116.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '仙女学电脑，找出10处离谱',
  succesTx: '仙女们一致认为：还是法术简单',
  levelTip: '图标也要挨个看：包子、砖墙和大爷。正在下载的是什么？',
} satisfies LevelTexts;
