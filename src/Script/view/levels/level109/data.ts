/*
 * Lays eleven sights out on a board of six by five characters, with a remark for each.
 */
import type { WordBlocks } from '#script/view/kinds/FitBlocks/WordBlocks.ts';

/** The names, and what is said when each is complete. */
export const remarks = {
  长城: '光见好汉，不见城墙！',
  黄鹤楼: '黄鹤飞了，门票还在！',
  乐山大佛: '全景区就他有座！',
  少林寺: '挤得进去，就算出师！',
  九寨沟: '这水，真没开滤镜！',
  张家界: '山是直的，腿是软的！',
  故宫: '皇上家，也得先预约！',
  西湖: '断桥这回真要断了！',
  外滩: '左边是人，右边也是人！',
  天涯海角: '飞这么远，看石头？',
  泰山: '专治各种嘴硬！',
};

/**
 * The names use up all 30 cells, each once. Equal digits in blocks mark one piece, and dots mark
 * characters that belong to none: the two 2s in the first row make the piece 楼乐.
 */
export const sights: WordBlocks = {
  words: Object.keys(remarks),
  board: ['长城黄鹤楼乐', '少九寨沟张山', '林故西湖家大', '寺宫外滩界佛', '天涯海角泰山'],
  blocks: ['.11.22', '3.14..', '33.445', '..6.85', '776.8.'],
};
