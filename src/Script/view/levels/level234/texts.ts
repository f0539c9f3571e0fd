/*
 * The texts of level 234; its title names the same twelve finds that the prefab asks for.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '春运火车站，找出12处离谱',
  succesTx: '路上再离谱,也得回家过年',
  levelTip: '点过三轮车，再把它往右推。捡起车票拖到进站口，站里还有四处；点空白处出站。',
} satisfies LevelTexts;
