/*
 * Holds the level's title, winning line and hint for the player.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '到底该赔多少钱',
  succesTx: '一条蛇，治好了奶奶的腿',
  levelTip: '吃瓜的路人全拍下来了，点他看手机。视频里：推倒垃圾桶，按下他的手，再用放大镜照问号。',
} satisfies LevelTexts;
