/*
 * Holds the level's title, success line and hint, checked by satisfies.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '兵马俑坑里，找出10处不对劲',
  succesTx: '两千年不倒,全靠保养得好',
  levelTip: '看看兵马俑的头顶、脖子和脚下，还有一个背对着你。',
} satisfies LevelTexts;
