/*
 * Gives the FitBlocks level its twelve names, its board and the shapes of its blocks. The names
 * are taken from the keys of remarks, so a name can't lack its sentence.
 */
import type { WordBlocks } from '#script/view/kinds/FitBlocks/WordBlocks.ts';

/** The names, and what is said when each is complete. */
export const remarks = {
  武松: '喝了十八碗，别骑虎回家！',
  林冲: '今夜大雪，记得添衣！',
  宋江: '及时雨来了，快收衣服！',
  时迁: '摸摸看，钱包还在吗？',
  展昭: '叫御猫，可他不抓老鼠！',
  李逵: '脾气比斧头还大！',
  鲁智深: '垂杨柳：我招谁惹谁了？',
  花木兰: '替爸爸打卡，打了十二年！',
  穆桂英: '挂帅可以，挂科不行！',
  孙二娘: '包子什么馅？别问！',
  卢俊义: '家财万贯，还来上山打工！',
  佘太君: '一百岁了，照样上班！',
};

/**
 * The board has 5 rows of 6, and its 30 characters hold each name once, read across or down: 武松
 * goes down the second column. The rows of blocks have the same size as those of the board. Equal
 * digits belong together, so block 3 is two cells in the fourth column, over 昭 and 李. Eight cells
 * are dots. A changed name has to be changed on the board too.
 */
export const heroes: WordBlocks = {
  words: Object.keys(remarks),
  board: ['佘武孙二娘卢', '太松展昭花俊', '君时迁李木义', '穆桂英逵兰宋', '林冲鲁智深江'],
  blocks: ['111.22', '..132.', '44.3.5', '4.6675', '466.77'],
};
