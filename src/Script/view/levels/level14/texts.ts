/*
 * Gives the level its title, success message and hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '听他点菜，连出成语',
  succesTx: '点了六道,一口没吃着',
  levelTip: '点一下客人，听他报菜名，再用手指把字连起来。图画也算一个字！头一道是“望梅止渴”。',
} satisfies LevelTexts;
