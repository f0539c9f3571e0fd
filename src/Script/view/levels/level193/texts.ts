/*
 * Holds the wording of the level; the title's ten equals the answers in the prefab.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10个假读书的',
  succesTx: '全馆真读进去的,只有那条虫',
  levelTip: '把口袋里的书向上抽出来，再点它。有人把书拿倒了，还有一条虫。',
} satisfies LevelTexts;
