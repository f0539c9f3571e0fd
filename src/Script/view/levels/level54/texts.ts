/*
 * Title, success line and hint; the hint explains the look-alike signs.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '老龟背上写了什么',
  succesTx: '十二个字全认得,商朝小学毕业了',
  levelTip: '字就是画：角朝上的是牛，角朝下的是羊；平底的是山，圆底冒火星的是火',
} satisfies LevelTexts;
