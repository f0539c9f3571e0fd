/*
 * Title, closing line and hint; the hint names the dish that needs no pot.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '合成10道菜',
  succesTx: '九道端上桌，一道端不得',
  levelTip: '照着菜名，两样两样放进锅。“肉丝”站在船头；竹笋炒肉不用锅。',
} satisfies LevelTexts;
