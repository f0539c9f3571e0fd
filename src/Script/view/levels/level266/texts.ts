/*
 * Supplies one level's title, success line and hint as checked data.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '在大嫂回来前处理掉私房钱',
  succesTx: '还好没被老婆发现赶快发个朋友圈',
  levelTip: '拖动床上钱进行操作',
} satisfies LevelTexts;
