/*
 * Title, closing words and hint of level 292, checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出所有诡异之处',
  succesTx: '这个班，不加也罢',
  levelTip: '用放大镜找出房间里的八样。老板回来后，再看看被子。',
} satisfies LevelTexts;
