/*
 * Wording for the kitchen hunt; its ten counts 太太乐 once.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '“零添加”？找出10处猫腻',
  succesTx: '老板：零添加，是“零”星添加',
  levelTip: '抹布下面藏着一罐。再看看调料架、青菜的气嘴和带红星的鸡蛋。',
} satisfies LevelTexts;
