/*
 * Wording for the pension level; the tip warns against the mattress.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10样东西，要回10万养老钱',
  succesTx: '老爸上楼,弟弟去睡楼梯间',
  levelTip: '锤子敲下合照，后面有密码；再砸楼上的墙，保险柜里的最值钱。地板也能砸，柜门和抽屉也有货。床垫别碰！',
} satisfies LevelTexts;
