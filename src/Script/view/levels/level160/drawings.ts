/*
 * Draws the pond case: three anglers on a jetty, the things on the bank, and three tangled lines
 * under water. The small drawings go into the prefab as exhibits, while the rods and lines are
 * part of the background. The clues therefore hang on coordinates shared by both: a line must
 * start under its angler's rod and end where its catch is placed. Shapes are painted in the order
 * given, so later ones cover earlier ones.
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
  path,
  photo,
  rect,
  sign,
  stand,
  willow,
} from '#art/kit/index.ts';
import { scene } from '#script/view/kinds/CaseFile/drawings.ts';

/**
 * The anglers share this pose, so the arms do not tell them apart. `as const` keeps the arm names
 * as literals when they are spread into each look.
 */
const angler = { arms: ['down', 'give'] } as const;
export const veteran = doll('uncle', { ...angler, hat: 'straw', mood: 'gloomy' });
export const wisher = doll('aunt', { ...angler, on: ['sunglasses'], mood: 'happy' });
export const professor = doll('grandpa', { ...angler, wear: 'suit', on: ['glasses', 'goatee'], mood: 'proud' });
export const turtle = mix(150, 130, [e('turtle'), 75, 66, 146]);

/**
 * Starts at its top end (x, y), drops 64 and curls back to a tip at (x - 34, y + 42).
 */
const hook = (x: number, y: number): string => line(`M${x} ${y}v40q0 24-18 24t-16-22`, C.silver, 6);
/**
 * The yellow blob is the bait: hook(76, 2) has its tip at (42, 44), exactly where the oval is
 * centred. Its plain yellow is the clue to be compared with the foods, so it should get no filling
 * or other colour.
 */
export const crowned = mix(130, 130, hook(76, 2), oval(42, 44, 10, 12, C.yellow), [e('crown'), 70, 92, 84, 20]);
const dish = oval(60, 78, 58, 16, C.white) + oval(60, 76, 44, 10, C.mist);
export const worms = mix(
  120,
  96,
  line('M34 50q-20-20 0-30t-4-14M60 50q16-16 0-26t8-16M84 50q22-8 12-24t14-10', C.yellow, 10),
  rect(20, 44, 80, 50, C.steel, 8) + rect(20, 58, 80, 22, C.green),
);
export const corn = mix(120, 96, dish, [e('ear-of-corn'), 60, 46, 88, 24]);
/**
 * The orange oval and drip show a filling, which rules the bun out as the plain yellow bait.
 */
export const bun = mix(
  120,
  96,
  dish,
  path('M18 74q-4-54 42-58q46 4 42 58z', C.yellow) +
    line('M60 18l-16 18M60 18v20M60 18l16 18', C.oak, 3) +
    oval(84, 62, 17, 14, C.orange) +
    path('M76 66h14v16q-7 8-14 0z', C.orange),
);
export const melon = mix(120, 96, dish, [e('watermelon'), 60, 42, 84]);
export const bucket = mix(100, 100, oval(50, 90, 48, 9, '#83cbff'), [e('bucket'), 50, 48, 92]);
/**
 * The puddle and the two drops mark the case as leaking. The bucket has a puddle too but is small,
 * and the tent bag is as long but dry, so only this one is both long and wet.
 */
export const guitarCase = mix(
  250,
  110,
  oval(110, 98, 100, 11, '#83cbff'),
  oval(56, 52, 54, 42, C.ink) + oval(120, 52, 40, 33, C.ink) + rect(130, 36, 116, 32, C.ink, 14),
  line('M20 46q30-30 70-12q30-12 56 10H232', light(0.3), 4),
  [e('locked'), 96, 62, 34],
  path('M50 86q10 14 0 18q-10-4 0-18M136 80q10 14 0 18q-10-4 0-18', '#4db8ff'),
);
export const tentBag = mix(
  250,
  90,
  line('M90 30q34-44 70 0', C.ink, 6),
  rect(4, 26, 242, 60, C.orange, 28) + rect(56, 26, 12, 60, C.navy) + rect(182, 26, 12, 60, C.navy),
  [e('locked'), 124, 56, 34],
);

/** Each line leaves the tip of a rod, and has a rim of water so that one sees which lies on top. */
const fishingLine = (d: string): string => line(d, '#2b8fc0', 9) + line(d, C.white, 3.5);
/**
 * The tip lies 74 to the right of x, and the white line falls from there to y 650, just past the y
 * 644 where the tangled lines begin. rod(160) thus meets the line that starts at x 234.
 */
const rod = (x: number): string =>
  line(`M${x} 548Q${x + 30} 440 ${x + 74} 430`, C.walnut, 6) + line(`M${x + 74} 430V650`, C.white, 3.5);

/**
 * The three fishingLine paths carry the puzzle. From 464 (rod 390) one runs to the briefs' hook at
 * 660, from 234 (rod 160) another to the boot's hook at 470, and from 694 (rod 620) the last to
 * 290 880, just above the crown exhibit that the prefab puts at 280, 998. That rod stands beside
 * 教授 at 566. Moving a rod, a line's end or the crown alone breaks the trail. The two cats flank
 * the guitar case at 182 and are a clue as well.
 */
export const place = scene(
  rect(0, 0, 750, 200, '#bfe6fb') + oval(130, 150, 260, 90, '#a9d2b6') + oval(600, 160, 280, 100, '#8fc9a4'),
  [cloud(), 360, 40, 120],
  [e('sun'), 680, 44, 70],
  rect(0, 130, 750, 400, '#a5d67a') + oval(375, 400, 480, 80, '#b7e08e'),
  stand(willow(), 50, 200, 170),
  stand(sign('许愿池 禁止钓鱼', C.red), 300, 190, 190),
  // A picnic on the bank.
  path('M350 160H730L750 244H330z', C.pink) +
    line('M345 188H738M338 216H744M426 160l-10 84M502 160l-4 84M578 160l4 84M654 160l10 84', light(0.5), 7),
  [e('cat'), 322, 306, 66],
  [e('black-cat'), 42, 300, 66, 0, true],
  [e('red-heart'), 312, 262, 22],
  // The water, cut open.
  rect(0, 470, 750, 170, '#7fd0ee') +
    rect(0, 630, 750, 410, '#2b8fc0') +
    many(13, (i) => oval(i * 62, 632, 34, 9, '#7fd0ee')),
  path('M120 640h70L110 1000H0zM430 640h60l-40 360H330z', light(0.06)),
  many(4, (i) => rect(14 + i * 234, 600, 20, 40, C.walnut)) +
    rect(0, 560, 750, 44, C.oak) +
    rect(0, 600, 750, 12, C.walnut) +
    line(
      many(15, (i) => `M${i * 52} 562v36`),
      dark(0.14),
      3,
    ),
  path('M0 1000q120-40 250-10t260-6t240 0V1040H0z', '#d9c08c'),
  many(12, (i) => oval(30 + i * 61, 1016 + ((i * 7) % 16), 11, 5, C.amber)),
  line('M24 1004q-20-40 0-70t-4-70M50 1000q20-30 0-60M728 1000q-20-40 0-70t-4-80', C.jade, 10),
  fishingLine('M464 644C464 700 450 760 480 790S560 800 620 796S720 770 700 750S650 790 660 880'),
  fishingLine(
    'M234 644C234 720 250 790 226 840S150 860 160 790S240 738 330 748S480 726 550 738S610 850 560 858S470 850 470 900',
  ),
  fishingLine(
    'M694 644C694 710 600 680 520 688S380 706 300 692S80 680 84 750S200 800 280 792S410 790 396 830S290 830 290 880',
  ),
  rod(160) + rod(390) + rod(620),
  hook(470, 896) + hook(660, 876),
  [e('hiking-boot'), 452, 962, 84, 20],
  [e('briefs'), 642, 950, 80, -14],
  many(7, (i) => oval(40 + ((i * 211) % 680), 680 + ((i * 97) % 260), 5, 5, light(0.3))),
);

export const cover = photo(
  '#2b8fc0',
  line('M220 18v70', C.white, 3),
  hook(220, 80),
  [e('fish', { '#00a6ed': C.orange, '#26c9fc': C.orange }), 116, 160, 150, 0, true],
  [e('crown'), 146, 96, 60, 14],
  line('M40 244q-16-30 0-56M266 244q16-30 0-50', C.jade, 9),
);
