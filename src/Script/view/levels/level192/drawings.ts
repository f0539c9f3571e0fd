/*
 * Draws the inside of a night bus, its passengers and the things that are wrong with it. The aisle
 * is the backdrop and has a large mirror at the top with empty glass. The driver, the student and
 * the gentleman each have a second drawing for that glass, made from the same doll but changed, so
 * that person and reflection disagree. Other pieces, from the seat to the burial shoes, are
 * separate drawings with frames of their own. Layers are painted in order, the later over the
 * earlier.
 */
import {
  art,
  bust,
  C,
  centred,
  cropped,
  dark,
  doll,
  emoji as e,
  faded,
  glow,
  handprint,
  letters,
  light,
  line,
  many,
  mix,
  move,
  oval,
  paper,
  path,
  photo,
  rect,
  tag,
} from '#art/kit/index.ts';
import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

/**
 * The order of names and colours must agree, as they are matched by position.
 */
const [WALL, BLACK, SEAT, POLE, GLASS] = ['#b9b25c', '#15151f', '#4d7a68', '#e8cf3c', '#7f9482'];
/**
 * The left wall only. The aisle uses it twice, the second time mirrored about x 0, so lettering
 * put here would read backwards on the right; the advertisement has plain strokes for its text.
 */
const side =
  path('M-750 -760L-300 -300V200L-750 900Z', WALL) +
  path('M-750 -520L-520 -350V40L-750 130ZM-490 -328L-330 -214V-30L-490 30Z', BLACK) +
  path('M-750 300L-300 110V200L-750 900Z', '#8f8a45') +
  // Advertisements above the windows, street lamps behind them
  path('M-720 -690L-590 -560V-440L-720 -530Z', '#d9895a') +
  line('M-696 -620l80 72M-696 -576l56 46', C.paper, 10) +
  path('M-470 -440L-390 -362V-290L-470 -346Z', '#6f9c8a') +
  line('M-400 10V-170h26', '#3a3a45', 7) +
  oval(-372, -164, 12, 8, C.butter);
/**
 * The origin is the middle of the frame, which is what lets the wall be mirrored by a scale of -1.
 * The floor lines spread with the square of i to give depth: the first is at y 230 from -300 to
 * 300, the seventh at y 818 from -684 to 684. The mirror comes late, over walls and poles, and its
 * glass spans x -382 to 382 and y -682 to -388; reflections have to fit inside that.
 */
export const aisle = centred(
  1500,
  1800,
  rect(-750, -900, 1500, 1800, '#d8d184') +
    path('M-300 200H300L750 900H-750Z', '#6b6845') +
    line('M-90 200L-260 900M90 200L260 900', '#8f8a4e', 10),
  rect(-300, -300, 600, 500, '#9b964e') +
    rect(-280, -200, 560, 250, BLACK, 20) +
    path('M-16 -90H16L150 50H-150Z', '#3a3a35') +
    line('M0 -80V44', C.butter, 6, { 'stroke-dasharray': '14 22' }),
  `${side}<g transform="scale(-1 1)">${side}</g>`,
  rect(-280, 50, 560, 56, '#4a4830', 10) + many(4, (i) => oval(-20 + i * 30, 78, 9, 9, i ? C.leaf : C.orange)),
  line(
    many(7, (i) => `M${-300 - i * i * 9 - i * 10} ${230 + i * i * 13 + i * 20}H${300 + i * i * 9 + i * 10}`),
    dark(0.1),
    5,
  ),
  line('M-640 -900L-270 -310V200M640 -900L270 -310V200', POLE, 14),
  glow(0, -820, 380, '#fbffb8', 0.7),
  line('M-200 -700V-760M200 -700V-760', C.ink, 16) +
    rect(-400, -700, 800, 330, C.ink, 50) +
    rect(-382, -682, 764, 294, GLASS, 36) +
    line('M-350 -600l60 -60M-346 -560l100 -100', light(0.3), 10),
  letters('车内后视镜', 0, -728, 42, C.walnut),
);
export const seat = art(
  240,
  320,
  line('M50 250V316M190 250V316', C.steel, 14) +
    line('M60 40V8H180V40', POLE, 12) +
    rect(16, 26, 208, 200, '#3c6152', 36) +
    rect(50, 40, 140, 56, '#d9dcc0', 12) +
    rect(0, 204, 240, 62, SEAT, 24) +
    rect(0, 244, 240, 22, '#2c4a3f', 11),
);
/**
 * The bag is painted after the greens and the bread, so they stick out of it.
 */
export const shopping = mix(
  200,
  200,
  [e('leafy-green'), 70, 70, 120, -30],
  [e('baguette-bread'), 130, 70, 130, -20],
  path('M16 96H184L166 198H34Z', C.oak) + line('M24 130H176M30 164H170', dark(0.2), 6),
);
/**
 * Announces 奈何桥 as the last stop, the bridge that the dead cross in Chinese legend.
 */
export const terminus = mix(
  480,
  110,
  rect(0, 0, 480, 110, BLACK, 14),
  letters('终点站：奈何桥', 240, 55, 58, '#ff5a3c'),
);

/** As much of it as can be read in a slot. */
export const bridgeSign = mix(220, 110, rect(0, 0, 220, 110, BLACK, 14), letters('奈何桥', 110, 55, 64, '#ff5a3c'));

/**
 * Base of both the driver and his reflection, so they share a uniform.
 */
const captain = doll('uncle', { wear: 'police', hat: ['cap', '#5b8def'], colors: [C.navy] });
/**
 * Seen from behind. The doll's own hat is taken off and the back of a cap is drawn by hand
 * instead, then the seat is laid over his lower body.
 */
export const driver = mix(
  240,
  340,
  [cropped(mix(240, 320, [captain.as({ facing: 'back', hair: 'short', hat: null }), 120, 190])), 120, 160],
  path('M38 108Q34 24 120 24T202 108Q120 88 38 108z', '#5b8def') +
    path('M36 104Q120 84 204 104V120Q120 100 36 120z', C.navy),
  rect(44, 236, 152, 104, SEAT, 24),
);
/**
 * The face that the driver's back hides: the same captain with a skull for a head and the cap set
 * on it again.
 */
export const driverInGlass = cropped(
  mix(220, 270, [headed(captain, e('skull'), 180, [e('billed-cap'), 150, 108, 130]), 110, 184]),
);
export const student = doll('woman', {
  wear: 'hoodie',
  hair: 'ponytail',
  posture: 'sit',
  mood: 'bored',
  arms: ['lap', 'show'],
  holds: { right: 'phone' },
});
/**
 * The ghost is painted before the student and to her right, so it peers out from behind her. Her
 * holds are passed empty here, while the seated student has a phone.
 */
export const studentInGlass = cropped(
  mix(250, 270, [doll('ghost'), 170, 150, 230, 12], [student.as({ holds: {} }), 96, 232, 260]),
);
export const gentleman = doll('man', {
  wear: 'coat',
  hat: 'top',
  on: ['glasses'],
  posture: 'sit',
  arms: ['lap', 'lap'],
});
/**
 * The head is replaced by an empty drawing of 10 by 10, which leaves clothes without a face. The
 * doll's part named over is then laid on top separately.
 */
export const gentlemanInGlass = cropped(
  mix(220, 270, [headed(gentleman, art(10, 10, ''), 10), 110, 180], [gentleman.part('over'), 110, 200]),
);
export const sleeper = doll('uncle', {
  wear: 'worker',
  hat: 'helmet',
  posture: 'sit',
  mood: 'asleep',
  arms: ['lap', 'lap'],
});
/**
 * The stiff, hopping corpse of Chinese folklore.
 */
export const stiff = doll('jiangshi');
export const clerk = doll('man', {
  wear: 'suit',
  mood: 'scared',
  arms: ['down', 'fist'],
  holds: { left: 'briefcase' },
});
export const strap = art(180, 230, line('M90 4V90', C.ink, 14) + line('M90 86L50 156H130Z', C.paper, 13));
/**
 * The strap fills the upper 230 of this taller frame, so its bar stays at y 156. The fingers are
 * painted last and run from 136 to 176, which closes them around the bar. Below the hand is only a
 * ragged edge and no arm; if the strap moves, the hand must move with it.
 */
export const heldStrap = mix(
  180,
  260,
  [strap, 90, 115],
  path('M66 176H114L120 236l-14 -12l-14 32l-14 -28l-18 14Z', '#a9d2d0') +
    rect(58, 150, 64, 48, '#a9d2d0', 18) +
    many(4, (i) => rect(56 + i * 17, 136, 15, 40, '#c3e3e0', 8)),
);
/**
 * Only the ghost is faded, so the two handprints stand out more clearly. They sit 68 to either
 * side of the middle at x 100.
 */
export const windowFace = mix(
  200,
  260,
  [faded(bust(doll('ghost', { mood: 'evil', hair: 'messy' })), 0.8), 100, 120, 200],
  [handprint('#c3e3e0'), 32, 214, 60],
  [handprint('#c3e3e0'), 168, 214, 60],
);
/**
 * Four prints 106 apart that alternate between y 27 and 73, as left and right feet do. The toes
 * are on the right of each sole, bowed by their distance from the second one, so the track leads
 * to the right. The last print ends at x 413, just inside the frame.
 */
export const ceilingSteps = art(
  420,
  100,
  many(4, (i) =>
    move(
      oval(0, 0, 32, 16, '#5e5a30') + many(4, (j) => oval(42 - Math.abs(j - 1) * 3, -15 + j * 11, 7, 5, '#5e5a30')),
      46 + i * 106,
      27 + (i % 2) * 46,
    ),
  ),
);
/**
 * The note is painted before the box, which hides its lower edge, so it looks half pushed in. It
 * is marked 冥币, money for the dead, and the coins on the front have the square holes of old cash.
 */
export const fareBox = mix(
  190,
  300,
  rect(76, 200, 38, 100, C.ink),
  [paper('冥币', 130, 110, { color: C.wine, size: 52 }), 95, 56, 130, -10],
  rect(20, 96, 150, 130, '#aeb7b0', 10) +
    oval(60, 134, 24, 24, '#f5ecc4') +
    rect(53, 127, 14, 14, C.ink) +
    oval(124, 138, 24, 24, '#f5ecc4') +
    rect(117, 131, 14, 14, C.ink),
  letters('投币', 95, 194, 44),
);
export const curtain = art(
  300,
  250,
  rect(0, 0, 300, 250, '#5b6fa8', 8) +
    line(
      many(5, (i) => `M${50 + i * 50} 10V244`),
      dark(0.2),
      10,
    ) +
    line('M130 120H60l26 -24m-26 24l26 24', light(0.7), 10),
);
/**
 * The dark opening, 300 by 256 from 20, 60, is the room there is for things on display; the strip
 * above it is kept for the sign.
 */
export const locker = mix(
  340,
  330,
  rect(0, 0, 340, 330, '#8a8548', 12) + rect(20, 60, 300, 256, '#2b2a24', 8),
  letters('失物招领', 170, 32, 44, C.paper),
);
/**
 * White sole, blue cloth and black opening are nested shapes, each covering the middle of the one
 * before. The character 寿 is the one found on burial clothes.
 */
const shoe = mix(
  120,
  190,
  path('M60 2Q118 50 112 130Q108 188 60 188T8 130Q2 50 60 2Z', C.white) +
    path('M60 10Q110 54 104 130Q100 178 60 178T16 130Q10 54 60 10Z', '#3a3f8f') +
    oval(60, 144, 28, 26, BLACK),
  letters('寿', 60, 76, 58, C.yellow),
);
/**
 * One shoe used twice, tilted 6 degrees either way, so the lettering is not mirrored on the
 * second.
 */
export const burialShoes = mix(250, 200, [shoe, 64, 100, 116, -6], [shoe, 186, 100, 116, 6]);
export const notice = tag('请勿回头', C.wine);

/**
 * A small side view of the bus: windows 42 wide at steps of 50 end at x 246, inside the body that
 * ends at 260.
 */
export const cover = photo(
  '#15151f',
  oval(240, 60, 26, 26, C.butter) + rect(18, 206, 264, 40, '#3a3a35'),
  rect(40, 100, 220, 100, POLE, 18) +
    many(4, (i) => rect(54 + i * 50, 116, 42, 40, '#fbffb8', 6)) +
    oval(90, 202, 18, 18, C.steel) +
    oval(210, 202, 18, 18, C.steel),
  letters('末班车', 150, 176, 26),
);
