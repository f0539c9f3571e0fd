/*
 * Draws a school desk with a yard behind it, and the old and new belongings that the level spreads
 * over both. Most pictures are plain shapes on a small canvas of their own, placed and sized later
 * by the level. Figures are dolls, and one pupil is varied for the yard and for the cover. Within
 * a picture, later shapes cover earlier ones, so the order of the pieces decides what looks near.
 */
import {
  type Art,
  art,
  bust,
  C,
  dark,
  doll,
  emoji as e,
  letters,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  rect,
  word,
} from '#art/kit/index.ts';

const [WOOD, GRAIN] = ['#e0b380', '#cd9c68'];
/**
 * Built from back to front: yard, wall and floor, drawer, then the top. The darker slab reaches
 * 1336 where the top ends at 1310, and the 26 between them reads as the board's thickness. Grain
 * lines start at shifting places: for i = 3, x is 50 + 510 % 500 = 60 and y is 808. With a length
 * of 880 they end at 1290 at the latest, inside the board.
 */
export const desk = mix(
  1500,
  1800,
  rect(0, 0, 1500, 560, '#b9d6a0') +
    rect(0, 0, 1500, 130, '#cfe6ec') +
    rect(0, 110, 1500, 90, '#e6a794') +
    line('M0 140H1500M0 170H1500', light(0.7), 4) +
    rect(0, 500, 1500, 1300, '#b7aea6') +
    rect(0, 500, 1500, 56, '#8fbfae') +
    rect(0, 0, 44, 520, '#8fbfae') +
    rect(1456, 0, 44, 520, '#8fbfae') +
    rect(110, 1300, 1280, 470, '#b07d50', 16) +
    rect(136, 1300, 1228, 410, '#8c5f3e') +
    rect(136, 1300, 1228, 70, dark(0.25)) +
    rect(90, 1710, 1320, 64, WOOD, 12) +
    rect(670, 1730, 160, 22, C.walnut, 11) +
    rect(20, 576, 1460, 760, '#b07d50', 26) +
    rect(20, 566, 1460, 744, WOOD, 26) +
    line(
      many(11, (i) => `M${50 + ((i * 170) % 500)} ${610 + i * 66}q220 -18 440 0t440 0`),
      GRAIN,
      4,
    ) +
    path('M200 566H620L420 1310H20V1200Z', light(0.12)),
);
const pupil = doll('boy', { mood: 'happy' });
/**
 * Three children stand 125 apart at x 150, 275 and 400, the girl in the middle. Their shared pose
 * and tilt make them look in step.
 */
export const drill = mix(
  470,
  300,
  line('M40 290V40', C.steel, 10),
  [e('loudspeaker'), 62, 46, 96],
  [e('musical-notes'), 146, 36, 56],
  ...[0, 1, 2].map(
    (i): Part => [
      doll(i === 1 ? 'girl' : 'boy', { wear: 'tracksuit', mood: 'happy', arms: ['reach', 'high'] }),
      150 + i * 125,
      190,
      165,
      -10,
    ],
  ),
);
/** One of the two girls who hold the elastic with their legs; it runs to the right. */
export const elastic = (color: string): Art =>
  mix(
    210,
    240,
    [doll('girl', { wear: 'frock', colors: [color], mood: 'laughing', arms: ['hip', 'hip'] }), 80, 120, 180],
    line('M210 200H62q-10 8 0 14L210 224', C.rose, 7),
  );
export const skipper = doll('girl', { hair: 'buns', mood: 'laughing', arms: ['cheer', 'cheer'] });
export const scroller = pupil.as({
  wear: 'hoodie',
  mood: 'bored',
  hat: 'headphones',
  arms: ['down', 'show'],
  holds: { right: [e('mobile-phone'), 84] },
});
/**
 * The two halves of the warning stand on either side of the line at x 90, the second lower than
 * the first.
 */
export const border = mix(
  180,
  420,
  line('M90 8q-8 100 2 200t-2 204', C.walnut, 11),
  [word('过线', { size: 52, color: C.walnut, vertical: true }), 44, 170],
  [word('是小狗', { size: 52, color: C.walnut, vertical: true }), 138, 240],
);
/**
 * The pencil is drawn last and starts at the right reel's centre, 158 and 108, so it appears stuck
 * into the hub.
 */
export const cassette = mix(
  240,
  200,
  rect(6, 40, 220, 144, '#4b4658', 12) +
    rect(22, 54, 188, 88, C.butter, 6) +
    rect(22, 54, 188, 20, C.pink) +
    rect(52, 88, 128, 40, C.ink, 20) +
    oval(74, 108, 15, 15, C.white) +
    oval(158, 108, 15, 15, C.white) +
    path('M56 184l12 -30h96l12 30Z', C.steel) +
    line('M110 184q-30 22 -60 8t-40 2', C.walnut, 4) +
    line('M158 108L222 10', C.green, 15),
);
/**
 * Legs come before the body, which hides their inner ends. The key's shaft starts just inside the
 * body's right edge at 158 and sticks out from there.
 */
export const frog = mix(
  200,
  190,
  line('M56 120L18 150l34 26M144 120l38 30l-34 26M62 60L30 40M138 60l32 -20', '#2f7a35', 15) +
    oval(100, 100, 58, 78, '#5fb84a') +
    line('M100 50V170M72 70q-12 44 4 84M128 70q12 44 -4 84', C.yellow, 8) +
    many(2, (i) => oval(74 + i * 52, 34, 17, 17, C.white) + oval(74 + i * 52, 31, 8, 8, C.ink)) +
    line('M156 96h22', C.silver, 9) +
    oval(184, 82, 13, 16, C.silver) +
    oval(184, 110, 13, 16, C.silver),
);
/**
 * One paper flap is repeated at quarter turns around the middle, in alternating shades. The four
 * signs fill a two by two grid by index: the third, i = 2, gives column 0 and row 1, so it lands
 * at 56 and 144.
 */
export const fortune = mix(
  200,
  200,
  many(4, (i) =>
    move(
      path('M0 -4L-4 -70L-94 -94L-70 -4Z', i % 2 ? C.paper : '#e9e4f2') + line('M-6 -8L-90 -90', dark(0.1), 3),
      100,
      100,
      1,
      i * 90,
    ),
  ) + [...'东南北西'].map((way, i) => letters(way, 56 + (i % 2) * 88, 56 + Math.floor(i / 2) * 88, 44, C.red)).join(''),
);
/**
 * Marbles alternate between two rows. Neighbours in a row are 60 apart and 56 wide, so they do not
 * touch. The colour list needs an entry for each of the five.
 */
export const marbles = mix(
  190,
  150,
  many(5, (i) =>
    move(
      oval(0, 0, 28, 28, '#cdeeea') +
        path('M-20 14Q-12 -20 20 -14Q10 18 -20 14', [C.red, C.blue, C.orange, C.green, C.violet][i]!) +
        oval(-9, -14, 7, 5, C.white),
      34 + i * 30,
      i % 2 ? 110 : 44,
    ),
  ),
);
/**
 * The small square on the creature repeats the screen's colour and so looks like a hole for its
 * eye. Both colours have to change together.
 */
export const pet = mix(
  180,
  200,
  line('M90 36c-50 -40 50 -44 0 0', C.steel, 6) +
    path('M90 30Q156 40 164 130Q160 196 90 196Q20 196 16 130Q24 40 90 30', '#f59ab8') +
    rect(50, 72, 80, 70, '#c3d3a4', 8) +
    path('M74 88h30v10h10v8h-10v20h-8v8h-6v-8h-8v8h-6v-8h-6V98h4Z', C.ink) +
    rect(92, 95, 6, 6, '#c3d3a4') +
    many(3, (i) => oval(60 + i * 30, 166, 10, 10, C.yellow)),
);
/**
 * Numbers are cells of a grid five wide, counted row by row from 0: 13 is column 3 of row 2, drawn
 * at x 99 and y 50. The screen has room for cells 0 to 39. Leaving out 32 and 38 makes the gaps in
 * the two lowest rows.
 */
export const brickGame = mix(
  180,
  270,
  rect(24, 0, 132, 270, '#e8cf5a', 16) +
    rect(42, 18, 96, 120, '#b3c197', 4) +
    [2, 7, 8, 13, 25, 29, 30, 31, 33, 34, 35, 36, 37, 39]
      .map((i) => rect(48 + (i % 5) * 17, 22 + Math.floor(i / 5) * 14, 15, 12, C.ink))
      .join('') +
    line('M44 200h48M68 176v48', C.ink, 15) +
    oval(126, 204, 20, 20, C.red),
);
/**
 * Lid and tray have the same width and meet at y 120, so the tin appears to lie open.
 */
export const pencilTin = mix(
  320,
  230,
  rect(6, 0, 308, 120, '#6aa7c9', 14) +
    rect(18, 10, 284, 100, '#f3e2a6', 8) +
    letters('乘法口诀', 160, 36, 50, C.red) +
    letters('三三得九', 160, 86, 50) +
    rect(6, 120, 308, 106, '#6aa7c9', 14) +
    rect(18, 130, 284, 84, '#d9c98f', 8) +
    line('M40 152H220', C.green, 15) +
    line('M40 186H190', C.red, 15) +
    rect(236, 150, 52, 48, C.blush, 6) +
    oval(20, 214, 12, 8, C.wood),
);
export const tablet = mix(
  330,
  240,
  rect(0, 0, 330, 240, '#3a3644', 20) + rect(14, 14, 302, 212, C.sky, 10),
  [bust(doll('woman', { wear: 'blazer', on: ['glasses'] })), 96, 141, 150],
  letters('网课\n打卡', 236, 120, 52, C.navy),
);
/**
 * The white sheet is offset by 6 and shows as pages beyond the cover. The label is 148 wide and
 * the letters are size 38, so a line of three characters takes about 114; longer titles need a
 * line break.
 */
export const workbook = (title: string, color: string): Art =>
  mix(
    200,
    260,
    rect(6, 6, 194, 254, C.paper, 6) +
      rect(0, 0, 192, 252, color, 6) +
      rect(24, 40, 148, 110, C.paper, 6) +
      letters(title, 98, 95, 38),
  );
/** An exercise book that lies open. */
export const copybook = art(
  400,
  260,
  rect(0, 6, 400, 254, '#8fb4c2', 8) +
    rect(10, 0, 380, 250, C.paper, 6) +
    rect(196, 0, 8, 250, dark(0.12)) +
    line(
      many(7, (i) => `M30 ${40 + i * 30}h146m48 0h146`),
      '#bcd6e0',
      3,
    ),
);
export const powerBank = mix(120, 190, rect(10, 0, 100, 170, C.mist, 18) + letters('88%', 60, 40, 32, C.jade), [
  e('high-voltage'),
  60,
  110,
  64,
]);
export const earbuds = art(
  120,
  110,
  rect(0, 20, 120, 90, C.white, 36) +
    line('M4 56H116', C.silver, 4) +
    oval(60, 80, 5, 5, C.leaf) +
    line('M40 14v34M80 14v34', C.mist, 14) +
    oval(32, 14, 16, 13, C.white) +
    oval(88, 14, 16, 13, C.white),
);
export const drone = art(
  180,
  80,
  line('M30 20L70 46H110L150 20M70 56l-10 20M110 56l10 20', C.navy, 9) +
    rect(62, 30, 56, 32, C.white, 12) +
    oval(90, 50, 8, 8, C.ink) +
    oval(32, 12, 32, 7, C.steel) +
    oval(148, 12, 32, 7, C.steel),
);
/**
 * The desk strip follows the pupil and hides his lower part, so he seems to sit behind it, with
 * book and pencil on top.
 */
export const cover = photo(
  '#cfe6ec',
  [pupil.as({ arms: ['chin', 'chin'], mood: 'thinking' }), 150, 130, 190],
  rect(0, 186, 300, 80, WOOD),
  [e('open-book'), 90, 210, 70],
  [e('pencil'), 220, 214, 50],
);
