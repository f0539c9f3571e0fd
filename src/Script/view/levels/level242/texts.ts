/*
 * Holds the level's title, its closing line and a hint that also warns of one harmful find.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10样东西抵医药费',
  succesTx: '他跳下轮椅,跑得比谁都快',
  levelTip: '墙缝里有私房钱。丝袜别急着拿，泡过奶的更值钱。有一样东西，让他看见反而要加钱！',
} satisfies LevelTexts;
