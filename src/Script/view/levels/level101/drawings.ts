/*
 * Draws the dog, his bone, the dug-up garden and the cover photo. Small pieces are drawn once on
 * canvases of their own and then placed by mix or photo as piece, x, y, width and sometimes a
 * turn. Pieces are painted in the order listed, so moving an entry changes what hides what.
 */
import {
  art,
  C,
  dark,
  doll,
  emoji as e,
  fence,
  land,
  line,
  mix,
  oval,
  PHONE,
  path,
  photo,
  rect,
  stand,
  word,
} from '#art/kit/index.ts';

// ---- The dog, the bone with his name, and what he has done to the garden
const FUR = '#e8a04c';
const knobs = (color: string, y: number) =>
  rect(60, 40 + y, 630, 330, color, 40) +
  [80, 670].map((x) => oval(x, 100 + y, 78, 98, color) + oval(x, 310 + y, 78, 98, color)).join('');
/**
 * The same outline twice: the darker one lies 18 lower and comes first, so it shows as a thick
 * lower edge. The knobs then reach down to 310 + 18 + 98 = 426, just inside the height of 430.
 */
const bone = art(750, 430, knobs('#cfae78', 18) + knobs('#f5dfb0', 0));
/**
 * Back to front: the tail, the body and the ears come before the head, which covers their ends.
 * The hind paws end at 776 + 24 = 800, the full height, so the dog's lower edge is the ground he
 * sits on.
 */
const dog = art(
  440,
  800,
  line('M350 700q90-20 60-100', FUR, 44) +
    oval(220, 600, 150, 190, FUR) +
    oval(220, 640, 84, 140, C.paper) +
    oval(130, 776, 62, 24, C.paper) +
    oval(310, 776, 62, 24, C.paper) +
    path('M60 130L70 6L180 70zM380 130L370 6L260 70z', FUR) +
    path('M86 96L90 40L140 72zM354 96L350 40L300 72z', C.blush) +
    oval(220, 180, 180, 130, FUR) +
    oval(220, 240, 130, 74, C.paper) +
    oval(150, 116, 20, 12, C.paper) +
    oval(290, 116, 20, 12, C.paper) +
    oval(146, 160, 24, 22, C.white) +
    oval(294, 160, 24, 22, C.white) +
    oval(136, 162, 13, 14, C.ink) +
    oval(284, 162, 13, 14, C.ink) +
    oval(220, 200, 28, 19, C.ink) +
    line('M220 214v16q-26 22-50 0M220 230q26 22 50 0', C.ink, 7) +
    oval(318, 210, 20, 10, '#8a5a3c'),
);
/** It holds the bone from above. */
const paw = art(
  100,
  76,
  oval(50, 36, 48, 36, FUR) + oval(50, 50, 42, 25, C.paper) + line('M36 52v20M64 52v20', FUR, 5),
);
const pit = art(
  200,
  90,
  oval(150, 40, 50, 30, '#9c6b48') + oval(90, 60, 86, 28, '#8a5a3c') + oval(90, 62, 64, 18, '#4a2f22'),
);
/**
 * Dog, bone and paws must keep this order, or he would not hold the bone from above. The bone is
 * about 427 high here, so the top of its bar lies near 674 - 213 + 40 = 501, and the paws at y 500
 * rest on that edge.
 */
export const place = mix(
  750,
  1624,
  [land({ ...PHONE, edge: 860, far: 'forest', clouds: 4 }), 375, 812],
  stand(fence(), 130, 890, 420),
  stand(fence(), 620, 890, 420),
  oval(375, 1030, 190, 24, dark(0.15)),
  [dog, 375, 672, 400],
  [bone, 375, 674, 744],
  [paw, 196, 500, 100, -10],
  [paw, 554, 500, 100, 10],
  [pit, 650, 1000, 170],
  [pit, 290, 1120, 190],
  [pit, 560, 1120, 150],
  [e('running-shoe'), 634, 984, 84, 40],
  [e('wilted-flower'), 690, 1110, 84],
);
export const owner = doll('grandpa', { hat: 'straw', wear: 'vest' });

/**
 * The bone is drawn blank, because the level lays its two characters over it; the cover has no
 * such characters and must write the name itself.
 */
export const cover = photo(
  '#bfe9a0',
  [dog, 150, 176, 160],
  [bone, 150, 182, 200],
  [word('旺财', { font: 'brush', size: 70, color: C.walnut }), 150, 178],
);
