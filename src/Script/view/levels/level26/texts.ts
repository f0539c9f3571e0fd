/*
 * Supplies the title, the line shown on success and the hint, checked against `LevelTexts` by
 * `satisfies`.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '帮老农把诗补完整',
  succesTx: '背完这首诗,碗比脸还干净',
  levelTip: '正午的太阳、地里的汗、盘里的饭：唐朝的田里没有插座',
} satisfies LevelTexts;
