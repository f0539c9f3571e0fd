/*
 * Draws a chess table in a park, its pieces, the tricks played with them and the things lying
 * about. The helper at turns a crossing into a place measured from the middle of the table, so the
 * grid painted in table and the pieces set by prefab.ts depend on the same numbers. Ordinary
 * pieces and tricks share one disc and one way of lettering, which keeps them alike at a glance.
 * The river is painted after the grid lines and hides all but the two outer ones between the fifth
 * and sixth ranks.
 */
import {
  type Art,
  art,
  C,
  clip,
  cut,
  dark,
  doll,
  emoji as e,
  fit,
  line,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  put,
  rect,
  word,
} from '#art/kit/index.ts';

/**
 * STEP is the distance between crossings. The grid starts at 230, 340 on a table whose middle is
 * 750, 900, so file 8, rank 9 lies at 520, -610, and at gives a bottom of -671 for a piece 122
 * wide. The lengths 1040 and 1170 are eight and nine steps written out; a new STEP needs these,
 * the palace lines and the river changed as well.
 */
const [MAPLE, GRAIN, RED, BLACK, STEP] = ['#efc888', '#8a5a34', '#c8281e', '#2f2a33', 130];
/** The place of a crossing, by its file from the left and its rank from the top, for what is as wide as given. */
export const at = (file: number, rank: number, width = 122): [x: number, bottom: number, width: number] => [
  (file - 4) * STEP,
  560 - rank * STEP - width / 2,
  width,
];

/**
 * With both arms behind him the doll leaves his hands to table, which paints them as two ovals on
 * the edge of the stone. The cover gives him arms of his own.
 */
const rival = doll('grandpa', {
  wear: 'vest',
  hair: 'bald',
  on: ['glasses'],
  mood: 'smug',
  arms: ['behind', 'behind'],
});
const host = doll('grandpa', {
  wear: 'tang',
  colors: [RED],
  hair: 'balding',
  facing: 'back',
  arms: ['behind', 'behind'],
});
/**
 * A sleeve is one path stroked twice: the dark stroke is 108 wide and the coloured one 96, which
 * leaves a rim of 6 on either side.
 */
const arm = (d: string, color: string): string => line(d, dark(0.14), 108) + line(d, color, 96);
/** The stone table in the park, from above, with the players and those who know better. */
export const table = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#8fb06c'),
  oval(330, 270, 170, 110, C.blue) + oval(1170, 270, 170, 110, C.rose) + oval(750, 270, 230, 120, C.paper),
  [doll('uncle', { wear: 'striped', mood: 'suspicious', facing: 'right' }), 330, 210, 380, 12],
  [doll('granny', { wear: 'flowery', mood: 'speechless', facing: 'left' }), 1170, 200, 380, -12],
  [rival, 750, 200, 470],
  rect(10, 236, 1480, 1500, '#b9b4ac', 90) +
    rect(160, 276, 1190, 1326, dark(0.2), 24) +
    rect(150, 262, 1200, 1326, MAPLE, 24),
  many(14, (i) => line(`M${190 + i * 86} 280q30 320 0 640t0 640`, '#e6ba74', 7)),
  line(
    many(10, (i) => `M230 ${340 + i * STEP}h1040`) +
      many(9, (i) => `M${230 + i * STEP} 340v1170`) +
      'M620 340l260 260M880 340L620 600M620 1250l260 260M880 1250L620 1510',
    GRAIN,
    5,
  ),
  rect(233, 863, 1034, 124, '#9fd0d6'),
  fit(word('楚河', { font: 'brush', color: GRAIN }), 370, 925, 190, 96),
  fit(word('汉界', { font: 'brush', color: GRAIN }), 1130, 925, 190, 96),
  many(2, (i) => oval(560 + i * 380, 246, 52, 34, C.skin) + line(`M${544 + i * 380} 254v20m30-20v20`, C.shade, 5)),
  arm('M900 1800Q1180 1800 1250 1690', RED) + arm('M600 1800Q420 1800 360 1740', RED),
  oval(1270, 1650, 54, 58, C.skin),
  [host, 750, 1830, 470],
);
/**
 * Two equal ovals, 10 apart in height, make the side and the top of a thick disc. It fills 4 to
 * 118 across and ends at 122, so pieces on neighbouring crossings do not touch.
 */
const disc = rect(4, 40, 114, 40, C.oak) + oval(61, 68, 57, 54, C.oak) + oval(61, 58, 57, 54, '#fbe6b8');
/**
 * The name is fitted into a box of 66 about 61, 58, the middle of the upper face and not of the
 * whole picture. The size of 122 equals the default width of at, so plain pieces are shown
 * unscaled.
 */
const piece = (name: string, color: string): Art =>
  mix(
    122,
    122,
    disc,
    oval(61, 58, 47, 44, 'none', { stroke: color, 'stroke-width': 4 }),
    fit(word(name, { color, font: 'text', weight: 3 }), 61, 58, 66, 66),
  );
export const red = (name: string): Art => piece(name, RED);
export const black = (name: string): Art => piece(name, BLACK);

export const swimmer = mix(
  200,
  200,
  line('M6 150q16-14 32 0M160 160q16-14 32 0', C.white, 7),
  [e('ring-buoy'), 100, 100, 196],
  [black('象'), 100, 102, 112],
);
/**
 * The car comes after the piece and so covers part of it; in the rocket below the order is the
 * other way round and the piece stays in front.
 */
export const racer = mix(200, 200, [red('车'), 112, 100, 104], [e('racing-car'), 100, 92, 200]);
export const pegasus = mix(
  220,
  220,
  oval(110, 184, 50, 14, dark(0.2)),
  [e('wing'), 44, 76, 96, 0, true],
  [e('wing'), 176, 76, 96],
  [black('马'), 110, 100],
);
export const missile = mix(200, 200, [e('rocket'), 112, 84, 176], [red('炮'), 70, 136, 104]);
export const tile = mix(
  180,
  180,
  rect(44, 34, 94, 122, C.jade, 14) + rect(44, 24, 94, 118, C.paper, 14),
  fit(word('中', { color: RED, font: 'brush', weight: 3 }), 91, 84, 70, 90),
);
/**
 * Three overlapping ovals are cut out of the upper right of the piece as bites. The five crumbs
 * drop by 16 each while i * 17 % 36 scatters them sideways.
 */
export const biscuit = mix(
  180,
  180,
  cut(
    oval(128, 56, 30, 30, '#000') + oval(140, 92, 22, 22, '#000') + oval(96, 36, 22, 22, '#000'),
    put(black('卒'), 90, 90),
  ),
  many(5, (i) => oval(136 + ((i * 17) % 36), 30 + i * 16, 5, 4, C.oak)),
);
/**
 * The sticker is drawn about 0, 0 and then moved and turned by 16 as one, so paper, word and tape
 * stay together. The piece beneath is a 兵 and the sticker claims it is a 车.
 */
export const relabelled = mix(
  180,
  180,
  [red('兵'), 80, 84],
  move(
    rect(-36, -36, 72, 72, C.white, 4) +
      fit(word('车', { color: C.blue }), 0, 0, 58, 58) +
      rect(-22, -46, 44, 18, C.amber),
    116,
    110,
    1,
    16,
  ),
);
/**
 * Legs and arm come first, so the disc hides where they begin: the legs start at 140, while the
 * disc reaches to about 151.
 */
export const deserter = mix(
  220,
  220,
  line('M84 140l-24 54h-18M116 140l20 54h18M146 104l30 20', BLACK, 10),
  [black('将'), 96, 90, 122, -10],
  [e('luggage'), 184, 160, 84],
  [e('sweat-droplets'), 164, 36, 52],
);
/**
 * The piece is clipped at 152, though it would reach to 173, so it seems to stand in the hole
 * painted before it. The helmet and the pick are outside the clip and stay whole.
 */
export const sapper = mix(
  200,
  200,
  oval(100, 140, 92, 44, C.wood) + oval(100, 134, 70, 30, C.night),
  clip(rect(0, 0, 200, 152, '#000'), put(red('兵'), 92, 112)),
  path('M42 70Q46 26 92 26T142 70Z', C.yellow) + rect(32, 64, 120, 12, C.amber, 6),
  [e('pick'), 164, 90, 76],
);
/**
 * Four fingers point right from the palm, 19 apart. A hand that points left is this one mirrored,
 * as in sleeve.
 */
const hand = (x: number, y: number): string =>
  oval(x, y, 44, 42, C.skin) +
  line(
    many(4, (i) => `M${x + 20} ${y - 28 + i * 19}h42`),
    C.skin,
    18,
  );
/**
 * The fingers are painted again over the magnet, so the hand closes round it instead of lying
 * behind it.
 */
export const magnet = mix(
  330,
  330,
  line('M0 170H70', C.navy, 90),
  hand(100, 170),
  [e('magnet'), 180, 170, 110, -90],
  line('M104 136l40 6M112 204l32-6', C.skin, 22),
  [red('相'), 276, 172, 104],
  line('M224 110l14 12M224 232l14-12', C.blue, 6),
);
export const sleeve = mix(
  280,
  280,
  path('M280 60L110 80V230L280 200Z', C.plum) + oval(112, 155, 26, 76, C.night),
  [red('车'), 112, 204, 86, -20],
  [red('车'), 170, 222, 80, 14],
  [art(120, 100, hand(46, 50)), 66, 126, 130, 0, true],
);
export const adviser = mix(
  220,
  220,
  rect(46, 10, 138, 204, C.ink, 18) + rect(54, 22, 122, 178, C.sky, 10),
  [e('robot'), 115, 54, 60],
  fit(word('建议\n跳马', { color: C.navy }), 115, 142, 112, 112),
  oval(36, 160, 30, 44, C.skin),
);
export const tea = art(
  150,
  150,
  oval(75, 78, 72, 70, C.paper) +
    oval(75, 74, 50, 50, C.sky) +
    oval(75, 74, 42, 42, '#b9a23c') +
    oval(66, 66, 12, 5, C.green),
);
/**
 * Each seed turns 2.4 radians further than the last and lies 5 further out, from 14 to 44 units,
 * so the seven spread over the plate without a visible row. The same shape is moved and turned for
 * each.
 */
export const seeds = art(
  150,
  150,
  oval(75, 75, 72, 72, C.paper) +
    oval(75, 75, 60, 60, C.sky) +
    many(7, (i) =>
      move(
        path('M-19 0Q14-24 18 0Q14 24-19 0Z', C.walnut) + line('M-8 0H13', C.paper, 4),
        75 + Math.cos(i * 2.4) * (14 + i * 5),
        75 + Math.sin(i * 2.4) * (14 + i * 5),
        1,
        i * 50,
      ),
    ),
);

export const cover = photo(
  '#8fb06c',
  [rival.as({ facing: 'right', arms: ['hip', 'chin'] }), 80, 140, 150],
  [host.as({ facing: 'left', mood: 'suspicious' }), 220, 140, 150],
  rect(30, 190, 240, 60, MAPLE, 8),
  [black('将'), 116, 204, 56],
  [red('帅'), 184, 204, 56],
);
