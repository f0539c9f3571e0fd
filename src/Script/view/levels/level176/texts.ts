/*
 * The title's ten must match the ten find names in the prefab.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10位被下锅的客人',
  succesTx: '泡的是汤，没说是哪种汤',
  levelTip: '泡澡只用花瓣和肥皂。看看桶底下的火、桶边的茶包、水里的红枣，还有伙计手里撒的。',
} satisfies LevelTexts;
