/*
 * Holds the title, success line and hint of level 243.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10样东西还信用卡',
  succesTx: '大哥放下账单,打赏了一个火箭',
  levelTip: '捡到的钱包该还给谁？窗外有人等着呢。有块地砖松了。大哥的头和新包包，千万别碰！',
} satisfies LevelTexts;
