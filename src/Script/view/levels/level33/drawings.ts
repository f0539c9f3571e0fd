/*
 * Draws a fruit stall and the odd fruit hidden in it, each a play on a fruit's name. The stall is
 * composed of nine crates, some with a gap in the front row, and the posing fruit are drawn to the
 * same size so that they fill those gaps. Numbers here and places in the level's prefab depend on
 * each other: moving a crate, a gap or a string means moving what stands or hangs there.
 */
import {
  type Art,
  art,
  C,
  cropped,
  dark,
  doll,
  type EmojiName,
  emoji as e,
  faceOf,
  light,
  line,
  type Mood,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  silhouette,
  tag,
  word,
} from '#art/kit/index.ts';

/** Where fruit lies in the three tiers of crates, and where the counter's top is. */
export const [TOP, MIDDLE, LOW, COUNTER] = [272, -28, -328, -770];

/**
 * Width of fruit in the front row, used for the posing ones too, so that size does not give them
 * away. The back row is a little smaller, at 126.
 */
const FRUIT = 138;
/**
 * Drawn by hand at 138 square, so it appears at its natural size in the front row.
 */
const coconut = art(
  138,
  138,
  oval(69, 69, 58, 58, C.wood) + line('M40 44l6 14M66 28l2 14M94 44l-4 14M36 84l8 10M100 82l-8 12', dark(0.25), 5),
);
/** With a shade behind it, which sets it off from its neighbours. */
const shaded = (fruit: Art): Art => mix(100, 100, [silhouette(fruit, dark(0.3)), 50, 48, 106], [fruit, 50, 50, 100]);
/** One place in the front row is left `free` for whoever only poses as fruit. */
const crate = (fruit: Art, tag: string, free?: number): Art =>
  mix(
    460,
    290,
    rect(0, 40, 460, 230, C.walnut, 12) + rect(14, 54, 432, 200, '#5d3328', 8),
    ...[0, 1, 2, 3].map((i): Part => [shaded(fruit), 68 + i * 108, 78 + (i % 2) * 8, 126, i * 14 - 20]),
    ...[0, 1, 2].filter((i) => i !== free).map((i): Part => [shaded(fruit), 90 + i * 140, 160, FRUIT, i * 9 - 9]),
    rect(0, 218, 460, 72, C.oak, 8) + rect(0, 218, 460, 10, light(0.25), 5) + rect(90, 226, 280, 58, C.paper, 8),
    [word(tag, { size: 48, color: C.wine }), 230, 255],
  );
/**
 * Three to a tier, from left to right and top to bottom. The last number is the gap, counted from
 * 0; without one the row is full. Gap 2 of the apples lies at 275 + 370 - 230 = 415 in the stall,
 * which is -335 from its middle at 750, the x at which the singer is placed. The peaches' gap
 * stays empty, as their odd one hangs on a rope elsewhere.
 */
const crates = [
  crate(e('red-apple'), '苹果5元', 2),
  crate(e('kiwi-fruit'), '奇异果6元', 1),
  crate(e('strawberry'), '草莓9元', 0),
  crate(e('mango'), '芒果8元', 0),
  crate(e('tangerine'), '甜过初恋'),
  crate(coconut, '椰子7元', 2),
  crate(e('peach'), '蜜桃6元', 1),
  crate(e('pear'), '雪梨3元', 0),
  crate(e('avocado'), '今日特价', 0),
];
/**
 * Later parts cover earlier ones: the shelf boards hide the crates' lower edges, and the awning
 * hides the tops of the strings. The strings' x less 750 gives the places of the hanging fruit,
 * for example 850 - 750 = 100 for the banana friends.
 */
export const stall = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#9fd3c0') + many(10, (i) => rect(i * 150, 0, 6, 1800, dark(0.05))),
  rect(0, 1290, 1500, 400, '#bfe3d2') +
    line(many(15, (i) => `M${i * 100} 1300v380`) + many(4, (i) => `M0 ${1300 + i * 100}h1500`), light(0.6), 5),
  ...crates.map((one, i): Part => [one, 275 + (i % 3) * 475, 555 + Math.floor(i / 3) * 300]),
  many(3, (i) => rect(0, 698 + i * 300, 1500, 16, C.wood)),
  line(
    many(6, (i) => `M${[150, 360, 570, 850, 1140, 1350][i]} 120v96`),
    C.walnut,
    6,
  ),
  many(15, (i) => path(`M${i * 100} 0h100v110a50 50 0 0 1-100 0z`, i % 2 ? C.paper : C.jade)),
);
/**
 * At its full width of 1500 it is 130 high. Standing at -900, it has its top at -770, which is
 * COUNTER.
 */
export const counter = art(
  1500,
  130,
  rect(0, 0, 1500, 130, C.wood) + rect(0, 0, 1500, 30, C.oak) + rect(0, 30, 1500, 10, dark()),
);
export const notice = tag('卖不掉的\n今晚榨汁', C.wine);
/**
 * One doll for both the sleeper and the cover, so that the man looks the same in each.
 */
const grocer = doll('uncle', { wear: 'apron', hair: 'curly', on: ['stubble'], colors: [C.jade, C.navy, C.walnut] });
export const sleeper = cropped(
  mix(300, 320, [grocer.as({ mood: 'asleep', arms: ['cross', 'cross'] }), 140, 190, 300], [e('zzz'), 262, 60, 66]),
);
/**
 * The juice has the jug's lower corners, and its upper ones lie on the slanting sides: at height
 * 104 the left side has come from 20 to about 29.
 */
export const juicer = art(
  180,
  290,
  line('M140 60q46 0 30 60q-8 22-40 24', C.steel, 12) +
    path('M20 30H150L130 196H40z', '#e6f6ff') +
    path('M29 104H141L130 196H40z', C.orange) +
    rect(12, 12, 146, 24, C.navy, 10) +
    path('M34 196H136L156 290H14z', C.red) +
    oval(85, 246, 20, 20, C.paper) +
    line('M44 50l8 90', light(0.7), 8),
);

/** In a crate: as large as its neighbours, and sunk behind the board as they are. */
const posing = (fruit: Part, before: (Part | string)[], ...after: (Part | string)[]): Art =>
  cropped(mix(190, 180, ...before, fruit, ...after));
/**
 * The centre at 122 with half of 138 below it reaches 191, and the crop at 180 takes off 11. In
 * the crate, fruit centred at 160 reaches 229 and the board starts at 218, which hides the same
 * 11.
 */
const lies = (fruit: EmojiName, turn = 0): Part => [e(fruit), 95, 122, FRUIT, turn];

/**
 * The band ends at x 34 and 156, the middles of the two ear pieces.
 */
export const singer = posing(
  lies('red-apple'),
  [],
  [faceOf('happy'), 95, 132, 78],
  line('M34 122C34 44 156 44 156 122', C.navy, 11),
  rect(22, 106, 24, 50, C.navy, 11),
  rect(144, 106, 24, 50, C.navy, 11),
  [e('musical-note'), 164, 50, 48],
);
/**
 * Tail and ears come before the fruit, so that it covers their inner ends. The face has its brown
 * changed to green to suit the kiwi.
 */
export const macaque = posing(
  lies('kiwi-fruit'),
  [
    line('M140 130Q186 96 164 56Q144 34 134 62', C.wood, 12),
    oval(28, 112, 22, 24, C.wood) +
      oval(162, 122, 22, 24, C.wood) +
      oval(26, 112, 11, 13, C.blush) +
      oval(165, 122, 11, 13, C.blush),
  ],
  [e('monkey-face', { '#a56953': '#86b93a' }), 95, 120, 104],
);
/**
 * Fruit and face are turned separately, the face by a full 180, so it stands on its head.
 */
export const unlucky = posing(
  lies('strawberry', 135),
  [],
  [faceOf('cry'), 95, 120, 70, 180],
  [e('cloud-with-rain'), 95, 40, 86],
);
export const busy = posing(
  lies('mango'),
  [],
  [faceOf('nervous'), 98, 120, 72],
  [e('telephone-receiver'), 156, 108, 64, 60],
  [e('laptop'), 56, 158, 76],
);
/**
 * The coconut is no emoji, so its place is written out with the same numbers that lies uses.
 */
export const grandpa = posing(
  [coconut, 95, 122, FRUIT],
  [],
  path('M46 128Q95 140 144 128Q146 178 95 190T46 128', C.white),
  [faceOf('smug'), 95, 122, 80],
  line('M58 94q14-10 28 0M104 94q14-10 28 0', C.white, 9) + line('M70 144q13 10 25 0q13 10 25 0', C.silver, 7),
);
export const duck = posing(
  lies('pear'),
  [path('M136 150L180 112L172 156z', '#c3d94a')],
  path('M78 96Q30 92 26 108Q40 122 80 116z', C.orange) +
    oval(92, 92, 7, 8, C.ink) +
    line('M96 136q22 26 44 0', dark(0.3), 6) +
    path('M122 70q14 18 0 24q-14-6 0-24', C.blue),
);
/**
 * The horns are stroked twice along one path, 21 wide in dark and 12 in light, which leaves an
 * outline of 4.5 on either side.
 */
export const cow = posing(
  lies('avocado', -10),
  [
    line('M66 78Q30 72 38 28M124 78Q160 72 152 28', '#6b3f2a', 21) +
      line('M66 78Q30 72 38 28M124 78Q160 72 152 28', '#f6e3b4', 12),
    path('M56 96Q16 84 24 116Q44 126 62 110zM134 96Q174 84 166 116Q146 126 128 110z', C.green),
  ],
  oval(80, 98, 6, 7, C.ink) +
    oval(110, 98, 6, 7, C.ink) +
    oval(95, 150, 17, 17, 'none', { stroke: C.yellow, 'stroke-width': 7 }),
);

/**
 * The arm points to the right, so a mirrored copy beside it reaches back towards it.
 */
const banana = (mood: Mood): Art =>
  art(
    170,
    240,
    line('M98 150Q130 150 166 146', C.amber, 15) +
      path('M52 12h30l4 30Q150 96 112 196Q98 232 60 226Q28 218 34 200Q84 140 50 44z', C.yellow) +
      path('M52 12h30l2 18H50z', C.walnut) +
      path('M36 208Q88 150 62 50Q98 110 66 226Q40 224 36 208', light(0.35)) +
      put(faceOf(mood), 90, 128, 70),
  );
/**
 * The bananas stand 80 to either side of x 165, the second mirrored, and the handshake covers the
 * place where their arms meet.
 */
export const friends = mix(
  330,
  260,
  line('M66 34L165 4L264 34', C.walnut, 7),
  [banana('happy'), 85, 140, 170],
  [banana('wink'), 245, 140, 170, 0, true],
  [e('handshake'), 165, 168, 84],
);
/**
 * The same outline as the banana with a face, so that an ordinary bunch resembles the odd pair.
 */
const finger = art(
  170,
  240,
  path('M52 12h30l4 30Q150 96 112 196Q98 232 60 226Q28 218 34 200Q84 140 50 44z', C.yellow, {
    stroke: C.amber,
    'stroke-width': 5,
  }) + path('M52 12h30l2 18H50z', C.walnut),
);
export const bunch = mix(240, 250, [finger, 160, 122, 165, -16], [finger, 134, 126, 170], [finger, 96, 124, 165, 18]);

/**
 * The dashed line over the solid one, 1 drawn and 16 left out, gives the rope its marks.
 */
export const runaway = mix(
  220,
  330,
  line('M110 0V326', '#b8803f', 15) + line('M110 4V322', '#f0cf94', 9, { 'stroke-dasharray': '1 16' }),
  line('M70 150Q60 100 106 84M150 150Q160 116 114 108M84 250l-30 30-22-6M136 250l16 40 28 4', C.ink, 9),
  [e('peach'), 110, 190, 160],
  [faceOf('nervous'), 110, 204, 92],
);
/**
 * The car comes last and covers the lower part of the cherries, so they seem to sit in it.
 */
export const cherries = mix(
  320,
  230,
  [e('cherries'), 150, 84, 180],
  [faceOf('happy'), 106, 120, 66],
  [faceOf('laughing'), 194, 120, 66],
  [e('racing-car'), 160, 104, 316],
);
/**
 * Goes once round in 44 steps of 0.1428, about a full turn of 6.283. Long and short reaches
 * alternate, which makes 22 spikes. The first point is 200 + 104 * 1.06, rounded to 310, and 140.
 * The path is left open here and closed where it is used.
 */
const spikes = many(44, (i) => {
  const [angle, reach] = [i * 0.1428, i % 2 ? 86 : 104];
  return `${i ? 'L' : 'M'}${Math.round(200 + Math.cos(angle) * reach * 1.06)} ${Math.round(140 + Math.sin(angle) * reach)}`;
});
export const tourist = mix(
  320,
  270,
  line('M200 10V60', C.walnut, 18),
  line('M176 220v44h-20M226 220v44h20M110 150L70 134', C.ink, 10),
  path(`${spikes}z`, '#a3ad2f'),
  oval(200, 140, 76, 72, '#c9cf55'),
  [faceOf('moved'), 206, 146, 122],
  [e('luggage'), 60, 202, 136],
);
/**
 * Drawn round its own origin, then turned and moved, so x and y give the place about which it
 * turns. Both paths share the transform, which keeps the leaf on the tip.
 */
const scale = (x: number, y: number, turn: number): string => {
  const at = { transform: `translate(${x} ${y}) rotate(${turn})` };
  return (
    path('M-20 20Q-24-30 0-50Q24-30 20 20z', C.rose, at) + path('M-12-24Q-8-44 0-50Q8-44 12-24Q0-10-12-24', C.leaf, at)
  );
};
/**
 * The belly is painted over the lower part of the head. The lower row of scales comes first, so
 * the upper one overlaps it. Turns spread from the middle: -12, 0, 12 below and -24, -8, 8, 24
 * above.
 */
export const dragon = mix(
  330,
  290,
  oval(120, 196, 96, 90, C.rose),
  [e('dragon-face'), 140, 104, 190, 0, true],
  path('M30 170Q120 240 210 170Q226 286 120 286T30 170', C.rose),
  many(3, (i) => scale(64 + i * 56, 262, i * 12 - 12)),
  many(4, (i) => scale(42 + i * 52, 214, i * 16 - 24)),
  [e('fire'), 274, 130, 110, 90],
);

/**
 * Six scallops of 50 make up the width of 300, in the colours of the stall's awning.
 */
export const cover = photo(
  '#ffe3a0',
  [grocer.as({ mood: 'suspicious', arms: ['hip', 'peer'], holds: { right: 'magnifier' } }), 150, 160, 180],
  rect(0, 206, 300, 40, C.oak),
  [e('watermelon'), 62, 184, 70],
  [e('pineapple'), 244, 170, 84],
  many(6, (i) => path(`M${i * 50} 0h50v30a25 25 0 0 1-50 0z`, i % 2 ? C.paper : C.jade)),
);
