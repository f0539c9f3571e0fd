/** A signboard: its words, its middle in the picture (y goes down), the size of a character, its colour and theirs. */
export type Sign = readonly [marked: string, x: number, y: number, size: number, board: string, paint: string];

/** The picture's size. */
export const HOUSE = { w: 1000, h: 1200 };

export const signs: readonly Sign[] = [
  ['空调按{安}装', 260, 80, 84, '#1e88d6', '#ffffff'],
  ['包冷包热', 290, 290, 56, '#ffffff', '#1e88d6'],
  ['实木家俱{具}', 740, 80, 84, '#7d4533', '#ffdea7'],
  ['天天最后一天', 740, 190, 54, '#ffe14d', '#ca0b4a'],
  ['顶上理发', 260, 440, 84, '#533566', '#ffffff'],
  ['光头八拆{折}', 318, 570, 60, '#ffd5e2', '#533566'],
  ['专治错别字', 740, 440, 76, '#00866a', '#ffffff'],
  ['名师铺{辅}导', 670, 570, 60, '#ffffff', '#00866a'],
  ['全楼商户欢渡{度}佳节', 500, 756, 64, '#ffc9c2', '#a3123f'],
  ['补胎冲{充}气', 260, 870, 84, '#ffc83d', '#321b41'],
  ['禁止仃{停}车', 316, 1010, 60, '#ffffff', '#433b6b'],
  ['水果另{零}售', 740, 870, 84, '#c8ef8f', '#2c6a12'],
  ['不甜也要钱', 740, 984, 52, '#fff1c2', '#7d4533'],
];

/** The painter is up on the roof, and proud of his work. */
export const remarks = {
  按: '按一下就装好了！',
  俱: '多个单人旁，没多收钱！',
  拆: '多一点，店差点被拆了！',
  铺: '我就是他们教的！',
  渡: '那天发大水嘛！',
  冲: '一冲动就写错了！',
  仃: '油漆不够，省几笔！',
  另: '写对得另外加钱！',
  miss: '这儿可没写错！',
};
