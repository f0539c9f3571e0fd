/*
 * Title, success line and hint of the boat race, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '龙舟赛上有12处不对劲',
  succesTx: '裁判宣布：冠军是那只鸭子',
  levelTip: '船头船尾都要看。第三条船\n有人划反了，鼓也不对劲；\n最下面那条有一支桨漏水。',
} satisfies LevelTexts;
