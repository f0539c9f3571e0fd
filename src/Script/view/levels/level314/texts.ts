/*
 * Holds the title, success line and tip, which promises three sayings per floor.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12句职场黑话',
  succesTx: '恭喜转正！,明天继续加班',
  levelTip: '每层楼藏着三句。看看奖杯里装的、手底下摸的、饭桌上吃的、脚上穿的。',
} satisfies LevelTexts;
