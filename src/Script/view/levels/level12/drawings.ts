/*
 * Draws the school yard and the people and things that prefab.ts places on it. The pieces are
 * built once as the module loads, small ones first, because later constants use them by value:
 * homework has to exist before the scenes that hide it. Within a mix, later parts cover earlier
 * ones, so their order decides what is hidden and what peeks out. Nine of the ten finds reuse the
 * one homework book; the tenth is the platform.
 */
import {
  type Art,
  art,
  bin,
  bush,
  C,
  type Doll,
  dark,
  doll,
  emoji as e,
  type Look,
  letters,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
  stand,
} from '#art/kit/index.ts';

/**
 * GRASS also backs the cover, BOOK colours both the homework and the platform's front, and EARTH
 * fills the flower beds and the grave, so a change here reaches beyond the yard.
 */
const [GRASS, PAVING, BOOK, EARTH] = ['#9fd878', '#efe6cf', '#ffb23c', '#8f6242'];
/**
 * The posts start at x 500 and 930 and are drawn first, so the board, which runs down to y 160,
 * covers their tops at y 110. The lettering sits at 750, the middle of a board from 480 to 1020.
 */
const gate =
  many(2, (i) => path(`M${500 + i * 430} 110h70l-8 190h-54Z`, '#c9705c')) +
  rect(480, 70, 540, 90, C.jade, 14) +
  letters('欢迎同学们返校', 750, 114, 58, C.white);
/** Seen from above, but for what stands up in it. */
export const yard = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, GRASS) +
    many(7, (i) => path(`M${i * 260 - 200} 280h130l${i * 40 - 140} 1520h-170Z`, light(0.13))),
  rect(0, 0, 1500, 230, '#aab4c0') + many(7, (i) => rect(590 + i * 48, 0, 28, 200, light(0.7))),
  path('M570 210H930L1010 1500H490Z', PAVING) +
    path('M0 850H1500V1010H0Z', PAVING) +
    line(
      many(12, (i) => `M${566 - i * 6} ${300 + i * 100}h${368 + i * 12}`) +
        'M750 220V1500' +
        many(13, (i) => `M${i * 120} 854v152`),
      dark(0.06),
      5,
    ),
  many(
    2,
    (i) =>
      rect(i * 990, 190, 510, 96, '#dd8c74') +
      rect(i * 990, 172, 510, 28, '#f5e9d8') +
      line(`M${i * 990} 244h510${many(8, (k) => `M${i * 990 + 30 + k * 62} ${204 + (k % 2) * 42}v38`)}`, light(0.3), 4),
  ),
  gate,
  path('M0 1500Q750 1380 1500 1500V1800H0Z', '#e58b6c') +
    line(
      many(3, (i) => `M0 ${1520 + i * 105}Q750 ${1400 + i * 105} 1500 ${1520 + i * 105}`),
      light(0.75),
      7,
    ),
  oval(260, 1270, 240, 140, '#d9d3c4') +
    oval(260, 1270, 216, 118, '#7fd0ee') +
    many(3, (i) => oval(110 + i * 44, 1290 + (i % 2) * 40, 28, 15, C.jade)),
  rect(982, 400, 80, 24, '#cfc8bb', 8) +
    line('M1022 24V404', C.silver, 14) +
    path('M1029 28Q1090 8 1130 34T1222 34V134Q1170 156 1130 134T1029 130Z', C.jade) +
    letters('一小', 1124, 84, 78, C.white),
  many(7, (i) => oval(1150 - i * 34 + (i % 2) * 14, 1350 - i * 20 + (i % 2) * 24, 15, 9, EARTH)),
);

/** A book that nobody needs to hide. */
export const textbook = (subject: string, color: string): Art =>
  art(
    130,
    160,
    rect(8, 6, 120, 152, C.white, 6) +
      rect(0, 0, 120, 150, color, 6) +
      rect(0, 0, 14, 150, dark(0.14), 4) +
      letters([...subject].join('\n'), 67, 76, 72, C.wine, { gap: 0 }),
  );
/**
 * What the player looks for. The title 暑假 sets it apart from the other textbooks, which carry the
 * names of school subjects in similar warm colours.
 */
const homework = textbook('暑假', BOOK);
/**
 * The look is spread last, so a look with its own wear would replace the tracksuit.
 */
const pupil = (kind: 'boy' | 'girl', look: Partial<Look> = {}): Doll => doll(kind, { wear: 'tracksuit', ...look });
/**
 * Reading, packing and painting have a textbook with them, and muddy keeps both hands behind his
 * back; prefab.ts uses these four as decoys and the rest as usual passers-by. In painting the
 * easel comes first, then the book on it, then the girl in front.
 */
export const pupils = {
  waving: pupil('girl', { arms: ['wave', 'down'], mood: 'happy' }),
  reading: mix(
    300,
    392,
    [pupil('boy', { arms: ['hold', 'hold'], on: ['glasses'] }), 150, 196],
    [textbook('语文', C.yellow), 150, 304, 140],
  ),
  late: pupil('boy', { hair: 'spiky', arms: ['fist', 'show'], holds: { right: 'drumstick' } }),
  sweeping: pupil('girl', { hair: 'bob', arms: ['hip', 'give'], holds: { right: 'broom' } }),
  kicking: mix(
    360,
    392,
    [pupil('boy', { arms: ['fist', 'wave'], mood: 'happy' }), 150, 196],
    [e('soccer-ball'), 250, 338, 104],
  ),
  packing: mix(
    440,
    392,
    [pupil('girl', { arms: ['hip', 'give'] }), 150, 196],
    [textbook('数学', C.amber), 310, 184, 150, 14],
    [e('backpack'), 300, 316, 160],
  ),
  painting: mix(
    440,
    392,
    line('M270 386L326 110L390 386M266 290H394', C.oak, 14),
    [textbook('美术', C.yellow), 330, 200, 150],
    [pupil('girl', { hair: 'bob', arms: ['hold', 'give'] }), 130, 196],
    [e('artist-palette'), 100, 300, 110],
  ),
  muddy: pupil('boy', { arms: ['behind', 'behind'], mood: 'kiss', on: ['soot'] }),
};
/**
 * Flowers stand at x 40, 100, 160, 220 and 280, tulips at even i and sunflowers at odd. The Part
 * return type keeps each array a tuple instead of a loose list of mixed values.
 */
export const flowerBed = mix(
  320,
  100,
  rect(0, 62, 320, 36, '#d9d3c4', 18) + rect(10, 64, 300, 22, EARTH, 11),
  ...[0, 1, 2, 3, 4].map((i): Part => [e(i % 2 ? 'sunflower' : 'tulip'), 40 + i * 60, 42, 76]),
);
export const teacher = doll('woman', { wear: 'blazer', arms: ['shrug', 'shrug'], mood: 'suspicious', on: ['glasses'] });
export const guard = doll('uncle', { wear: 'guard', hat: 'police', arms: ['hip', 'wave'] });
/**
 * Stands on the platform in the level and appears on the cover too, so a new pose changes both.
 */
export const head = doll('uncle', {
  wear: 'suit',
  on: ['square'],
  mood: 'shout',
  arms: ['hip', 'show'],
  holds: { right: 'megaphone' },
});
export const emptyBox = mix(
  220,
  170,
  path('M20 50L44 0H176L200 50Z', C.walnut) +
    rect(14, 50, 192, 116, C.oak, 6) +
    letters('交这里', 110, 108, 60, C.white),
);
/**
 * This find has no homework part: the platform itself is the book, with the book's colour and the
 * full title on its front. The top narrows from 240 at the front to 192 at the back to look flat.
 */
export const platform = mix(
  240,
  120,
  path('M24 0H216L240 50H0Z', '#ffc665') +
    rect(0, 50, 240, 66, BOOK, 8) +
    rect(6, 50, 12, 66, C.orange) +
    rect(222, 50, 12, 66, C.orange) +
    letters('暑假作业', 120, 83, 50, C.wine),
);

/**
 * The plate comes before the homework, which lies on it, and the red squiggle comes after, so that
 * it runs over the book like sauce.
 */
export const begging = mix(
  420,
  330,
  stand(pupil('boy', { posture: 'kneel', arms: ['pray', 'pray'], mood: 'cry' }), 90, 320, 270),
  [e('dog'), 340, 226, 170, 0, true],
  oval(215, 286, 84, 34, C.white),
  [homework, 215, 256, 100, -10],
  line('M180 290q14 -20 24 0t24 0t24 -4', C.red, 9),
  [e('bone'), 250, 196, 56],
);
/**
 * Pens start at x 180 to 276 and lean 12 to the left over 96 down. The white bar at y 204 crosses
 * them near the middle and ties the five into one. Since i % 2 is 0 or 1, the pens alternate red
 * and blue and the ink fallback is not reached.
 */
export const fivePens = mix(
  300,
  360,
  stand(pupil('girl', { posture: 'kneel', arms: ['head', 'give'], mood: 'terrified' }), 110, 320, 270),
  [homework, 210, 296, 110, 8],
  many(5, (i) => line(`M${180 + i * 24} 160l-12 96`, [C.red, C.blue][i % 2] ?? C.ink, 11)) +
    line('M166 204H284', C.white, 16),
);
/**
 * The mound is painted after the homework, so the lower part of the book is buried.
 */
export const grave = mix(
  280,
  230,
  line('M226 20L206 150M204 16l44 8', C.oak, 13) + path('M180 126l56 8l-10 60l-50 -8Z', C.steel),
  [homework, 110, 110, 104, -14],
  path('M0 216Q30 140 130 146Q250 140 278 216Q140 240 0 216', EARTH),
  [e('blossom'), 190, 190, 52],
);
const paperBoat = mix(130, 80, path('M36 44L65 0L94 44Z', C.white) + path('M0 36H130L104 78H26Z', C.paper));
/**
 * The hull follows the homework and hides its foot, which seats the book in the boat instead of in
 * front of it.
 */
export const setFree = mix(
  260,
  200,
  oval(150, 136, 100, 28, light(0.4)),
  [homework, 150, 70, 96, 8],
  path('M50 120H254L220 166H84Z', C.paper),
  [paperBoat, 50, 170, 90, -6],
);
/**
 * The three strings meet at (110, 240). The balloons cover their upper ends, and the homework
 * covers the knot: at width 104 the 130 by 160 book is 128 high, so around y 290 its top is near
 * 226.
 */
export const flyingOff = mix(
  220,
  360,
  line('M110 240L50 110M110 240V100M110 240L170 110', C.white, 4) +
    oval(48, 84, 44, 54, C.rose) +
    oval(172, 84, 44, 54, C.blue) +
    oval(110, 58, 46, 56, C.yellow),
  [homework, 110, 290, 104, 10],
);
/**
 * The bowl comes last, so that book and chick sit in the nest and not on it.
 */
export const nest = mix(
  190,
  180,
  [homework, 116, 92, 94, 18],
  [e('front-facing-baby-chick'), 52, 92, 84],
  path('M6 116H184Q170 178 95 178T6 116', C.wood) + line('M14 126l150 20M30 156l146 -30M60 168l90 -10', C.walnut, 6),
);
/**
 * The darker oval is larger and lies 6 lower than the light one, which gives the lid a thick rim.
 */
export const drain = art(
  180,
  120,
  oval(90, 64, 86, 52, '#6f7683') +
    oval(90, 58, 80, 48, '#98a0ad') +
    line('M40 40H140M26 58H154M40 76H140', '#6f7683', 7),
);
/**
 * The order makes the sandwich: dark hole, homework, then the lid. With the lid earlier, the book
 * would lie on top of it.
 */
export const stuffedDrain = mix(
  240,
  170,
  oval(100, 112, 86, 52, C.night),
  [homework, 170, 82, 104, 36],
  [drain, 88, 112, 176, -10],
);
/**
 * The old man's standing point at y 380 is below the 360 high frame; the bush painted over him
 * hides that and leaves his upper part to be seen. The homework comes last, in front of the
 * leaves.
 */
export const ghostwriter = mix(
  300,
  360,
  stand(
    doll('grandpa', { on: ['glasses', 'wrinkles'], mood: 'dizzy', arms: ['hold', 'show'], holds: { right: 'pencil' } }),
    150,
    380,
    270,
  ),
  [bush(C.green), 150, 300, 290],
  [homework, 110, 256, 104, -10],
);
/**
 * Blue and jade bins stand empty in the yard as usual pictures; the red one is used in the find
 * below.
 */
export const sortedBin = (color: string, kind: string): Art =>
  mix(150, 190, [bin(color), 75, 95], letters(kind, 75, 116, 52, C.white));
/**
 * The bin is 190 high around y 175, so its top is at 80. The homework reaches from about 10 to
 * 123, and the part below 80 disappears behind the bin.
 */
export const binned = mix(180, 270, [homework, 96, 66, 92, 14], [sortedBin(C.red, '有害'), 90, 175]);

/**
 * Shows the head and a nervous pupil with his hands behind him, but none of the finds.
 */
export const cover = photo(
  GRASS,
  rect(18, 30, 264, 50, C.jade) + letters('开学啦', 150, 55, 36, C.white),
  [head, 96, 160, 120],
  [pupil('boy', { mood: 'nervous', arms: ['behind', 'behind'] }), 206, 172, 120],
);
