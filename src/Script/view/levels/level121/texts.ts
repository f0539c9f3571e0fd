/*
 * Words for the player; `satisfies` has the compiler check their keys.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '鲜字里找出20个字',
  succesTx: '鱼羊一锅,鲜掉眉毛',
  levelTip: '从鱼肚子里掏出一个“口”，再配右边的笔画：羊是怎么叫的？',
} satisfies LevelTexts;
