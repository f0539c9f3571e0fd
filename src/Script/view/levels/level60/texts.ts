/*
 * Player-facing wording for level 60, with its keys checked against LevelTexts at compile time.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '数学题里连出6个成语',
  succesTx: '数学零分,语文老师抢着要',
  levelTip: '别算，看样子：7在上，8在下；2、4、6、8全是偶数。1÷2是句珠算口诀，从“二”连起。',
} satisfies LevelTexts;
