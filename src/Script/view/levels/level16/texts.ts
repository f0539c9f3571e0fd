/*
 * Gives the title, winning line and hint, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '把方言连成普通话',
  succesTx: '走遍全国,不用翻译',
  levelTip: '点小喇叭听听口气。河南人说“中”，就是答应你啦。',
} satisfies LevelTexts;
