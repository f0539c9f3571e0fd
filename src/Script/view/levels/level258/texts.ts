/*
 * Gives the level's title and hint, checked against LevelTexts by satisfies.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '照着须知，熬过这一夜',
  levelTip: '一眨眼，屋里就变一样。灯灭了去火盆点，八卦镜在柜子里；最后点他蹲下，再拖进打开的柜子。鞋别往窗外扔！',
} satisfies LevelTexts;
