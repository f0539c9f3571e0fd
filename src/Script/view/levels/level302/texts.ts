import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出所有爱心',
  succesTx: '镜头前献爱心,镜头后数现金',
  levelTip: '先找主播送的东西和墙上的锦旗。下播后，按住冰箱两秒再使劲一拉，门掉了再点它。',
} satisfies LevelTexts;
