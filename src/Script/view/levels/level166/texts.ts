/*
 * The level's title, success line and hint, checked against `LevelTexts`.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '拼出公司里的10种动物',
  succesTx: '十位同事认全了,原来我也在里面',
  levelTip: '每个词都是三个字，横着念或竖着念。左上角那位一毛不拔；左下角竖着的那位，见什么人换什么颜色。',
} satisfies LevelTexts;
