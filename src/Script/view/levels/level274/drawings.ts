/*
 * Draws the living room and the things in it as vector art. Shapes are strings of markup joined
 * with +, and mix stacks them with placed parts, each a picture followed by its position, width
 * and turn; what comes later covers what came before. The floor tiles, the wrong tile, the book
 * volumes and the stickers are computed from shared helpers and lists, so a change to one of those
 * shows in several pictures.
 */
import {
  type Art,
  art,
  C,
  cropped,
  dark,
  doll,
  emoji as e,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  pane,
  path,
  photo,
  picture,
  plant,
  print,
  rect,
  sofa,
  stand,
  tag,
  word,
} from '#art/kit/index.ts';

/** The floor runs to a point behind the wall: where its rows of tiles begin, and where a seam lies at that height. */
const ROWS = [960, 1075, 1255, 1577, 2312] as const;
/**
 * All seams meet at (750, 435), and column 0 is the upright one. At y 960 a column is 0.343 * 525,
 * about 180 wide, so column -3.5 starts at 120, exactly at the corner of the back wall. Fractions
 * are allowed.
 */
const seam = (column: number, y: number): number => 750 + column * 0.343 * (y - 435);
/**
 * One floor tile with its triangle, in the coordinates of the whole room. Row must be 0 to 3,
 * since a tile needs the next entry of ROWS as its near edge.
 */
const tile = (column: number, row: number, turned = false): string => {
  const [far, near] = [ROWS[row]!, ROWS[row + 1]!];
  const base = turned ? far : near;
  // The tip lies 65% of the way from the base to the opposite edge. In row 1, from 1075 to 1255,
  // it is at 1138 normally and at 1192 when turned.
  const tip = turned ? 0.35 * far + 0.65 * near : 0.65 * far + 0.35 * near;
  // The tip sits on the seam half a column further, which keeps the triangle centred in
  // perspective.
  return (
    path(
      `M${seam(column, far)} ${far}H${seam(column + 1, far)}L${seam(column + 1, near)} ${near}H${seam(column, near)}z`,
      '#f3e7d3',
      { stroke: '#d6c4a8', 'stroke-width': 5 },
    ) + path(`M${seam(column, base)} ${base}H${seam(column + 1, base)}L${seam(column + 0.5, tip)} ${tip}z`, '#8fbfb4')
  );
};
/**
 * The floor's own tile at column 1.5, row 1, turned and shifted to the origin. The prefab centres
 * it at (516, -265), which is (1266, 1165) in the room; less half its size, 190 by 92, that gives
 * the 1076 and 1073 here. Change the shift, the size or the place alone and it no longer covers
 * the tile beneath.
 */
export const wrongTile = art(380, 184, move(tile(1.5, 1, true), -1076, -1073));
/** The living room from the sofa, over the coffee table. */
export const livingRoom = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1000, '#f7d9a8'),
  path('M0 0H1500L1380 290H120z', '#fbf6ee') +
    path('M0 0L120 290V960L0 1060zM1500 0L1380 290V960L1500 1060z', '#e8bf85'),
  many(28, (i) => tile((i % 7) - 3.5, Math.floor(i / 7))),
  line('M0 0L120 290H1380L1500 0', C.white, 18) +
    path('M0 940H120V964L0 1060zM1500 940H1380V964L1500 1060z', '#e8bf85') +
    line('M0 1056L120 956H1380L1500 1056', C.white, 20),
  line('M420 90v80', C.walnut, 6) + path('M330 240Q420 100 510 240z', C.jade) + oval(420, 244, 30, 14, C.yellow),
  [pane({ cloth: C.jade }), 760, 530, 330],
  [tag('心平气和', C.walnut, { font: 'brush' }), 330, 380, 330],
  rect(990, 530, 370, 16, C.wood, 5) + rect(990, 750, 370, 16, C.wood, 5),
  rect(0, 1640, 1500, 160, '#6c7fb8') + rect(0, 1620, 1500, 60, '#8497cf', 30),
  [picture(e('sunflower')), 500, 500, 110],
  [e('teddy-bear'), 130, 1480, 110],
  [e('soccer-ball'), 330, 1450, 76],
  [e('thong-sandal'), 1340, 1560, 96],
);
/**
 * The legs come first, so the top and its front edge hide their upper ends.
 */
export const coffeeTable = art(
  760,
  260,
  rect(50, 120, 30, 140, C.walnut) +
    rect(680, 120, 30, 140, C.walnut) +
    path('M70 0H690L760 130H0z', C.oak) +
    rect(0, 126, 760, 28, C.wood, 8),
);
/** One's own arm, and what it measures. */
export const arm = mix(
  760,
  280,
  line('M-20 260L400 170', C.skin, 110) +
    oval(440, 160, 70, 62, C.skin) +
    line('M470 124l30 6M478 156h30M474 188l26-6', C.shade, 6) +
    line('M-20 260L50 245', C.paper, 140),
  move(rect(0, -76, 170, 152, C.navy, 14) + rect(20, -20, 130, 14, C.sky), 110, 232, 1, -12),
  line('M240 270q160 40 300-40', C.ink, 10) +
    rect(530, 60, 226, 210, C.white, 28) +
    rect(548, 80, 190, 120, '#cfe6c8', 12),
  [word('血压', { size: 48 }), 643, 234],
);

// The ceiling
export const bulge = mix(
  380,
  220,
  oval(190, 100, 130, 56, dark(0.07)),
  line('M190 100l-60-30l-50 14M190 100l50-44l70 6M190 100l20 50l60 20M190 100l-50 44', C.wood, 6),
  many(4, (i) => oval(150 + i * 28, 176 + (i % 2) * 26, 6, 8, C.steel)),
);
export const knocks = word('咚咚', { size: 60, color: C.wine });
/**
 * Has the size of bulge and is placed at 0, 0 as a child of it, so the hole opens right over the
 * cracks.
 */
export const hole = art(
  380,
  220,
  path('M30 100L90 50L140 62L200 24L260 56L340 52L320 104L356 146L270 156L210 186L140 156L60 164z', C.night),
);
/**
 * The turn of 180 hangs him head down, as the prefab puts him just below the ceiling.
 */
export const neighbour = mix(
  300,
  300,
  [
    cropped(
      mix(
        300,
        320,
        doll('uncle', {
          hat: 'helmet',
          wear: 'worker',
          arms: ['wave', 'raise'],
          holds: { right: 'hammer' },
          mood: 'cheeky',
        }).svg,
      ),
    ),
    150,
    136,
    250,
    180,
  ],
  [e('brick'), 36, 250, 60, 20],
);

// The wall
export const artist = mix(
  400,
  400,
  line(
    'M40 90a44 44 0 1 0 88 0a44 44 0 1 0-88 0M84 20V4M24 40L10 28M144 40l14-12M66 80h2M100 80h2M66 106q18 14 36 0M20 230l40-50l20 60l40-70l20 60q40-90 70-40',
    C.wine,
    11,
  ),
  stand(
    doll('girl', { arms: ['raise', 'hip'], holds: { left: [e('lipstick'), 100] }, on: ['rouge'], mood: 'happy' }),
    280,
    400,
    250,
  ),
);
/**
 * Draws one spine for each digit, 64 apart and 61 wide, so five end at 317 of 320. The yellow band
 * rises 14 with each number: 1 has it at y 122 and 5 at 66. In the right order the bands climb
 * like stairs, and a swapped pair breaks the climb.
 */
const volumes = (order: string, color: string): Art =>
  mix(
    320,
    170,
    ...[...order].flatMap((n, i): (Part | string)[] => [
      rect(i * 64, 0, 61, 170, color, 6) + rect(i * 64, 136 - Number(n) * 14, 61, 14, C.yellow),
      [word(n, { size: 54, font: 'digits', color: C.white }), 30 + i * 64, 34],
    ]),
  );
export const inOrder = volumes('12345', C.navy);
/**
 * With 4 before 3 the bands run 122, 108, 80, 94, 66, so the mistake shows in the stripes as well
 * as in the digits.
 */
export const outOfOrder = volumes('12435', C.wine);

// The floor
export const pupil = mix(
  320,
  380,
  stand(doll('boy', { arms: ['thumb', 'raise'], holds: { right: 'pencil' }, mood: 'proud' }), 160, 310, 250),
  rect(20, 250, 280, 24, C.oak, 6) +
    rect(36, 270, 18, 110, C.wood) +
    rect(266, 270, 18, 110, C.wood) +
    rect(50, 256, 220, 100, C.white, 6),
  [print('1+1=11', 58), 160, 306, 200],
);
/**
 * The basin is drawn after the laptop and the suds, so both seem to sit in it.
 */
export const washer = mix(
  360,
  320,
  stand(doll('baby', { arms: ['give', 'wave'], holds: { left: [e('sponge'), 90] }, mood: 'laughing' }), 260, 300, 230),
  [e('laptop'), 110, 196, 180, -16],
  many(6, (i) => oval(26 + i * 38, 246 - (i % 2) * 10, 26, 22, C.white)) + path('M0 252H240L214 320H26z', C.red),
  [e('bubbles'), 60, 100, 76],
);
/**
 * Body, ears and head share one colour so that their overlapping shapes merge into one dog.
 */
const FUR = '#6b7390';
/**
 * The torn sofa lies at the back and the dog on top of it. The pupils sit 6 inwards from the
 * middle of each eye, which makes it squint.
 */
export const husky = mix(
  360,
  330,
  rect(20, 90, 300, 170, C.rose, 40) +
    rect(0, 190, 340, 120, C.wine, 30) +
    path('M40 130l40-24l20 30l36-20l-10 60l-70 10z', C.butter) +
    line('M80 140l-20-14l24-12l-24-14l24-12l-20-16', C.steel, 6),
  oval(220, 250, 66, 62, FUR) +
    oval(220, 264, 36, 46, C.white) +
    path('M154 130L160 40L210 90H230L280 40L286 130z', FUR) +
    oval(220, 140, 72, 64, FUR) +
    oval(194, 150, 38, 46, C.white) +
    oval(246, 150, 38, 46, C.white),
  oval(194, 132, 13, 13, C.blue) +
    oval(246, 132, 13, 13, C.blue) +
    oval(200, 132, 6, 6, C.ink) +
    oval(240, 132, 6, 6, C.ink) +
    oval(220, 162, 14, 10, C.ink) +
    path('M180 182H270L290 226L240 206L200 230z', C.rose),
  many(6, (i) => oval(20 + i * 62, 312 - (i % 3) * 8, 24, 15, C.white)) +
    oval(320, 60, 20, 14, C.white) +
    oval(120, 40, 16, 12, C.white),
);
export const pot = plant();

// The table
export const cake = art(
  220,
  170,
  oval(110, 136, 110, 32, C.white) +
    rect(20, 60, 180, 70, C.pink) +
    oval(110, 128, 90, 28, C.pink) +
    oval(110, 60, 90, 46, C.paper) +
    path('M70 40L150 34L128 58L146 84L84 80L96 60z', C.walnut) +
    many(5, (i) => oval(110 + Math.cos(i * 1.26 + 0.3) * 72, 58 + Math.sin(i * 1.26 + 0.3) * 34, 9, 9, C.red)) +
    line('M116 56L166 6', C.steel, 9),
);
/**
 * Used upright on the table and again inside tipping, so both cups stay alike.
 */
export const cup = e('hot-beverage');
export const tipping = mix(
  190,
  190,
  [cup, 100, 90, 150, 24],
  line('M168 110q14 30 10 56', C.walnut, 10) + line('M30 40q-14 16-12 36M14 24Q-2 50 4 74', C.navy, 5),
);
/**
 * The badge and its 99+ share the centre (132, 36); move them together.
 */
export const phone = mix(180, 200, [e('mobile-phone'), 84, 110, 170, -10], oval(132, 36, 46, 32, C.red), [
  word('99+', { size: 42, color: C.white }),
  132,
  36,
]);
/**
 * The order counts: chat takes the first four by index, while stickers uses the whole list.
 */
const STICKERS = [
  'rose',
  'thumbs-up',
  'face-with-tears-of-joy',
  'sun-with-face',
  'folded-hands',
  'clinking-glasses',
] as const;
/**
 * Three to a row, with every odd one 16 lower and each turned 17 further. Number 4, counting from
 * 0, lands at (110, 150) with a turn of 28.
 */
export const stickers = mix(
  220,
  230,
  ...STICKERS.map(
    (name, i): Part => [e(name), 44 + (i % 3) * 66, 60 + Math.floor(i / 3) * 90 + (i % 2) * 16, 90, i * 17 - 40],
  ),
);
/**
 * Each greeting is paired by index with a bubble colour and a sticker in chat. A fifth would have
 * no colour, and its bubble, from 832 to 994, would run off the 920 high screen.
 */
const GREETINGS = ['早上好', '在吗', '在吗在吗', '怎么不回'];
export const chat = mix(
  560,
  920,
  rect(0, 0, 560, 920, C.ink, 56) + rect(18, 18, 524, 884, C.mist, 42),
  [word('相亲相爱一家人（99+）', { size: 38 }), 280, 70],
  ...GREETINGS.flatMap((words, i): (Part | string)[] => {
    // A bubble is 162 high, so a step of 178 leaves a gap of 16. The last ends at 816, clear of
    // the closing hint at 862.
    const y = 120 + i * 178;
    return [
      rect(36, y, 76, 76, C.blush, 12),
      [cropped(mix(300, 240, doll('aunt').svg)), 74, y + 40, 90],
      rect(126, y, 390, 162, [C.navy, C.blue, C.violet, C.jade][i]!, 16),
      [e(STICKERS[i]!), 200, y + 80, 124],
      [word(words, { size: 56, font: 'brush', color: C.yellow }), 390, y + 80],
    ];
  }),
  [word('点一下关闭', { size: 32, color: C.plum }), 280, 862],
);

/**
 * The sofa goes first so that he sits in front of it.
 */
export const cover = photo(
  '#f7d9a8',
  [sofa('#6c7fb8'), 150, 190, 250],
  [doll('grandpa', { posture: 'sit', arms: ['head', 'head'], mood: 'furious' }), 150, 136, 150],
);
