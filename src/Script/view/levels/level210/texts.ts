/*
 * The ten in the title must equal the odd entries in the prefab.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '公厕里，找出10处不对劲',
  succesTx: '保洁阿姨说：,这班是一天也上不下去了',
  levelTip: '四扇门都点开，门后的要再点一下。照镜子的三位，有一位和镜子里对不上。',
} satisfies LevelTexts;
