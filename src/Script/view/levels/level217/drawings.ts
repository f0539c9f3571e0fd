/*
 * Draws the pictures of a wedding hall that is also a funeral hall: backdrop, linen, lamps,
 * portrait, candles, table with offerings, coffin, and the level's cover and solution. Each is
 * composed from shapes and ready figures of the art kit. Pictures made with centred count from
 * their middle, those made with mix from the top left corner, so coordinates cannot be carried
 * from one kind to the other. Small helpers such as framed and plated keep variants of a thing
 * alike in size and outline.
 */
import {
  type Art,
  art,
  C,
  centred,
  clip,
  cobweb,
  dark,
  doll,
  emoji as e,
  ghostBride,
  glow,
  happiness,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  paperServant,
  path,
  photo,
  put,
  rect,
  whiteLantern,
  wisp,
  word,
} from '#art/kit/index.ts';
import { dusky, steps } from '#script/view/kinds/UpColor/drawings.ts';

const GOLD = '#f3c24b';
const LINEN = '#f6f1ff';

/** From the roof beams to the floor; (0, 0) is the middle of the screen. */
export const hall = centred(
  750,
  1624,
  rect(-500, -875, 1000, 963, '#3c2346'),
  rect(-500, 60, 1000, 320, '#35505a'),
  many(13, (i) => line(`M${(i - 6) * 95} 60L${(i - 6) * 170} 380`, dark(0.3), 3)),
  many(4, (i) => line(`M-500 ${96 + i * i * 14 + i * 36}h1000`, dark(0.3), 3)),
  rect(-225, -520, 450, 580, '#6a1f38'),
  many(2, (i) => rect(-262 + i * 488, -875, 36, 947, '#8f2434')),
  many(2, (i) => rect(-424 + i * 792, -875, 56, 963, '#6a1f38')), // the linen hangs between these
  many(3, (i) => rect(-500, -790 + i * 110, 1000, 38, '#27142e')),
  many(10, (i) => rect(-462 + i * 100, -752, 24, 190, '#27142e')),
  [cobweb(), -300, -690, 150],
  [cobweb(), 300, -690, 150, 0, true],
  [paperServant(C.jade), -325, 10, 86],
  [paperServant(C.rose), 325, 10, 86],
  many(9, (i) => oval(-300 + i * 78, 300 + ((i * 37) % 44), 13, 7, C.butter)),
);
/**
 * Two equal glows, 150 to either side of the middle, in the same green as the candle flame.
 */
export const ghostLights = centred(
  750,
  500,
  glow(-150, -130, 130, '#7dffc8', 0.5),
  glow(150, -130, 130, '#7dffc8', 0.5),
);
export const spirits = centred(750, 200, [wisp(), -330, 0, 44], [wisp(), 335, 40, 38]);

/**
 * The cloth narrows from 130 at the top to 52 at a height of 250, where the red band between 240
 * and 258 ties it, and widens again to 78 at the hem.
 */
export const drape = mix(
  130,
  400,
  path('M0 0h130q-10 170-78 250q30 60 26 150H0z', LINEN),
  line('M34 8q6 140-6 236M76 8q-6 140-40 236M26 270v120M44 270q14 60 12 120', '#cfc3e6', 4),
  rect(0, 240, 62, 18, C.red, 8),
);
/**
 * Four bays of 188 fill the width of 750. The three flowers sit over the seams, at 188, 375 and
 * 562, each with six petals turned by 60 degrees and drawn last to cover the joins.
 */
export const swag = mix(
  750,
  110,
  many(
    4,
    (i) => path(`M${i * 188} 0h188v24q-94 84-188 0z`, LINEN) + line(`M${i * 188 + 20} 20q74 56 148 0`, '#cfc3e6', 4),
  ),
  many(
    3,
    (i) =>
      many(6, (k) => move(oval(0, -16, 13, 15, C.red), 188 + i * 187, 30, 1, k * 60)) +
      oval(188 + i * 187, 30, 10, 10, C.wine),
  ),
);
export const lamp = mix(170, 260, [whiteLantern('囍'), 85, 130]);
/**
 * The same lantern at the same size with a translucent green oval over it, so one can replace the
 * other without a shift.
 */
export const greenLamp = mix(170, 260, [whiteLantern('囍'), 85, 130], oval(85, 116, 76, 84, 'rgba(90,255,170,0.3)'));

const groom = doll('man', { hat: 'mandarin', wear: 'groom', skin: '#d5e6f5', mood: 'wink', arms: ['thumb', 'thumb'] });
/**
 * Ink, gold and red lie inside one another. The opening is inset by 14 on each side, 170 - 28 =
 * 142 by 200 - 28 = 172, and the clip cuts off whatever of the figures reaches beyond it.
 */
const framed = (...inside: Part[]): Art =>
  mix(
    170,
    200,
    rect(0, 0, 170, 200, C.ink, 8),
    rect(8, 8, 154, 184, GOLD, 4),
    clip(rect(14, 14, 142, 172, '#000'), rect(14, 14, 142, 172, '#e8404a') + mix(170, 200, ...inside).svg),
  );
/**
 * Nothing inside leaves the bare red ground, with the same frame as the finished portrait.
 */
export const emptyFrame = framed();
export const portrait = framed([groom, 52, 124, 132], [ghostBride.as({ mood: 'happy' }), 120, 124, 132]);

/**
 * Lit and unlit differ in the flame alone; it is drawn last and hides the wick, and the size stays
 * the same.
 */
export const candle = (burns: boolean): Art =>
  mix(
    60,
    140,
    rect(17, 40, 26, 72, C.red, 4),
    path('M17 40h26v22q-6 8-9-6q-6 22-11 0q-4 6-6 0z', C.pink),
    path('M4 110h52l-18 10v10l14 10H8l14-10v-10z', GOLD),
    line('M30 40v-8', C.ink, 3),
    burns ? path('M30 0q22 30 0 36q-22-6 0-36z', '#7dffc8') : '',
  );
/**
 * The cloth is drawn after the table and covers its lower part. Its hem runs back in strokes of
 * 31, sixteen of which make up the width of 496, with points 20 deep.
 */
export const table = mix(
  520,
  270,
  rect(50, 0, 420, 18, '#a5503a', 6),
  rect(64, 18, 392, 130, C.wine),
  [happiness(GOLD, null), 260, 76, 54],
  rect(0, 150, 520, 18, '#a5503a', 6),
  path(
    'M12 168h496v70l-31 20l-31-20l-31 20l-31-20l-31 20l-31-20l-31 20l-31-20l-31 20l-31-20l-31 20l-31-20l-31 20l-31-20l-31 20l-31-20z',
    '#d8283c',
  ),
);
/**
 * The plate comes after the fruit and covers its lower edge, so the fruit seems to lie in it.
 */
const plated = (...fruit: (Part | string)[]): Art =>
  mix(130, 110, ...fruit, path('M4 88h122q-10 14-40 14l6 8H38l6-8q-30 0-40-14z', '#dfeaff'));
export const pomelo = plated(
  path('M65 6q16 0 22 22q26 16 20 42q-6 22-42 22t-42-22q-6-26 20-42q6-22 22-22z', '#d6e04a'),
  oval(80, 8, 16, 6, C.green),
  many(7, (i) => oval(42 + i * 8, 56 + ((i * 13) % 22), 1.8, 1.8, dark(0.3))),
);
const persimmon = (x: number, y: number): string =>
  rect(x - 29, y - 20, 58, 44, '#ff8a1e', 21) +
  oval(x - 14, y - 2, 5, 8, light()) +
  path(`M${x - 20} ${y - 18}l12-5l8-8l8 8l12 5l-12 3l-8 9l-8-9z`, '#4d6a22');
/**
 * The third fruit is drawn last and higher up, so that it rests on the other two; the apples are
 * stacked in the same way.
 */
export const persimmons = plated(persimmon(36, 68), persimmon(94, 68), persimmon(65, 34));
export const apples = plated([e('red-apple'), 38, 64, 60], [e('red-apple'), 92, 64, 60], [e('red-apple'), 65, 30, 60]);
/**
 * Twelve flowers on a ring of 62 and six on one of 32, a step of 30 and of 60 degrees. Both rings
 * start straight below the centre at (90, 88), and the two kinds alternate. The zero defaults do
 * not come into play, as both rows hold two numbers.
 */
export const wreath = mix(
  180,
  230,
  line('M90 90L44 226M90 90L136 226', C.oak, 8),
  oval(90, 88, 74, 74, C.green),
  ...[
    [62, 12],
    [32, 6],
  ].flatMap(([r = 0, count = 0]) =>
    Array.from(
      { length: count },
      (_, i): Part => [
        e(i % 2 ? 'blossom' : 'cherry-blossom'),
        90 + r * Math.sin((i * 2 * Math.PI) / count),
        88 + r * Math.cos((i * 2 * Math.PI) / count),
        44,
      ],
    ),
  ),
  [e('rosette'), 90, 88, 40],
);

export const coffinBox = mix(
  380,
  120,
  rect(50, 104, 50, 16, C.ink, 4),
  rect(280, 104, 50, 16, C.ink, 4),
  path('M8 0h364l-26 108H34z', '#8f2430'),
  line('M40 16h300l-18 76H58z', GOLD, 3),
  put(happiness(GOLD, null), 190, 54, 56),
);
/**
 * Apart from the box, so the two can be moved separately. It is 20 wider than the box and, when
 * centred, overhangs by 10 at each end.
 */
export const coffinLid = art(
  400,
  56,
  path('M0 56L6 8q30 16 80 14h228q50 2 80-14l6 48z', '#b3303a') + line('M24 42h352', GOLD, 3),
);
/**
 * x is the middle of the ingot. The round top is drawn first, so the boat-shaped body covers its
 * lower half.
 */
const ingot = (x: number, y: number): string =>
  oval(x, y - 10, 14, 13, '#ffe27a') + path(`M${x - 32} ${y - 16}q32 20 64 0q-6 30-32 30t-32-30z`, GOLD);
/** Who has been lying in the coffin all along, and on what. */
export const fortune = mix(
  400,
  200,
  clip(
    rect(0, -20, 400, 220, '#000'),
    put(groom.as({ mood: 'greedy', arms: ['cheer', 'down'], holds: { left: 'money' } }), 140, 128, 176) +
      put(ghostBride.as({ mood: 'love' }), 260, 128, 176),
  ),
  many(6, (i) => ingot(50 + i * 60, 188)),
  ingot(62, 162),
  ingot(340, 162),
);
export const blessing = word('见棺发财\n大吉大利', { font: 'brush', size: 110, color: C.wine, weight: 2 });

export const cover = photo(
  '#3c2346',
  rect(18, 196, 264, 50, '#35505a'),
  [dusky(paperServant()), 64, 150, 70],
  [paperServant(C.rose), 236, 150, 70],
  [happiness(), 150, 140, 84],
  [swag, 150, 38, 270],
);
/**
 * Where two signs are joined, they form the character for the thing beside them: 木 and 由 give 柚,
 * the pomelo, and 木 and 官 give 棺, the coffin.
 */
export const solution = steps(
  ['花', '花圈'],
  ['照', '相框'],
  ['布、布', '两边的孝布'],
  ['火（左）丁（右）', '两盏灯，放准些'],
  ['火（左）虫（右）', '两支蜡烛'],
  ['火+户', '香炉'],
  ['木+由', '左边的柚子'],
  ['木+市', '中间的柿子'],
  ['果', '右边的苹果'],
  ['木+官', '棺材'],
);
