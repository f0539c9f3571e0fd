/*
 * Holds the title, the line on success and the hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '把星空拼回去',
  succesTx: '星星全都归了位,就差那头牛了',
  levelTip: '名字横着念或竖着念。左上角那颗曾是第九大行星，右下角那颗拖着长尾巴。',
} satisfies LevelTexts;
