/*
 * Draws a sky of kites with impostors among them, the flyers on the dyke, and the cover. What
 * tells the two groups apart is built from helpers: spars appears in each genuine kite and in none
 * of the impostors, and streamer does the same, except that the centipede goes without. Lookalikes
 * share code, such as the one eagle inside both kite and bird, or chain under both centipede and
 * sausages, so a change there alters both halves of a pair.
 */
import {
  type Art,
  art,
  C,
  cloud,
  doll,
  emoji as e,
  flip,
  light,
  line,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  rect,
  stand,
  willow,
  word,
} from '#art/kit/index.ts';

/**
 * Hand points are kept as path text, ready to end a curve in sky. In the scene they become x - 750
 * and 900 - y: the aunt's 244 1420 is -506, -520, up and to the left of her place at -450, -690.
 * Moving a flyer or a kite in the prefab means moving its point here too.
 */
const [AUNT, GIRL, BOY, GRANDPA] = ['244 1420', '622 1490', '932 1495', '1244 1445'];
/** Where each string ends in the sky, and whose hand on the dyke holds it. */
const STRINGS = [
  [180, 200, AUNT],
  [830, 190, GIRL],
  [1310, 170, GRANDPA],
  [1090, 350, BOY],
  [330, 470, AUNT],
  [640, 470, GIRL],
  [1330, 560, GRANDPA],
  [150, 760, AUNT],
  [900, 640, BOY],
  [480, 790, GIRL],
  [1130, 830, BOY],
  [760, 930, GIRL],
  [1340, 980, GRANDPA],
  [200, 1090, AUNT],
  [500, 1110, GIRL],
  [1020, 1130, BOY],
  [500, 170, AUNT],
  [80, 480, AUNT],
  [680, 720, GIRL],
  [370, 1000, AUNT],
  [810, 1220, BOY],
] as const;
const blade = (x: number, h: number, lean: number, color: string): string =>
  path(
    `M${x - 22} 1800Q${x - 10} ${1800 - h * 0.7} ${x + lean} ${1800 - h}Q${x + 14} ${1800 - h * 0.5} ${x + 22} 1800Z`,
    color,
  );
/**
 * Drawn around zero, then turned and set down at 1690, so the wide end at 260 lands beyond the
 * picture's lower edge at 1800.
 */
const leg = (x: number, turn: number): string =>
  move(
    path('M-84 260L-50 0H50L84 260Z', C.navy) +
      rect(-52, -130, 104, 170, C.white, 50) +
      rect(-38, -96, 76, 122, C.red, 32) +
      line('M-20-50h40M-20-24h40M-20 2h40', C.white, 7),
    x,
    1690,
    1,
    turn,
  );
/**
 * Each string leaves its kite straight down and bends towards the hand, with the control point
 * below the kite at half height: from 200 that is (200 + 1420) / 2 = 810. The grass is tall and
 * leans inwards at the sides, 270 for the first blade against 78 for the thirteenth, which keeps
 * the middle low in front of the legs.
 */
export const sky = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#a5dcf7'),
  ...['#84cef4', '#63bff0', '#45afea', '#2f9fe3'].map((blue, i) =>
    oval(750, 300, 1500 - i * 260, 1100 - i * 210, blue),
  ),
  [cloud(), 250, 330, 460],
  [cloud(), 1200, 700, 520],
  [cloud(), 560, 1000, 400],
  [cloud(), 900, 70, 300],
  [cloud(), 1330, 1290, 380],
  [cloud(), 130, 1330, 340],
  ...STRINGS.map(([x, y, hand]) => line(`M${x} ${y}Q${x} ${(y + 1420) / 2} ${hand}`, light(0.75), 3)),
  stand(willow(), 60, 1560, 300, 12),
  stand(willow(), 1450, 1560, 300, -12),
  path('M0 1500Q750 1600 1500 1500V1800H0Z', '#d9cdb4'),
  path('M0 1540Q750 1640 1500 1540V1800H0Z', '#7cc24e'),
  leg(640, -12),
  leg(860, 12),
  many(26, (i) =>
    blade(i * 60, 70 + Math.abs(i - 12.5) * 16 + (i % 3) * 30, (12.5 - i) * 7, i % 2 ? C.green : '#5fae35'),
  ),
);

/**
 * Hangs 96 below its start and ends 6 to the left, so a kite needs that much room beneath: in the
 * diamond 206 + 96 = 302, within its 310.
 */
const streamer = (x: number, y: number, color: string): string => line(`M${x} ${y}q-26 24 0 46t-6 50`, color, 9);
const spars = (d: string): string => line(d, '#fff0c2', 5);
const DIAMOND = 'M110 4L210 100L110 210L10 100Z';
/**
 * The second outline crosses itself on the middle line and so fills two opposite quarters, upper
 * right and lower left, with the other colour.
 */
export const diamond = (one: string, other: string): Art =>
  mix(
    220,
    310,
    streamer(110, 206, other),
    path(DIAMOND, one),
    path('M110 4L210 100H10L110 210Z', other),
    spars('M110 4V210M10 100H210'),
  );
export const delta = (one: string, other: string): Art =>
  mix(
    240,
    280,
    streamer(40, 176, one),
    streamer(120, 170, other),
    streamer(204, 176, one),
    path('M120 6L230 184Q120 156 10 184Z', one),
    oval(120, 76, 17, 17, other) + oval(84, 134, 19, 19, other) + oval(156, 134, 19, 19, other),
    spars('M120 6V170M60 104H180'),
  );
/** Any creature, cut from paper and stretched on bamboo. */
export const paperKite = (creature: Art, color: string): Art =>
  mix(
    220,
    280,
    streamer(90, 170, color),
    streamer(134, 170, C.white),
    [creature, 110, 104, 210],
    spars('M110 24V190M26 104H194'),
  );
const wing = path('M130 70Q70 10 2 44L24 58L8 74L36 80L26 98L58 98L56 116L130 116Z', C.walnut);
/**
 * One wing is drawn and the other is its mirror image about 140, the middle of the 280 frame, so a
 * change to the wing shows on both sides.
 */
const eagle = mix(
  280,
  190,
  wing,
  [flip(art(280, 190, wing)), 140, 95],
  path('M140 110L108 180H172Z', C.paper),
  oval(140, 96, 28, 50, C.wood),
  oval(140, 42, 25, 27, C.white) +
    path('M130 46H150L140 70Z', C.yellow) +
    oval(129, 37, 4, 5, C.ink) +
    oval(151, 37, 4, 5, C.ink),
);
export const eagleKite = mix(
  280,
  280,
  streamer(120, 174, C.red),
  streamer(162, 174, C.yellow),
  [eagle, 140, 95],
  spars('M140 72V178M14 50L140 100L266 50'),
);
export const realEagle = mix(
  280,
  280,
  [eagle, 140, 95],
  line('M126 136l-8 54M154 136l8 54', C.yellow, 9),
  [e('snake'), 140, 216, 110],
  [e('feather'), 240, 170, 50],
  line('M120 26l14 7M160 26l-14 7', C.ink, 4),
);
/**
 * The links ride a sine wave and turn with its slope: at the first link that is 36 * 1.1 / 60 =
 * 0.66, about 33 degrees, close to the 34 used.
 */
const chain = (link: (i: number) => string): Art =>
  mix(
    380,
    190,
    many(6, (i) => move(link(i), 40 + i * 60, 90 + Math.sin(i * 1.1) * 36, 1, Math.cos(i * 1.1) * 34)),
  );
export const centipede = mix(
  440,
  190,
  [
    chain((i) => spars('M0-54V54') + oval(0, 0, 29, 29, i % 2 ? C.red : C.yellow) + oval(0, 0, 13, 13, C.jade)),
    250,
    95,
  ],
  [e('dragon-face'), 58, 84, 116],
);
export const sausages = chain(
  () =>
    line('M-38 0H38', C.paper, 6) +
    rect(-29, -19, 58, 38, '#c23b32', 19) +
    oval(-10, -5, 5, 3, C.blush) +
    oval(9, 6, 5, 3, C.blush) +
    oval(12, -8, 4, 3, C.blush),
);

/**
 * The red slices sit within 4 units of the spots on delta, so the yellow and red delta in the
 * prefab is its closest double.
 */
export const pizza = mix(
  240,
  280,
  line('M70 170q-14 40 0 80M168 170q14 30 0 60', C.butter, 9),
  path('M120 6L220 170Q120 200 20 170Z', C.yellow),
  line('M22 174Q120 204 218 174', C.oak, 28),
  oval(120, 76, 17, 17, C.red) + oval(84, 138, 19, 19, C.red) + oval(156, 134, 19, 19, C.red),
  [e('brown-mushroom'), 122, 150, 34],
  line('M104 108l14-4M138 102l8 8', C.green, 7),
);
export const exam = mix(220, 240, [
  mix(
    150,
    170,
    rect(0, 0, 150, 170, C.paper),
    line('M16 96H134M16 122H110M16 148H126', C.steel, 6),
    [word('8分', { color: C.red, size: 66 }), 76, 46],
    line('M104 112l26 26m0-26l-26 26', C.red, 6),
  ),
  110,
  120,
  150,
  38,
]);
export const shorts = mix(
  230,
  200,
  path('M40 30H190L222 170L134 186L115 106L96 186L8 170Z', C.rose),
  rect(38, 26, 154, 22, C.white, 6),
  [e('blossom'), 64, 122, 56],
  [e('blossom'), 166, 122, 56],
  [e('cherry-blossom'), 116, 74, 40],
  rect(54, 2, 15, 44, C.jade, 5) + rect(160, 2, 15, 44, C.yellow, 5),
);
export const wig = mix(
  220,
  190,
  path(
    'M14 150Q0 30 104 22Q214 20 208 150L188 122L180 160L160 92L138 112L128 84L100 108L88 78Q56 92 46 160L34 124Z',
    C.ink,
  ),
  line('M78 36L88 74M70 44Q36 66 28 112M96 44Q160 44 186 104M104 64Q130 64 146 84', C.steel, 4),
  move(
    rect(-44, -10, 88, 14, C.yellow, 6) +
      line(
        many(8, (i) => `M${i * 11 - 38} 0v20`),
        C.yellow,
        5,
      ),
    156,
    28,
    1,
    24,
  ),
  [mix(96, 52, rect(0, 0, 96, 52, C.paper, 8), [word('假发', { size: 40, color: C.red }), 48, 26]), 134, 158, 90, -14],
);
export const bag = mix(
  200,
  230,
  line('M46 100V30Q66 4 78 30V90M122 90V30Q136 4 154 30V100', '#ff6b62', 14),
  path('M30 80Q4 190 50 216L100 204L150 220Q198 190 170 80Z', '#ff6b62'),
  [word('谢谢\n惠顾', { color: C.white, size: 46 }), 100, 144],
);
export const saucer = mix(220, 220, [e('flying-saucer'), 110, 110, 216], [e('alien'), 104, 62, 56]);
export const dad = mix(260, 300, [
  doll('man', { wear: 'checked', on: ['square'], arms: ['cheer', 'cheer'], mood: 'terrified' }),
  130,
  150,
  190,
  24,
]);
export const brolly = mix(220, 220, [e('umbrella'), 110, 110, 200, 150]);

/**
 * The first arm is the one on the viewer's left. His raised hand comes second and so lies to the
 * right, where the GRANDPA point is, while the other three raise the first.
 */
export const grandpa = doll('grandpa', { hair: 'bald', arms: ['head', 'cheer'], mood: 'shout' });
export const girl = doll('girl', { arms: ['cheer', 'hip'], mood: 'laughing' });
export const boy = doll('boy', { arms: ['cheer', 'behind'], mood: 'cheeky' });
export const aunt = doll('aunt', { wear: 'flowery', arms: ['cheer', 'point'], mood: 'surprised' });

export const cover = photo(
  '#63bff0',
  [cloud(), 70, 70, 130],
  oval(150, 240, 240, 70, '#7cc24e'),
  line('M200 80Q170 140 106 158', C.white, 2),
  [diamond(C.red, C.yellow), 206, 80, 84, 20],
  [girl, 130, 160, 84],
);
