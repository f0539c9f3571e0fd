import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '听他点菜,连出成语',
  succesTx: '点了六道,一口没吃着',
  levelTip: '点一下客人听他点什么,再从隔壁的字一个个滑过去。听不清?第一道是“望梅止渴”!',
} satisfies LevelTexts;
