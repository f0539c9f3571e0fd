/*
 * Draws the beach, the girl who teaches there, the sign, the treasure and the cover. Small pieces
 * such as castle and digger are made once and placed again at other sizes, so a change to one
 * shows wherever it is used. Within a picture the later parts cover the earlier ones, which is how
 * the sea, the smoothed square and the mound get their layers.
 */
import {
  C,
  cloud,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
  tag,
  treasureChest,
} from '#art/kit/index.ts';

export const digger = doll('girl', {
  hat: 'straw',
  wear: 'frock',
  colors: [C.rose, C.white],
  arms: ['hold', 'point'],
  holds: { left: 'bucket' },
});

const SAND = '#f3d595';
/**
 * A sheet from y 400 down to a wavy lower edge. Seven waves of 150 units lead back from x 900 to
 * -150, so width and count must change together. The beach stacks three sheets ending at 570, 540
 * and 515, the longest first, which leaves a strip of wet sand and one of foam showing below the
 * water.
 */
const surf = (y: number, color: string): string =>
  path(`M-150 400H900V${y}${many(7, () => 'q-37 30-75 6t-75-6')}z`, color);
const castle = mix(
  200,
  170,
  rect(20, 80, 160, 90, '#dfb566', 6),
  rect(70, 44, 60, 60, '#dfb566'),
  many(5, (i) => rect(20 + i * 35, 64, 20, 24, '#dfb566', 3)),
  rect(82, 120, 36, 50, C.wood, 18),
  line('M100 44V4', C.walnut, 4),
  path('M102 2l36 12l-36 12z', C.red),
);
/**
 * Two columns of four, left and right of the square. The kinds alternate down each column and are
 * swapped between the two, so a row never shows the same shell twice.
 */
const shells = [0, 1, 2, 3].flatMap((i): Part[] => [
  [e(i % 2 ? 'spiral-shell' : 'oyster'), 50, 760 + i * 124, 56, i * 40],
  [e(i % 2 ? 'oyster' : 'spiral-shell'), 700, 720 + i * 134, 56, i * 70],
]);
/** She has dug here before, and father is in it up to his neck. */
const buried = mix(
  430,
  190,
  oval(384, 96, 16, 30, C.skin) + oval(412, 104, 16, 30, C.skin),
  path('M110 186Q130 70 260 70T426 186z', '#dfb566'),
  [e('man-light'), 90, 106, 140, -16],
  [e('sunglasses'), 92, 116, 90, -16],
  path('M10 186Q90 140 190 186z', '#dfb566'),
);

/** Stands on the mound. */
export const whose = mix(96, 70, line('M48 70V8', C.walnut, 5), [tag('爸爸', C.red, { color: C.white }), 48, 22, 96]);

/** The beach, with a square smoothed out and ringed with shells. */
export const beach = mix(
  750,
  1624,
  rect(-130, 0, 1010, 1694, SAND),
  rect(-130, 0, 1010, 300, C.sky),
  [cloud(), 140, 70, 200],
  [cloud(), 600, 240, 170],
  surf(570, '#e2c07c'),
  surf(540, C.white),
  rect(-130, 280, 1010, 140, '#35aee0'),
  surf(515, '#5cc8ec'),
  many(90, (i) => oval(((i * 211) % 1000) - 125, 620 + ((i * 137) % 1000), 3, 2, dark(0.13))),
  rect(95, 648, 560, 542, '#dfb566', 44),
  rect(107, 660, 536, 522, '#fdeec6', 30),
  line('M150 700q60-14 120 0M480 1150q60 14 120 0', light(0.7), 6),
  ...shells,
  [e('duck'), 330, 520, 80],
  [e('crab'), 400, 600, 76],
  [castle, 130, 1553, 160],
  [buried, 500, 1553, 320],
);
export const treasure = mix(
  220,
  170,
  [treasureChest(), 110, 90, 160, -8],
  path('M0 170Q40 126 110 140T220 170z', '#dfb566'),
  [e('sparkles'), 30, 40, 60],
);

export const cover = photo(
  C.sky,
  rect(18, 110, 264, 50, '#35aee0'),
  rect(18, 156, 264, 90, SAND),
  [castle, 210, 176, 120],
  [digger, 90, 150, 130],
);
