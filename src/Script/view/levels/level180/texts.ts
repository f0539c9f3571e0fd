/*
 * Holds the level's title, success line and hint, checked against `LevelTexts`.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '两军攻城，找出12处儿戏',
  succesTx: '打什么打，进城吃饺子！',
  levelTip: '先点右下角的窜天猴，再拖一支到高台的瓶子上。烟花放完，看看城楼顶。',
} satisfies LevelTexts;
