/*
 * Draws the shop stream of level 136: the seller, the goods, the viewers' comments and the studio
 * behind them. Goods are 64 by 64 drawings or plain emoji, while comment pills take their width
 * from their words. The studio is 750 by 1624, but its wall runs 125 past each side and 63 past
 * top and bottom, so a somewhat larger view still finds colour there.
 */
import {
  type Art,
  art,
  C,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  print,
  rect,
  word,
} from '#art/kit/index.ts';

export const seller = doll('woman', {
  hair: 'wavy',
  hat: 'headphones',
  wear: 'blazer',
  colors: [C.yellow],
  arms: ['hold', 'high'],
  holds: { left: 'megaphone' },
  mood: 'dazzled',
});
export const papers = ['#e9e2ff', '#fff3c4'] as const;

const digger = art(
  64,
  64,
  line('M30 34 44 8 58 26', C.orange, 6) +
    path('M64 24V42L48 38z', C.ink) +
    rect(4, 22, 30, 26, C.orange, 4) +
    rect(16, 26, 13, 11, C.sky) +
    rect(0, 48, 44, 13, C.ink, 7),
);
const scale = mix(
  64,
  64,
  rect(0, 48, 64, 11, C.navy, 3),
  rect(50, 20, 5, 30, C.steel),
  rect(28, 4, 36, 22, C.navy, 4),
  [word('88', { font: 'digits', size: 18, color: C.leaf }), 46, 15],
);
const glue = mix(64, 64, path('M32 0 39 20H25z', C.red), rect(15, 18, 34, 46, C.blue, 7), [
  print('胶', 26, C.white),
  32,
  42,
]);
const lamp = art(
  64,
  64,
  path('M22 22 0 56H40L38 26z', '#ffe27a') +
    line('M52 58 56 28 34 10', C.navy, 5) +
    path('M14 24Q20 -4 44 10L42 30z', C.jade) +
    rect(38, 56, 26, 7, C.navy, 3),
);
/**
 * In the order of the pairs in the level's data, from 挖掘机 to 台灯; a pair moved there needs its
 * picture moved here.
 */
export const pictures = [digger, e('running-shoe'), scale, glue, e('ring-buoy'), e('ticket'), e('school'), lamp];

/**
 * The pill is 36 wider than its words, which leaves 18 at either end: words 200 wide give a pill
 * of 236 with their middle at 118.
 */
const comment = (words: string): Art => {
  const said = print(words, 27, C.white);
  return mix(said.w + 36, 44, rect(0, 0, said.w + 36, 44, dark(0.45), 22), [said, said.w / 2 + 18, 22]);
};
export const comments = [
  '秦始皇：有仙丹吗？',
  '杨贵妃：荔枝坏了赔吗？',
  '诸葛亮：箭能先借后付吗？',
  '李白 送出了 月亮×3',
].map(comment);
/**
 * Its middle, 375, 640, is also where the studio's rays start, so both have to move together.
 */
const ringLight =
  oval(375, 640, 250, 250, 'none', { stroke: light(0.75), 'stroke-width': 34 }) + line('M375 900V1260', C.night, 12);

const audience = comment('上下五千年都在看');
/**
 * The audience pill is placed by its middle, so half its width is added to 192. Its left edge thus
 * stays 22 clear of the red badge, however long the words are.
 */
export const live = mix(
  500,
  60,
  rect(0, 0, 170, 60, C.red, 30),
  oval(32, 30, 10, 10, C.white),
  [print('直播中', 32, C.white), 102, 30],
  [audience, 192 + audience.w / 2, 30],
);
/** The stream as its viewers see it. */
export const studio = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#e8558a'),
  many(9, (i) => path(`M375 640L${i * 250 - 680} -70h125z`, light(0.08))),
  ringLight,
  rect(-125, 1240, 1000, 447, '#a83a7a'),
  [e('red-heart'), 690, 1410, 44, 14],
  [e('yellow-heart'), 650, 1446, 34, -14],
  [e('package'), 110, 1570, 90],
);

export const cover = photo(
  '#e8558a',
  oval(110, 110, 76, 76, 'none', { stroke: light(0.75), 'stroke-width': 14 }),
  [seller, 110, 170, 160],
  [e('package'), 232, 200, 80],
  [e('scroll'), 236, 126, 64],
  [e('red-heart'), 246, 62, 40],
);
