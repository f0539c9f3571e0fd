/*
 * Gives the level its title, success message and hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '根茎叶果，各下各的锅',
  succesTx: '二十盘菜全下对了锅,就是一片肉也没有',
  levelTip: '吃的是哪个部位，就拖进哪口锅。泥里长的未必是根：土豆、莲藕、生姜、芋头全是茎！',
} satisfies LevelTexts;
