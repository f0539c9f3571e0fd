/*
 * Draws a fortune teller's tent, his eyes and hands, and a scroll that can be rolled, open or
 * burning. Most pictures are centred on 0, 0, which makes mirroring a matter of changing the sign
 * of x. Eyes and hands are not part of the tent, so they can be shown and changed over it.
 */
import {
  type Art,
  art,
  C,
  centred,
  clip,
  dark,
  dice,
  type EmojiName,
  emoji as e,
  glow,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  silhouette,
  stretch,
} from '#art/kit/index.ts';

const chance = dice(7);
const ROBE = '#54308a';

/**
 * The face is left dark and empty. The eyes are a picture of their own, which the cover lays over
 * the same middle.
 */
const teller = centred(
  640,
  640,
  path('M-310 320Q-290 60-130 20H130Q290 60 310 320z', ROBE),
  path('M0-310Q150-240 170-60Q180 50 0 110Q-180 50-170-60Q-150-240 0-310z', '#6a41a8'),
  path('M0-200Q100-150 112-50Q112 30 0 70Q-112 30-112-50Q-100-150 0-200z', '#150b24', {
    stroke: C.amber,
    'stroke-width': 8,
  }),
  line('M0 110V320M-150 150l-30 170M150 150l30 170', dark(0.35), 8),
  [e('crescent-moon'), 0, -244, 56],
  [e('gem-stone'), 0, 112, 52],
);
const ball = centred(
  260,
  300,
  path('M-70 90h140l26 56h-192z', C.amber),
  oval(0, -14, 120, 120, '#8fb6ff'),
  oval(8, -4, 96, 96, '#c4b0ff'),
  line('M-40 10q10-60 60-36t-4 52q-24 4-20-16', light(0.75), 9),
  oval(-52, -70, 26, 16, light(0.8), { transform: 'rotate(-40 -52 -70)' }),
);
const candle = mix(
  60,
  150,
  rect(14, 56, 32, 82, C.paper, 6),
  oval(30, 140, 30, 9, C.amber),
  path('M30 4Q52 38 30 52Q8 38 30 4z', C.yellow),
);
const tarot = (sign: EmojiName): Art =>
  mix(90, 136, rect(0, 0, 90, 136, C.butter, 10), rect(7, 7, 76, 122, C.navy, 6), [e(sign), 45, 68, 56]);
/**
 * Only the left curtain is described; the tent repeats it with x negated for the right side. That
 * works because the tent's middle is at x 0.
 */
const drape =
  path('M-500-875H-50Q-130-420-320-250Q-300 0-330 200H-500z', '#8c1f4b') +
  line('M-140-812Q-190-480-330-280M-250-812Q-270-520-345-320', dark(0.25), 12) +
  line('M-500-210l183-42', C.amber, 16);

/**
 * Painted from the back forward: curtains, teller, table, then the things on it. The fringe
 * follows the curved hem by a parabola: at i = 7 it starts at x 0, y 468, and at i = 0 at x -350,
 * y 468 - 49 * 0.9 = 423.9. The hem itself runs from 420 at the sides to 470 in the middle, so a
 * change to its curve needs new numbers here.
 */
export const tent = centred(
  750,
  1624,
  rect(-500, -875, 1000, 1750, '#241340'),
  many(4, (i) => oval(0, -250, 520 - i * 90, 520 - i * 90, 'rgba(150,110,255,0.08)')),
  many(26, (i) => oval(chance() * 560 - 280, -700 + chance() * 420, 3 + (i % 3), 3 + (i % 3), C.butter)),
  drape,
  `<g transform="scale(-1 1)">${drape}</g>`,
  many(12, (i) => path(`M${-563 + i * 94}-875h94v133a47 40 0 0 1-94 0z`, i % 2 ? '#b02a5c' : '#8c1f4b')),
  [teller, 0, -190],
  path('M-500 180L-375 150Q0 70 375 150L500 180V875H-500z', '#1f5a6b'),
  path('M-500 384L-375 420Q0 520 375 420L500 384V875H-500z', '#174654'),
  line('M-500 384L-375 420Q0 520 375 420L500 384', C.amber, 10),
  oval(0, 260, 270, 90, 'none', { stroke: '#4f93a0', 'stroke-width': 5, 'stroke-dasharray': '18 12' }),
  many(15, (i) => line(`M${-350 + i * 50} ${468 - (i - 7) ** 2 * 0.9}v36`, C.amber, 6)),
  many(7, (i) =>
    put(silhouette(e(i % 2 ? 'star' : 'crescent-moon'), '#2b7285'), -300 + i * 100, 690 + (i % 2) * 50, 70),
  ),
  [candle, -320, 170, 66],
  [candle, 320, 170, 66],
  [tarot('sun'), -250, 340, 84, -18],
  [tarot('broken-heart'), 250, 340, 84, 16],
  [ball, 0, 150, 250],
);
export const halo = art(400, 400, glow(200, 200, 200, '#d9c8ff', 0.5));
/**
 * One eye is described and drawn twice, with side as -1 and 1 multiplying the x values. The pupils
 * therefore land at -46 and 46.
 */
export const eyes = centred(
  160,
  50,
  ...[-1, 1].flatMap((side) => [
    path(`M${side * 16} 8Q${side * 40} -26 ${side * 76} -12Q${side * 62} 26 ${side * 16} 8z`, C.yellow),
    oval(side * 46, -1, 5, 13, C.wine),
  ]),
);
export const touchRing = centred(
  220,
  220,
  oval(0, 0, 100, 100, 'none', { stroke: C.rose, 'stroke-width': 12, 'stroke-dasharray': '22 16' }),
  oval(0, 0, 34, 34, 'rgba(249,47,96,0.7)'),
);

// ---- His hands, as the one on the right of the screen; the other is its mirror image
const cuffed = (shape: EmojiName): Art =>
  mix(
    220,
    330,
    [e(shape), 110, 110, 220],
    path('M56 186h108q34 60 26 104q-80 70-160 0q-8-44 26-104z', '#7a4fc0'),
    line('M88 214q-12 44-6 80M134 214q12 44 6 80', dark(0.18), 6),
    rect(50, 180, 120, 22, C.amber, 10),
  );
/**
 * The frame stays 520 by 620 whatever the shape or turn, so changing from one pose to another does
 * not shift the picture's origin. The hand is drawn 20 lower than the y given: hush asks for -130
 * and gets -110.
 */
const pose = (shape: EmojiName, x: number, y: number, turn: number): Art =>
  centred(520, 620, [cuffed(shape), x, y + 20, 200, turn]);
export const hands = {
  rest: pose('raised-back-of-hand-light', 20, 40, -14),
  stir: pose('raised-back-of-hand-light', 14, 30, -22),
  cover: pose('raised-back-of-hand-light', -40, 20, -62),
  invite: pose('raised-hand-light', 20, 70, 50),
  reach: pose('hand-with-fingers-splayed-light', 0, 20, 0),
  hush: pose('index-pointing-up-light', -150, -130, -6),
  grab: pose('raised-fist-light', 10, -90, -10),
};
/**
 * Has no pose frame around it, so its size is that of the bare hand and cuff, 220 by 330.
 */
export const wave = cuffed('hand-with-fingers-splayed-light');

// ---- The scroll
const roller = (y: number): string => rect(0, y + 8, 308, 18, C.walnut, 9) + rect(18, y, 272, 34, '#d9b36e', 14);
/**
 * Leaves 20 free at the top and bottom, where the rollers cover the paper's edges. At the rolled
 * height of 158 the red border is still 58 high.
 */
const paper = (h: number): string =>
  rect(26, 20, 256, h - 40, '#f6e3b4') +
  rect(42, 50, 224, h - 100, 'none', 6, { stroke: '#c8553d', 'stroke-width': 4 });
/**
 * A roller is 34 high, so the lower one starts at 158 - 34 = 124; in the open scroll it starts at
 * 500 - 34 = 466. A new height means a new start for it.
 */
export const rolled = stretch(art(308, 158, paper(158) + roller(0) + roller(124)), 60);
/**
 * Also the source of the burning picture, which clips this drawing at the edge of the fire; both
 * need the same 308 by 500 frame.
 */
export const scroll = art(308, 500, paper(500) + roller(0) + roller(466));
/** Burnt from below, to this height. */
export const burning = (edge: number): Art =>
  mix(
    308,
    500,
    clip(rect(0, 0, 308, edge, '#000'), scroll.svg),
    rect(26, edge - 26, 256, 30, C.ink, 12),
    ...[60, 154, 248].map((x): Part => [e('fire'), x, edge - 44, 124]),
  );

/**
 * Rebuilds the scene in small from the separate pictures. The table strip comes after the teller
 * to cover his lower part, and the ball and candles stand in front of it.
 */
export const cover = photo(
  '#241340',
  [teller, 150, 130, 240],
  [eyes, 150, 108, 60],
  rect(18, 206, 264, 40, '#1f5a6b'),
  [ball, 150, 196, 84],
  [candle, 50, 190, 30],
  [candle, 250, 190, 30],
);
