/*
 * Holds the level's title, winning line and tip, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '只吃10盘，把自助餐吃回本',
  succesTx: '本吃回来了，门出不去了',
  levelTip: '先搭配再吃：牛扒配小龙虾，两瓶酱分别浇在鱼和饭上，肥肠转一转，鸭子泡进茶里。',
} satisfies LevelTexts;
