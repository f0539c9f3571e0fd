/*
 * Supplies the level's title, its closing line and its hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '南天门，找出12处班味',
  succesTx: '原来修仙的尽头，还是上班',
  levelTip: '先点二郎神的工作证，再把它拖到打卡机上，门里还有两处。紫袍神仙的袖子也点点看。',
} satisfies LevelTexts;
