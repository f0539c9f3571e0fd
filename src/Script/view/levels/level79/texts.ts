/*
 * Words of the level; the tip describes the board's first column and last row.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '拼出懒人的十项全能',
  succesTx: '十枚金牌到手,人还没下过沙发',
  levelTip: '项目横着念或竖着念。头一列是又游又骑又跑的比赛，最后一行在冰上跳舞。',
} satisfies LevelTexts;
