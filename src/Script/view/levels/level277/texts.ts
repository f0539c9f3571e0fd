/*
 * Supplies the level's title and its tip as plain strings.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '把物业费砍到底价',
  levelTip: '用放大镜把整栋楼照一遍，看到怪事就点镜片，垃圾桶里还有张报纸。砍到0再按“成交”，车位别点！',
} satisfies LevelTexts;
