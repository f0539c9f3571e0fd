/*
 * Title, success line and hint of the level, in Chinese.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '凶宅收租，揪出12只鬼',
  succesTx: '房东说：十二只鬼,没一只交过房租',
  levelTip: '钟和电视各点两下，棺材盖往左滑三次，掀开门帘等一等。再数数保安有几只脚。',
} satisfies LevelTexts;
