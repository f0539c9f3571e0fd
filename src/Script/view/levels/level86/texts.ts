/*
 * Gives level 86 its title, success line and tip.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '家禽大考，找出10句俗话',
  succesTx: '成绩出来了：全体保送,送往食堂',
  levelTip: '把鹅的脖子往上拉，再点它；把捧着书的鸡拖到戴眼镜的学霸鸡身上。',
} satisfies LevelTexts;
