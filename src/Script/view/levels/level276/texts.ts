/*
 * Holds the title, the success line and the hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10样东西，讨回10万工资',
  succesTx: '工资到账，梦想留给钱总',
  levelTip: '保险柜在名画后面，密码在盆栽里。书后、门后、地毯下、老板嘴里都有货。罚单别碰！',
} satisfies LevelTexts;
