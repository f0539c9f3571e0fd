/*
 * Supplies the title, the line shown on success and the hint, checked against `LevelTexts` by
 * `satisfies`.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10处破绽，赔款砍到0元',
  succesTx: '车主连夜自首,说派出所阳气足',
  levelTip: '先把黑猫拖上车顶，再照路灯下、车头、后窗和车主，照到就点镜片。车门里的后视镜和空调也要照。外卖别碰！',
} satisfies LevelTexts;
