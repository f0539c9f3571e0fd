/*
 * Holds the title, the line on success and the hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出10件梦里才有的事',
  succesTx: '醒醒，别笑了,方案还要改第十八版',
  levelTip: '窗帘往上拉，大屏幕和手机各点一下。再看看饮水机里装的、程序员头上长的。',
} satisfies LevelTexts;
