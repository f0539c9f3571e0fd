/*
 * Wording for the level; the tip points to where clues lie.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12处仓鼠偷吃的证据',
  succesTx: '铁证如山！,仓鼠：我一直在跑步',
  levelTip: '数数牌子上的字，比比每颗草莓，再看看盘子里、笼子的栏杆和跑轮上。',
} satisfies LevelTexts;
