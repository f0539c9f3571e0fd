/*
 * Draws the two people, the office and the things hidden in it. Small helpers return strings of
 * markup, which art joins on a canvas of the given size, while mix stacks layers that are either
 * such strings or a drawing with its centre and, if wanted, a width and a turn. Later layers cover
 * earlier ones, so the order of arguments decides what hides what. Some drawings are built from
 * others here, so a change to the hare or the boss shows in several places.
 */
import {
  art,
  banknotes,
  C,
  dark,
  doll,
  emoji as e,
  faded,
  light,
  line,
  many,
  mix,
  oval,
  paper,
  path,
  photo,
  priceTag,
  print,
  rect,
  silhouette,
  word,
} from '#art/kit/index.ts';

/**
 * Shared by the office panelling, the sign on its wall, the desk and the stand of the yacht, so
 * that the woodwork matches.
 */
const MAHOGANY = '#6e3524';
const BRONZE = '#8f7a3e';

// ---- Who has worked, and who has not paid
export const clerk = doll('woman', {
  hair: 'long',
  wear: 'shirt',
  on: ['glasses'],
  mood: 'angry',
  arms: ['hip', 'give'],
  holds: { right: [paper('讨薪', 130, 110, { size: 56, color: C.red }), 110, 0, 0.3, 0.8] },
});
/**
 * The gold tooth below is painted at fixed coordinates on a canvas of this doll's size. A
 * different build or mood can move the mouth away from it.
 */
export const boss = doll('uncle', {
  build: 'round',
  hair: 'combover',
  wear: 'suit',
  colors: [C.white, C.red],
  on: ['curled'],
  mood: 'greedy',
  arms: ['shrug', 'shrug'],
});
/** One of his teeth is gold. */
export const tooth = {
  金牙: { on: 'head', shows: { 金: mix(boss.w, boss.h, rect(144, 201, 12, 13, C.yellow)) }, first: '金' },
} as const;

// ---- His office, seen from the door: a red carpet runs up to him
export const office = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#33566e'),
  path('M0 0H1500L1370 90H130z', '#e9e0cf'),
  rect(130, 90, 1240, 880, '#4a7590'),
  line(
    many(7, (i) => `M${285 + i * 155} 90V970`),
    dark(0.12),
    6,
  ),
  rect(130, 760, 1240, 210, MAHOGANY),
  path('M0 840L130 760V970L0 1130zM1500 840L1370 760V970L1500 1130z', '#552718'),
  path('M130 970H1370L1500 1130V1800H0V1130z', '#d9b98a'),
  line(
    many(11, (i) => `M${130 + i * 124} 970L${-550 + i * 260} 1800`),
    dark(0.1),
    5,
  ),
  path('M590 970H930L1130 1800H390z', '#c2333f', { stroke: C.amber, 'stroke-width': 14 }),
  rect(520, 140, 470, 130, MAHOGANY, 10, { stroke: C.amber, 'stroke-width': 10 }),
  [word('诚信为本', { size: 96, font: 'brush', color: C.yellow }), 755, 206],
  rect(150, 620, 330, 18, C.amber, 6),
);
/**
 * The studs form a grid of three by three: the remainder of i picks the column, the quotient the
 * row. Stud 5 lands at 300, 180. The last row ends at 289, just above the seat, which starts at
 * 300 and would cover it.
 */
export const throne = art(
  420,
  520,
  rect(30, 0, 360, 440, '#3a2030', 90) +
    many(9, (i) => oval(120 + (i % 3) * 90, 80 + Math.floor(i / 3) * 100, 9, 9, C.amber)) +
    rect(0, 300, 420, 150, '#2a1622', 50) +
    line('M210 450V500M110 510H310', C.steel, 20),
);
/**
 * The top comes last and overlaps the body by 20 units, which hides the seam.
 */
export const desk = art(
  720,
  250,
  rect(24, 30, 672, 220, MAHOGANY, 8) +
    rect(60, 76, 270, 140, dark(0.2), 8) +
    rect(390, 76, 270, 140, dark(0.2), 8) +
    path('M30 0H690L720 50H0z', '#9c5236'),
);
/**
 * Returns bare markup, not a drawing, so that one outline serves the bronze head and its shadow on
 * the door. Its coordinates assume a canvas of 200 by 250.
 */
const hare = (color: string) =>
  oval(66, 66, 22, 64, color) + oval(134, 66, 22, 64, color) + oval(100, 170, 72, 66, color);
/**
 * The head in one colour goes first; inner ears, eyes and mouth are laid over it.
 */
export const hareHead = mix(
  200,
  250,
  hare(BRONZE),
  oval(66, 66, 9, 44, '#5f9c86'),
  oval(134, 66, 9, 44, '#5f9c86'),
  oval(70, 160, 10, 13, C.ink),
  oval(130, 160, 10, 13, C.ink),
  oval(146, 198, 14, 10, '#5f9c86'),
  line('M88 186L100 198L112 186M100 198V214M80 216Q100 226 120 216', C.ink, 6),
  oval(62, 132, 14, 7, light(0.4)),
);
/**
 * The head is 250 high and centred at 124, so its canvas starts at -1. The chin, at 236 on that
 * canvas, comes to 235 here and rests on the white slab that starts at 236.
 */
export const hareOnStand = mix(
  220,
  580,
  rect(50, 250, 120, 320, C.mist),
  rect(24, 236, 172, 28, C.white, 8),
  rect(24, 552, 172, 28, C.white, 8),
  [hareHead, 110, 124],
);
/**
 * The pane is 200 wide and 270 high. At a width of 190 the shadow is about 238 high and, centred
 * at 180, runs from about 61 to 299, inside the glass.
 */
export const doorShut = mix(
  280,
  640,
  rect(0, 0, 280, 640, '#4a2216', 6),
  rect(16, 16, 248, 624, '#9c5236'),
  rect(40, 40, 200, 270, '#ffeeb8', 8),
  [faded(silhouette(art(200, 250, hare(C.ink))), 0.4), 140, 180, 190],
  oval(232, 400, 14, 14, C.amber),
  [priceTag('杂物间', C.ink), 130, 360, 150],
);
/**
 * Has the same canvas as the shut door, and the prefab puts both at one spot and size, so swapping
 * them does not shift the frame.
 */
export const doorOpen = art(
  280,
  640,
  rect(0, 0, 280, 640, '#4a2216', 6) +
    rect(16, 16, 248, 624, '#7a1630') +
    path('M110 16H170L264 640H16z', 'rgba(255,233,168,0.45)') +
    path('M264 16L240 44V630L264 640z', '#9c5236'),
);
/**
 * The whole plant first, the broken one second: a pair in that order goes to breakable, and the
 * first also serves as a hint icon. The slip of paper is the bottom layer, so the tree partly
 * covers it. The zero defaults satisfy the type checker, since the inner arrays are typed as plain
 * lists of numbers.
 */
export const bonsai = [
  mix(
    220,
    330,
    [paper('', 60, 70), 160, 214, 56, 24],
    [e('deciduous-tree'), 110, 120, 240],
    ...[
      [60, 100],
      [150, 70],
      [130, 146],
    ].map(([x = 0, y = 0]) => mix(220, 330, [e('coin'), x, y, 46]).svg),
    path('M30 226H190L166 328H54z', C.red),
    line('M116 228L98 266L122 288L108 326', dark(0.6), 6),
  ),
  mix(
    220,
    330,
    oval(110, 306, 96, 22, C.walnut),
    [e('deciduous-tree'), 100, 230, 180, -60],
    path('M0 328L24 262L74 328zM140 328L200 264L220 328z', C.red),
  ),
] as const;
export const hatch = art(
  280,
  190,
  path('M18 14H262L278 186H2z', '#a82834', { stroke: dark(0.6), 'stroke-width': 6 }) +
    line('M150 16L126 66L160 98L132 184', dark(0.6), 7) +
    path('M196 14l10-14h50l-6 14z', C.pink),
);

// ---- What he would rather hide
export const painting = mix(
  320,
  280,
  rect(0, 0, 320, 280, C.amber, 10),
  rect(22, 22, 276, 236, '#f6ecd2'),
  oval(140, 150, 58, 44, 'none', { stroke: C.ink, 'stroke-width': 7 }),
  oval(204, 178, 24, 24, 'none', { stroke: C.ink, 'stroke-width': 7 }),
  line('M222 194l18 20l-26-10M124 194v36l-14 8M152 194v36l14 8M84 136l-26-30M86 128l-8-36', C.ink, 7),
  many(4, (i) => oval(232 + i * 14, 232 - (i % 2) * 10, 5, 4, C.ink)),
  oval(208, 174, 4, 4, C.ink),
  [word('真迹', { size: 50, font: 'brush', color: C.red }), 232, 66],
);
/**
 * Both account books share this cover; their words and colour tell them apart.
 */
const book = (words: string, color: string) =>
  mix(120, 170, rect(0, 0, 120, 170, color, 8), rect(30, 16, 70, 138, C.paper), [
    word(words, { size: 56, font: 'brush', vertical: true }),
    65,
    86,
  ]);
export const ledgers = mix(210, 190, [book('假账', C.steel), 62, 98, 110, -8], [book('真账', C.wine), 146, 98, 114, 6]);
/**
 * The index fans out the three bundles: they turn by -14, 0 and 14 degrees, and the middle one
 * sits 12 units higher, at 62 instead of 74.
 */
export const savings = mix(
  240,
  140,
  ...[70, 120, 170].map((x, i) => mix(240, 140, [banknotes(), x, 74 - (i % 2) * 12, 140, i * 14 - 14]).svg),
);
/**
 * The words are centred at 108, not 100, because the spine takes the first 18 units of the width.
 */
export const manual = mix(200, 220, rect(0, 0, 200, 220, C.night, 8), rect(0, 0, 18, 220, C.plum), [
  word('狼性\n管理', { size: 68, color: C.white }),
  108,
  110,
]);
export const teaCake = mix(
  190,
  190,
  oval(95, 95, 93, 93, '#f1e0b8', { stroke: '#b08a4a', 'stroke-width': 5 }),
  oval(95, 95, 72, 72, 'none', { stroke: C.wine, 'stroke-width': 5 }),
  [word('百年\n普洱', { size: 46, font: 'brush', color: C.wine }), 95, 95],
);
export const watch = mix(
  140,
  150,
  rect(44, 0, 52, 150, C.amber, 12),
  oval(70, 75, 56, 56, C.yellow),
  oval(70, 75, 42, 42, C.white),
  line('M70 46V75L92 86', C.ink, 7),
);
/**
 * The eyes stand at 52 and 138, 43 to either side of the body's centre at 95. Eye by eye the three
 * ovals are joined into one string, so the white and the red land on their own yellow.
 */
export const toad = mix(
  190,
  170,
  oval(30, 148, 30, 20, C.amber),
  oval(160, 148, 30, 20, C.amber),
  oval(95, 104, 84, 62, C.yellow),
  ...[52, 138].map((x) => oval(x, 44, 28, 28, C.yellow) + oval(x, 42, 17, 17, C.white) + oval(x, 42, 10, 10, C.red)),
  line('M26 92Q95 130 164 92', '#8a5a00', 7),
  oval(95, 124, 30, 30, C.orange),
  rect(85, 114, 20, 20, '#8a5a00'),
);
export const yacht = mix(
  260,
  190,
  rect(70, 160, 120, 30, MAHOGANY, 6),
  path('M70 70L104 20H180L200 70z', C.white),
  rect(112, 34, 62, 22, C.blue, 6),
  path('M0 70H260L222 160H50z', C.white),
  line('M40 146H226', C.blue, 10),
  [print('钱总号', 48, C.navy), 134, 106],
);
/**
 * The banknotes are listed before the case and centred on its right edge at 190, so about half of
 * them sticks out from behind it.
 */
export const luggage = mix(
  220,
  320,
  line('M76 80V8H144V80', C.steel, 12),
  [banknotes(), 190, 130, 90, 60],
  rect(20, 70, 170, 230, C.orange, 24),
  line('M62 90V280M148 90V280', dark(0.14), 10),
  oval(56, 304, 15, 15, C.ink),
  oval(154, 304, 15, 15, C.ink),
  [e('airplane-departure'), 104, 132, 90],
  [priceTag('单程'), 106, 228, 136, -6],
);
export const eyeDrops = mix(
  150,
  220,
  path('M62 0H88L100 70H50z', C.white),
  rect(12, 64, 126, 154, C.sky, 26),
  [e('loudly-crying-face'), 75, 114, 74],
  [print('催泪', 48, C.navy), 75, 184],
);
export const options = mix(220, 150, rect(4, 4, 212, 142, C.paper, 6, { stroke: C.jade, 'stroke-width': 9 }), [
  print('期权\n百万股', 50, C.jade),
  110,
  76,
]);
export const fine = paper('迟到\n罚单', 160, 180, { size: 56, color: C.wine });

/**
 * The order seats him: chair, boss, then the desk across his lower half. The clerk is listed last
 * and stands in front.
 */
export const cover = photo(
  '#4a7590',
  rect(0, 200, 300, 60, '#d9b98a'),
  [throne, 196, 140, 130],
  [boss, 196, 146, 130],
  [desk, 200, 226, 170],
  [clerk, 84, 164, 116],
);
