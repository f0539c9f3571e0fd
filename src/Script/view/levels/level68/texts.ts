/*
 * Wording for the level; the tip hints at two of the pairs.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '把唐诗翻成朋友圈',
  succesTx: '千古名句,原来都是发牢骚',
  levelTip: '点左边听诗，再点右边。一个人看成三个，是喝多了；钓了半天只有雪，说明什么？',
} satisfies LevelTexts;
