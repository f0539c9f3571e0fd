/*
 * Draws a sleeping father seen from above, whose white vest serves as the writing surface, along
 * with the little brother and the cover. `nap` stacks its parts from the mat upwards, so bedding,
 * body, vest, towel, feet and head must keep that order. `head` takes a mood because the prefab
 * lays an angry one over the sleeping one at the end. That works as long as both have the same
 * place and size.
 */
import {
  C,
  dark,
  doll,
  emoji as e,
  faceOf,
  flip,
  light,
  line,
  type Mood,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
} from '#art/kit/index.ts';

export const brother = doll('boy', { wear: 'pajamas', arms: ['mouth', 'raise'], holds: { right: 'pencil' } });

/** Father's head on the pillow. */
export const head = (mood: Mood) =>
  mix(
    240,
    200,
    oval(22, 112, 18, 22, C.shade),
    oval(218, 112, 18, 22, C.shade),
    oval(120, 88, 102, 84, C.ink),
    oval(120, 110, 98, 86, C.skin),
    line('M70 40q50-26 100-4', C.ink, 7),
    oval(120, 160, 62, 30, dark(0.07)),
    [faceOf(mood), 120, 116, 170],
  );

/**
 * Drawn on the full 750 by 1624 canvas rather than cut to size, so that `flip` mirrors it about
 * the middle of the body: the hand at x 56 lands at 694 on the other side. Both copies can then be
 * centred at 375,812.
 */
const arm = mix(
  750,
  1624,
  line('M150 720Q40 790 44 940T56 1110', C.skin, 104),
  oval(56, 1150, 54, 52, C.skin),
  line('M18 1170v44M44 1180v50M70 1180v46', C.skin, 24),
  line('M31 1196v18M57 1200v24M14 950q24 12 44 4', C.shade, 5),
);
/** A towel with peonies, too short for him. */
const quilt = mix(
  750,
  1624,
  path('M20 1268Q375 1310 730 1268L744 1510Q375 1550 6 1510z', '#f08a9b'),
  line('M30 1296Q375 1338 720 1296', C.butter, 14),
  ...[70, 375, 680].map((x): Part => [e('cherry-blossom'), x, 1450, 96, x]),
);
/**
 * The toes form an arch: the square of the distance from the middle one, times 6, lowers them by
 * 24, 6, 0, 6 and 24. The two feet stand at 250 and 500, each 125 from the body's middle, and are
 * drawn after the towel so that they stick out from it.
 */
const foot = (x: number): string =>
  oval(x, 1590, 62, 84, C.skin) +
  oval(x, 1604, 36, 46, C.shade) +
  many(5, (i) => oval(x - 50 + i * 25, 1504 + (i - 2) ** 2 * 6, 14, 18, C.skin));

/** Father from above, on a bamboo mat: his vest is the paper. */
export const nap = mix(
  750,
  1624,
  rect(-130, 0, 1010, 1694, '#b9cf86'),
  line(
    many(60, (i) => `M-130 ${i * 28}H880`),
    dark(0.09),
    4,
  ),
  line(
    many(8, (i) => `M${i * 140 - 115} 0V1694`),
    light(0.25),
    6,
  ),
  rect(-130, 0, 1010, 280, C.wood),
  many(7, (i) => rect(i * 144 - 120, 24, 126, 220, C.walnut, 16)),
  rect(-130, 264, 1010, 30, C.oak, 10),
  rect(150, 470, 450, 190, dark(0.15), 60),
  rect(150, 458, 450, 190, '#ffb3cc', 60),
  line('M190 560H562', light(0.5), 56, { 'stroke-dasharray': '2 72' }),
  [e('folding-hand-fan'), 672, 560, 130, 20],
  [arm, 375, 812],
  [flip(arm), 375, 812],
  path('M90 760Q110 640 260 630H490Q640 640 660 760V1200H90z', C.skin),
  path(
    'M176 644L262 630Q280 712 375 712T488 630L574 644Q580 730 650 770Q712 1000 664 1206H86Q38 1000 100 770Q170 730 176 644z',
    C.white,
  ),
  line('M262 632Q280 712 375 712T488 632M176 646Q170 730 100 770M574 646Q580 730 650 770', '#dfe6f2', 10),
  line('M92 900Q76 1040 100 1170M658 900Q674 1040 650 1170', dark(0.05), 18),
  path('M86 1206Q375 1170 664 1206Q640 1330 375 1330T86 1206z', C.skin),
  line('M86 1206Q375 1170 664 1206', '#dfe6f2', 12),
  line('M362 1240q13 18 26 0', C.shade, 8),
  [quilt, 375, 812],
  foot(250),
  foot(500),
  oval(375, 664, 96, 36, C.shade),
  [head('blink'), 375, 582, 280],
);

export const cover = photo(
  '#b9cf86',
  rect(60, 50, 180, 90, '#ffb3cc', 30),
  oval(150, 250, 130, 100, C.white),
  [head('asleep'), 150, 110, 130],
  [e('pen'), 70, 196, 80],
);
