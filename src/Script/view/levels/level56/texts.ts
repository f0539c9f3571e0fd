/*
 * The words of level 56: title, closing line and tip.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12件不能寄的快递',
  succesTx: '快递员：别的先不说,“皮带”刚才咬了我一口',
  levelTip: '别信标签，看形状。香蕉会发光，皮带会探头，床单还会飘？',
} satisfies LevelTexts;
