/*
 * Draws the lift case: a cabin cut open and full of fumes, four riders, a man on the floor, and
 * the things they brought. The background holds only the cabin, the parcels and the shadows;
 * people and things are separate drawings that the prefab stands on those spots. Small details in
 * the things decide the case, such as peels, a sock or an empty battery box, so they must stay
 * visible at exhibit size.
 */
import {
  C,
  dark,
  doll,
  emoji as e,
  glow,
  letters,
  light,
  line,
  lying,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  rect,
} from '#art/kit/index.ts';
import { scene, shadow } from '#script/view/kinds/CaseFile/drawings.ts';

/**
 * Translucent, so the scene shows through and overlapping clouds look thicker.
 */
const GAS = 'rgba(170,205,60,0.34)';
/**
 * Drawn around the origin and only then moved and scaled, so (x, y) is roughly the middle of the
 * cloud and `k` its size.
 */
const fumes = (x: number, y: number, k: number): string =>
  move(
    path('M-90 20q-40-50 16-62q10-50 66-30q46-34 76 14q56 4 34 54q10 46-50 40q-40 30-76 0q-50 16-66-16', GAS) +
      line('M-30 0q-6-30 24-28t14 30q-14 12-20-6', 'rgba(110,150,30,0.5)', 5),
    x,
    y,
    k,
  );

/** A parcel on which something stands. */
const parcel = (x: number, top: number, label: string): string =>
  shadow(x, top + 66, 70) +
  path(`M${x - 48} ${top - 14}h96l12 22h-120z`, '#e8c08a') +
  rect(x - 60, top + 8, 120, 58, '#cf9d5f', 4) +
  letters(label, x, top + 38, 24, C.wine);

/**
 * The parcels at 140 and 610 have lids reaching down to y 814, so that the durian and the
 * megaphone, placed at y 812, stand on them. The shadows near the bottom likewise lie under the
 * suona, tofu, yams and chicken, and the four at y 650 under the riders. Move an exhibit in the
 * prefab and its shadow or parcel has to follow. In the button panel, `i % 2` gives the column and
 * `i / 2` the row, so the orange button, 3, is the right one in the second row.
 */
export const place = scene(
  // The shaft.
  rect(0, 0, 750, 1040, '#3d3552') +
    line(
      many(26, (i) => `M0 ${i * 40}H750`),
      light(0.06),
      3,
    ),
  line('M350 0V90M375 0V90M400 0V90', C.steel, 6) +
    rect(310, 60, 130, 40, C.amber, 10) +
    rect(10, 0, 12, 1040, C.steel) +
    rect(728, 0, 12, 1040, C.steel),
  fumes(640, 60, 0.5),
  // The cabin, cut open.
  rect(26, 92, 698, 930, C.amber, 20) + rect(40, 106, 670, 902, '#b4c0d2', 10),
  path('M40 106H710L620 190H130z', '#e9edf5') + path('M250 124H500L480 168H270z', C.butter),
  rect(130, 190, 490, 410, '#d5deea') +
    rect(240, 280, 270, 320, C.steel) +
    rect(250, 290, 123, 310, '#c3cdda') +
    rect(377, 290, 123, 310, '#c3cdda'),
  glow(375, 170, 240, '#fff3c4', 0.5),
  rect(305, 208, 140, 58, C.ink, 10) + letters('13', 392, 236, 44, C.red) + path('M326 252l16-30l16 30z', C.red),
  rect(540, 230, 60, 130, C.silver, 8) +
    many(8, (i) => oval(557 + (i % 2) * 26, 250 + Math.floor(i / 2) * 30, 9, 9, i === 3 ? C.orange : C.white)),
  rect(142, 226, 88, 112, C.white, 6) +
    letters('文明\n乘梯', 186, 266, 28, C.jade, { gap: 0.12 }) +
    letters('请憋住', 186, 316, 20, C.red),
  path('M130 600H620L710 1008H40z', '#8a6f86') +
    line(
      'M228 600L174 1008M326 600L308 1008M424 600L442 1008M522 600L576 1008M114 670H636M96 756H654M70 870H680',
      light(0.14),
      3,
    ),
  line('M46 600L130 450M704 600L620 450', C.silver, 12),
  fumes(130, 400, 0.9) +
    fumes(620, 410, 0.9) +
    fumes(375, 380, 1.1) +
    fumes(110, 190, 0.6) +
    fumes(640, 180, 0.6) +
    fumes(375, 760, 1.4),
  parcel(140, 806, '易碎') + parcel(610, 806, '加急'),
  shadow(130, 950, 60) + shadow(624, 972, 60) + shadow(272, 996, 66) + shadow(462, 988, 72),
  many(4, (i) => shadow(150 + i * 150, 650, 56)),
);

/**
 * All four riders hold one arm to the mouth, so that gesture singles out nobody; the other arm,
 * the clothes and the mood tell them apart.
 */
export const elder = doll('grandpa', {
  hat: ['cap', C.navy],
  on: ['wrinkles', 'beard'],
  arms: ['mouth', 'hip'],
  mood: 'angry',
});
export const clerk = doll('woman', {
  wear: 'blazer',
  hair: 'bob',
  on: ['square'],
  arms: ['mouth', 'down'],
  holds: { right: 'briefcase' },
  mood: 'sick',
});
export const streamer = doll('woman', {
  wear: 'dress',
  hair: 'long',
  hat: 'straw',
  on: ['glasses'],
  arms: ['mouth', 'show'],
  holds: { right: 'phone' },
  mood: 'cry',
});
export const gentleman = doll('man', {
  wear: 'suit',
  hat: 'top',
  on: ['glasses', 'curled'],
  arms: ['mouth', 'behind'],
  mood: 'suspicious',
});
/**
 * Kept apart from `victim` because the cover shows him as well, without the ghost. The greenish
 * skin marks him as gassed.
 */
const felled = doll('man', { wear: 'shirt', hair: 'messy', skin: '#cfe3a0', arms: ['flop', 'cheer'], mood: 'dizzy' });
export const victim = mix(450, 260, [lying(felled), 215, 140], [e('ghost'), 270, 40, 80, 20]);

/**
 * The 20 outer spikes turn 18 degrees each, which makes a full circle, and the body painted over
 * them hides their bases. The 18 small ones follow a sunflower spiral: 2.4 radians per step at a
 * distance of 10 times the root of `i`. The last, at 17, lies about 41 from the centre, still
 * inside the body's radius of 50. No spike is missing, so the fruit reads as unopened.
 */
export const durian = mix(
  130,
  140,
  line('M65 24l6-20', C.walnut, 9),
  many(20, (i) => move(path('M-10 -44L0 -62L10 -44z', '#8a9a2c'), 65, 78, 1, i * 18)),
  oval(65, 78, 50, 50, '#b5bd3f'),
  many(18, (i) =>
    move(
      path('M-6 5L0 -7L6 5z', '#7c8a26'),
      65 + Math.cos(i * 2.4) * Math.sqrt(i) * 10,
      78 + Math.sin(i * 2.4) * Math.sqrt(i) * 10,
    ),
  ),
);
/**
 * Six cubes in two rows of three, all still there under a closed lid: this food has not been
 * touched.
 */
export const tofu = mix(
  140,
  120,
  rect(4, 14, 132, 102, C.white, 12) + rect(10, 20, 120, 66, '#dff1fb', 8),
  many(6, (i) => rect(18 + (i % 3) * 37, 25 + Math.floor(i / 3) * 30, 30, 26, C.ink, 5)),
  rect(0, 8, 140, 12, C.silver, 6) + rect(20, 90, 100, 26, C.red, 4) + letters('臭豆腐', 70, 103, 21, C.white),
);
/**
 * The purple peels around the bag show that the yams were eaten, unlike the whole durian and the
 * full tofu box.
 */
export const yams = mix(
  150,
  140,
  path('M24 20l14 10l14-12l16 12l16-12l14 12l16-10l6 104H18z', '#d9a86a') +
    letters('烤红薯', 69, 62, 27, C.wine) +
    letters('五斤装', 69, 94, 20),
  path('M2 132q14-30 40-10q-20 0-20 16zM70 136q20-30 44-8q-24-4-26 10zM112 122q24-20 36 10q-16-10-28 2z', '#9c2f5c'),
  line('M12 128q10-10 22-6M82 130q12-8 24-4', C.amber, 4),
);
/**
 * The socks are painted last, over the mouth of the bell, so the horn looks stopped up and cannot
 * sound. The finger holes rise 3.4 for every 16 across to follow the slanting pipe.
 */
export const suona = mix(
  170,
  100,
  line('M6 76L24 72', C.amber, 6) +
    path('M22 66L110 42l6 24L24 78z', C.walnut) +
    many(4, (i) => oval(44 + i * 16, 67 - i * 3.4, 3, 3, C.butter)) +
    path('M106 42q24-8 30-32l16 76q-16-20-40-20z', C.amber),
  [e('socks'), 146, 54, 50],
);
/** Of rubber. Half of somebody's sole is printed on its belly. */
export const chicken = mix(
  170,
  100,
  line('M126 60L152 46M126 74L152 82', C.orange, 6) +
    line('M152 46l6-12M152 46l13-3M152 46l10 8M152 82l12-5M152 82l12 7M152 82l1 12', C.orange, 5),
  path('M34 9q-2-10 6-7q4-5 8 2q7-1 6 7q6 3 1 9L36 22z', C.red),
  path('M28 34q0-20 20-20t20 22q2 14 16 12q50-10 50 18q0 26-40 26q-38 0-50-28q-4-8-10-10q-6-6-6-20z', C.yellow),
  path('M38 44q-8 6-6 14q6 6 10-2z', C.red),
  path('M36 30Q16 18 4 24q10 12 30 14z', C.orange) +
    path('M35 36q-12 0-20 16q14 4 24-8z', C.orange) +
    path('M35 33L14 33q2 8 10 8z', C.wine),
  oval(46, 26, 8, 8, C.white) + oval(43, 27, 4, 4, C.ink),
  path('M70 52q10-8 20-2q-6 10 4 16q-20 4-24-14z', '#f0a92a'),
  move(
    path('M-16 -12q16-7 28 0V13q-14 6-28-2q-6-11 0-23z', dark(0.55)) +
      line('M-10 -7v14M-2 -8v16M6 -7v15', '#ffe07a', 3),
    114,
    72,
    0.85,
    -8,
  ),
);
/**
 * The dark box with bare springs and a lid hanging askew is an empty battery compartment, which is
 * why the megaphone is silent.
 */
export const megaphone = mix(
  140,
  120,
  [e('loudspeaker'), 70, 58, 120],
  rect(14, 84, 48, 28, C.ink, 5) +
    line('M20 92l4 12l4-12l4 12', C.silver, 2) +
    move(rect(0, 0, 40, 8, C.steel, 3), 62, 106, 1, 10),
);

/**
 * The doors are two pale panels over a dark opening, leaving a gap from 132 to 168 through which
 * the fumes and the man spill. He comes last so that he lies in front of them.
 */
export const cover = photo(
  '#b4c0d2',
  rect(70, 70, 160, 180, C.ink) +
    rect(66, 70, 66, 180, '#e9edf5') +
    rect(168, 70, 66, 180, '#e9edf5') +
    rect(116, 28, 68, 34, C.ink, 6) +
    letters('13', 150, 45, 26, C.red),
  fumes(150, 130, 0.9),
  [felled, 150, 196, 140, 12],
);
