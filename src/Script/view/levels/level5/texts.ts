/*
 * Supplies the title, the line on success and the hint of level 5.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '拼字补全《春晓》',
  succesTx: '好诗好诗,就是有点味儿',
  levelTip: '照着墙上的红影子放字，先放“三”。“腋”要往两边掰开，拔掉那根毛，最后点三下树枝。',
} satisfies LevelTexts;
