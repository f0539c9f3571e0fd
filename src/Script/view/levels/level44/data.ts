/*
 * Defines the herb names with their remarks, and the letter board that is cut into blocks.
 */
import type { WordBlocks } from '#script/view/kinds/FitBlocks/WordBlocks.ts';

/** The names, and what is said when each is complete. */
export const remarks = {
  王不留行: '大王都留不住，何况老板！',
  冬虫夏草: '一个身子，打两份工！',
  板蓝根: '在老妈眼里，包治百病！',
  何首乌: '头发都没了，乌哪儿呢？',
  金银花: '有金有银，就是不能花！',
  决明子: '护眼？先把手机放下！',
  当归: '过年了，家里开的方子！',
  独活: '单身的，对号入座！',
  黄连: '再苦，苦得过星期一？',
  枸杞: '泡上三粒，接着熬夜！',
  人参: '这一根，比我岁数还大！',
};

/**
 * The 30 cells hold the 11 names exactly once, across or down (板蓝根 fills the first column), so a
 * changed name needs a new board.
 */
export const herbs: WordBlocks = {
  words: Object.keys(remarks),
  board: ['板王不留行何', '蓝当归黄枸首', '根金独连杞乌', '人银活决明子', '参花冬虫夏草'],
  blocks: ['11.22.', '.1.2.3', '44..33', '.455.6', '775.66'],
};
