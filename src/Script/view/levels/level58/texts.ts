/*
 * Player-facing wording for level 58, with its keys checked against LevelTexts at compile time.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '把景区改的诗改回来',
  succesTx: '瀑布回来了,门票也退了',
  levelTip: '横线上的四处都被改过：冒烟的是香炉峰，从天上落下来的是银河',
} satisfies LevelTexts;
