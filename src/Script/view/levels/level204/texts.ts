/*
 * Title, success line and hint for the kinship puzzle.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '拜年啦，这位该叫啥',
  succesTx: '亲戚全叫对了,红包全归妈了',
  levelTip: '婆婆是丈夫的妈妈，岳父是妻子的爸爸；伯父家的叫“堂”，姨妈家的叫“表”。爸爸只有一个儿子，那是谁？',
} satisfies LevelTexts;
