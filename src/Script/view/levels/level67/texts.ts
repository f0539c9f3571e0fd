/*
 * Wording for the level; its 10 matches the passengers under `obeys`.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10位把告示想歪了的乘客',
  succesTx: '每条规定都遵守了,站长却哭了',
  levelTip: '先读告示，再看下面的人。“出口”能成章，“一米线”能吃，“下”的也可以是棋。',
} satisfies LevelTexts;
