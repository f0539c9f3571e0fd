/*
 * Supplies the title, success line and tip; the 12 in the title equals the number of odd entries
 * in the layout.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12只兔子',
  succesTx: '农夫等了三天,原来兔子就是那根树桩',
  levelTip: '兔子不一定是白的：云彩、月亮、菜地、土豆，还有农夫守着的树桩，都再看一眼。',
} satisfies LevelTexts;
