/*
 * Draws a hand with a doodle at each acupuncture point, the doctor's table under it, the needle
 * and name tags, and the answer sheet. The hand is laid out from `points`, which count upwards
 * from the middle, while drawings count downwards. The palm, written upwards too, is therefore
 * turned over as a whole, but the doodles are only moved to -y and stay upright: 虎口 at [-160, 50]
 * is drawn at -160, -50.
 */
import {
  type Art,
  art,
  C,
  centred,
  dark,
  doll,
  door,
  emoji as e,
  light,
  line,
  manor,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  print,
  put,
  rect,
  word,
} from '#art/kit/index.ts';
import { type Point, points } from './data.ts';

const SKIN = '#ffd2b5';
/**
 * The rocket is the 冲 that 关冲 and 中冲 have in common; what it carries tells them apart.
 */
const rushing = (thing: Art): Art => mix(100, 100, [e('rocket'), 40, 58, 84], [thing, 66, 34, 56, 12]);
/** The apprentice could not remember the names, so he has drawn them on the hand. */
const DOODLES: Record<Point, Art> = {
  虎口: mix(
    100,
    100,
    [e('tiger-face'), 50, 46, 92],
    oval(50, 76, 17, 15, C.wine),
    path('M37 66l6 13 5-15M63 66l-6 13-5-15', C.white),
  ),
  劳宫穴: mix(100, 100, [manor('', { wall: C.red }), 50, 46, 104], [e('hammer-and-pick'), 72, 74, 48]),
  商阳穴: mix(100, 100, [e('sun-with-face'), 46, 44, 84], [e('coin'), 76, 76, 44]),
  小鱼际: mix(100, 100, [e('fish'), 50, 50, 46]),
  关冲穴: rushing(e('locked')),
  少商穴: mix(100, 100, [e('boy-light'), 42, 44, 80], [e('money-bag'), 76, 72, 50]),
  神门穴: mix(
    100,
    100,
    [door(C.red), 50, 58, 42],
    oval(50, 10, 26, 7, 'none', { stroke: C.amber, 'stroke-width': 6 }),
    [e('sparkles'), 84, 44, 30],
  ),
  中冲穴: rushing(e('mahjong-red-dragon')),
  大鱼际: mix(100, 100, [e('fish'), 50, 50, 120]),
  少泽穴: mix(100, 100, oval(50, 76, 32, 10, '#83cbff'), [e('droplet'), 50, 42, 48]),
};
/**
 * Object.entries types its keys as plain strings, hence the cast. The order is that of `points`,
 * and decides the places on the answer sheet.
 */
const entries = Object.entries(points) as [Point, readonly [number, number]][];
/**
 * The fingers end where their points lie, as the middle one does at 2, 390 for 中冲穴, so a point
 * moved in the data leaves its finger behind. The sleeve, from -140 to 180, continues in the
 * table's, which runs from 310 to 630 around a middle of 450.
 */
const palm =
  line('M-74-90L-124 340M6 0L2 390M92 0L126 346M150-20L242 246', SKIN, 108) +
  line('M-70-130Q-220-70-286 80', SKIN, 116) +
  path('M-156 140L200 110Q236-120 150-200V-300H-110V-200Q-190-140-230-20Q-170 20-156 140z', SKIN) +
  line(
    'M-130 80Q-10-20-6-170M-110 110Q30 96 170 10M-10 130Q100 80 190 84M-96-236H136M-138 230h56M-26 260h58M86 236h56M180 150l48-18',
    '#eeb08f',
    6,
  ) +
  rect(-140, -480, 320, 216, C.blue, 16) +
  rect(-150, -300, 340, 44, '#83cbff', 18) +
  rect(-144, -480, 328, 34, '#83cbff', 12); // where the table's part of the sleeve begins
/** The hand with its doodles, around the middle of the screen. */
export const hand = centred(
  750,
  960,
  `<g transform="scale(1 -1)">${palm}</g>`,
  ...entries.flatMap(([point, [x, y]]): (Part | string)[] => [
    oval(x, -y, 49, 49, light(0.7), { stroke: C.wood, 'stroke-width': 3, 'stroke-dasharray': '9 7' }),
    [DOODLES[point], x, -y, 88],
  ]),
);

/** A needle that has found its point, and the name of that. */
export const needle = art(70, 100, line('M6 94L44 38', C.steel, 5) + line('M44 38L62 10', C.red, 11));
/**
 * The radius 21 is half the height, which makes the ends fully round.
 */
export const tag = (point: string): Art =>
  mix(112, 42, rect(0, 0, 112, 42, C.jade, 21), [print(point, 30, C.white), 56, 21]);

/** The doctor's table from above: 900 x 1700. */
export const desk = art(
  900,
  1700,
  rect(-60, 0, 1020, 1770, '#8a5238') +
    many(8, (i) => rect(i * 120, 0, 5, 1700, dark(0.18))) +
    rect(104, 372, 700, 850, dark(0.25), 60) +
    rect(96, 356, 708, 850, '#2f6f62', 60) +
    rect(310, 1290, 320, 480, C.blue) + // his sleeve goes on under the tray
    rect(116, 376, 668, 810, 'none', 44, { stroke: C.amber, 'stroke-width': 4, 'stroke-dasharray': '16 10' }) +
    put(e('scroll'), 220, 1600, 130, 20) +
    put(e('ginger-root'), 470, 1596, 110) +
    put(e('herb'), 690, 1600, 120, 50) +
    put(word('妙手回春', { font: 'brush', size: 50, color: C.amber, vertical: true }), 168, 520),
);
/** What lies at the table's far end. */
export const tools = mix(
  650,
  88,
  [e('herb'), 50, 44, 88, -20],
  [e('abacus'), 330, 44, 80, 6],
  [e('teacup-without-handle'), 590, 44, 84],
);
export const patient = doll('uncle', { colors: [C.blue], wear: 'sweater', mood: 'nervous' });

export const cover = photo(
  '#2f6f62',
  [e('raised-hand-light'), 120, 140, 180],
  [needle, 150, 120, 60],
  [needle, 110, 150, 50],
  [patient.as({ mood: 'terrified' }), 236, 200, 120],
);
/** The answer picture. */
export const solution = mix(
  556,
  470,
  ...entries.flatMap(([point], i): (Part | string)[] => {
    // Downwards first, then across: the eighth entry, i = 7, goes to column 1 and row 2, at 280,
    // 188. Two columns of five fill the 556 x 470, so an eleventh entry would fall outside.
    const [x, y] = [Math.floor(i / 5) * 280, (i % 5) * 94];
    return [
      rect(x + 3, y + 3, 270, 88, C.white, 16),
      [DOODLES[point], x + 60, y + 47, 76],
      [print(point, 42, C.red), x + 186, y + 47],
    ];
  }),
);
