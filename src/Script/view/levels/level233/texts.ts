/*
 * Three strings for one level, checked against LevelTexts without losing their literal object
 * type.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮小伙逆袭',
  succesTx: '江山和美人你选哪一个',
  levelTip: '仔细观察在场景中找出有用的道具',
} satisfies LevelTexts;
