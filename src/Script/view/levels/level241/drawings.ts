/*
 * Draws the pictures of the level: the yard behind everything, a hut in two loose pieces, the
 * animals, the finds and the small cover photo. Small helpers build the pairs that must look
 * alike, such as plain hay and saffron or a rock and a gem on a jar, so that a find differs from
 * its harmless twin only in the telling detail. Coordinates run from the top left corner with y
 * downwards, and later layers lie over earlier ones. The prefab gives each picture its place and
 * size in the level.
 */
import {
  type Art,
  art,
  banknotes,
  bubble,
  C,
  cloud,
  dark,
  doll,
  emoji as e,
  earthStove,
  faceOf,
  fence,
  hut,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  rect,
  stand,
  steam,
  tag,
  word,
} from '#art/kit/index.ts';

/**
 * One straw colour for the roof, the hay and both straw hats, so that the bodyguard's hat matches
 * the scarecrow's.
 */
const STRAW = '#e3b45c';
const GOLD = '#ffcf33';

/** A farmyard on a cliff above the sea. A leash leads into the water, and under the hut lies a landing pad. */
export const yard = mix(
  1500,
  1800,
  rect(0, 0, 1500, 300, '#ffe3b8') + oval(1240, 250, 120, 120, '#ffb36b'),
  [cloud(), 880, 110, 240],
  [cloud(), 150, 90, 200],
  rect(0, 260, 1500, 700, '#4fb4dd') + rect(0, 260, 1500, 50, '#7ccbe8'),
  line(
    many(12, (i) => `M${860 + ((i * 197) % 560)} ${340 + i * 36}q20-16 40 0t40 0`),
    light(0.55),
    7,
  ),
  oval(1190, 600, 190, 56, 'rgba(20,70,130,0.25)'),
  path('M0 300Q420 230 760 380Q900 480 880 660Q960 800 1500 810V1800H0z', '#a9765a'),
  path('M0 280Q400 210 730 370Q860 470 830 680Q900 850 1500 860V1800H0z', '#9ccb62'),
  path('M0 900Q500 800 900 930T1500 980V1470Q700 1400 0 1470z', '#ecd2a0'),
  oval(410, 700, 300, 76, '#6c7391') + oval(410, 700, 260, 58, 'none', { stroke: C.yellow, 'stroke-width': 10 }),
  line('M350 672l-16 56M470 672l16 56M342 700h136', C.white, 14),
  rect(30, 1560, 760, 230, '#8a5a3c', 50) + line('M70 1745h680', dark(0.25), 16),
  line('M1000 830Q1060 720 1130 690T1190 600', C.red, 12) + rect(988, 800, 24, 110, C.walnut, 6),
  [tag('咪咪要点鱼干', C.wood), 815, 830, 320],
  line(
    many(14, (i) => `M${60 + ((i * 331) % 1380)} ${1000 + ((i * 97) % 420)}h26`),
    dark(0.1),
    8,
  ),
  [e('sailboat', { '#00a6ed': 'none' }), 1400, 330, 100],
  stand(fence(C.oak), 1010, 1570, 340),
  stand(fence(C.oak), 1340, 1570, 340),
  stand(e('wood'), 60, 1150, 100),
);

// The hut
export const wall = mix(
  640,
  330,
  line('M90 60L14 320M550 60l76 260', C.oak, 16),
  rect(70, 0, 500, 320, '#cf9f68') + rect(70, 0, 500, 40, dark(0.18)),
  rect(130, 110, 130, 210, C.walnut, 6) +
    rect(370, 100, 130, 110, C.night) +
    line('M360 120l150 70M360 190l150-76', C.oak, 20),
  line('M316 40v280', dark(0.3), 4, { 'stroke-dasharray': '14 12' }),
  many(3, (i) => rect(282, 80 + i * 80, 68, 24, light(0.6))),
  path('M570 250v70h-80z', '#f5e3c0'),
  [word('此面朝外', { color: C.wine }), 424, 254, 176, -6],
);
/**
 * A drawing of its own, since the script moves roof and wall to different places. It is 760 wide
 * against 640 for the wall and so hangs over on both sides. The straw lines start 30 apart at the
 * top and end 52 apart at the foot, which fans them out with the slope.
 */
export const roof = mix(
  760,
  260,
  rect(0, 96, 760, 18, C.navy, 9) + rect(0, 96, 46, 18, C.red, 9) + rect(714, 96, 46, 18, C.red, 9),
  path('M70 250L210 20H550L690 250z', STRAW),
  line(
    many(11, (i) => `M${230 + i * 30} 50L${120 + i * 52} 236`),
    dark(0.14),
    7,
  ),
  rect(440, 110, 110, 80, C.blue, 6) + line('M450 120h90v60h-90z', C.white, 4, { 'stroke-dasharray': '8 10' }),
);
export const helicopter = mix(520, 470, [e('helicopter'), 260, 235, 500]);

// The pet
export const whale = mix(
  400,
  380,
  [e('spouting-whale'), 200, 190, 370],
  line('M200 170q30 90-10 180', C.red, 22),
  [e('bell'), 196, 340, 64],
  [tag('咪咪', C.rose), 290, 300, 130, -8],
);
/**
 * One dried fish, hung by the head at y 62 with its tail ending at y 216. Everything is measured
 * from x, so the fish can be repeated along a string.
 */
const dried = (x: number): string =>
  path(`M${x} 62q44 50 6 120l20 34h-52l20-34q-38-70 6-120`, '#c9cfdc') +
  line(`M${x - 15} 104q15 10 30 0M${x} 120v46`, C.navy, 4) +
  oval(x + 4, 88, 5, 5, C.ink);
/**
 * The fish hang at x 35, 95 and 155, just where the three strings end. The step of 60 and the
 * string path have to change together.
 */
export const fish = art(190, 220, line('M95 0v64M35 66L95 30l60 36', C.paper, 6) + many(3, (i) => dried(35 + i * 60)));
export const rack = art(280, 320, line('M20 314L34 20M260 314L246 20M8 36H272', C.walnut, 16));

// The yard
const stack = (color: string): string =>
  path('M10 210Q10 30 110 14Q210 30 210 210z', color) +
  line(
    many(7, (i) => `M${80 + i * 10} 50Q${40 + i * 23} 110 ${32 + i * 26} 196`),
    dark(0.2),
    6,
  );
/**
 * The same mound as the saffron, in the same 220 by 214 box, so only the colour and what lies on
 * top tell the two apart.
 */
export const hay = art(220, 214, stack(STRAW));
/**
 * Each petal is drawn 28 above the origin and then turned about the point 50, 66. The turns run
 * from -72 to 72 degrees in steps of 36, which opens the petals like a fan. The red threads come
 * last and lie over them.
 */
const crocus = art(
  100,
  100,
  many(5, (i) => move(oval(0, -28, 16, 30, C.violet), 50, 66, 1, i * 36 - 72)) +
    line('M50 66L32 20M50 66V12M50 66l18-46', C.red, 6),
);
export const saffron = mix(
  220,
  214,
  stack('#d9502e'),
  [crocus, 110, 50, 110],
  [tag('300元/克', C.plum), 110, 160, 212, -6],
);
/**
 * Post, crossbar, coat and head of a scarecrow. The head is centred on x 120, and the straw hat,
 * which runs from 40 to 200, relies on that.
 */
const crow = (head: string, coat: string): string =>
  rect(112, 150, 16, 210, C.walnut) +
  rect(0, 164, 240, 14, C.walnut, 6) +
  path('M24 150H216V196H170V290H70V196H24z', coat) +
  oval(120, 100, 54, 54, head);
const strawHat = path('M40 74L120 8L200 74z', STRAW);
export const scarecrow = art(
  240,
  360,
  crow(C.butter, '#7c8fb5') +
    strawHat +
    line('M92 96l16 16m0-16l-16 16M134 96l16 16m0-16l-16 16M104 132h32', C.walnut, 5) +
    rect(124, 230, 34, 34, C.pink),
);
/**
 * The crossbar is laid down before the man, so it seems to run behind his back and he passes for a
 * scarecrow. His markup goes in unplaced, which means the hat and the white coil are fitted to the
 * doll's own coordinates and must follow if the doll changes.
 */
export const bodyguard = mix(
  300,
  450,
  rect(0, 236, 300, 16, C.walnut, 6),
  doll('man', {
    wear: 'suit',
    colors: [C.ink],
    on: ['sunglasses'],
    arms: ['reach', 'reach'],
    mood: 'bored',
    build: 'stout',
  }).svg,
  path('M30 110L150 14L270 110z', STRAW) + line('M232 170q16 16 0 26t0 26', C.white, 5),
);
export const suitor = doll('man', { wear: 'rags', hair: 'slick', arms: ['shrug', 'shrug'], mood: 'nervous' });
export const claim = mix(340, 160, [bubble('left', 330, 104), 170, 78], [word('我家真的穷', { size: 54 }), 170, 54]);
/**
 * Two thick red books, each 84 high and set 88 apart, the lower one shifted right by 10. The paper
 * strip starts at 250 and is 18 wide, so it stays inside the cover, which ends at 270.
 */
const deeds = many(
  2,
  (i) => rect(20 + i * 10, 380 + i * 88, 250, 84, C.wine, 5) + rect(250 + i * 10, 388 + i * 88, 18, 68, C.paper),
);
const date = doll('woman', {
  wear: 'dress',
  colors: [C.jade],
  posture: 'sit',
  arms: ['lap', 'chin'],
  mood: 'suspicious',
});
/**
 * The books are drawn first so that she sits in front of them, and the gold words come last to
 * stay readable on the lower cover.
 */
export const onDeeds = mix(300, 560, deeds, stand(date, 150, 440), [
  word('房产证', { size: 64, color: GOLD }),
  142,
  510,
]);
/**
 * Stands upside down from y 212 to 290, with its foot ring on top to carry the short table leg.
 */
const upturnedBowl =
  rect(246, 212, 56, 18, '#2f5fc4', 4) +
  path('M210 290Q212 226 250 224H298Q336 226 338 290Z', C.white, { stroke: '#2f5fc4', 'stroke-width': 5 }) +
  line('M226 250Q250 262 274 250T322 250M214 278H334', '#2f5fc4', 7);
/**
 * The left leg reaches y 290 but the right one stops at 216. The bowl fills the missing 74 and,
 * being drawn later, hides the last bit of the leg. Changing the length of a leg means moving the
 * bowl too.
 */
export const table = mix(
  340,
  290,
  rect(30, 100, 24, 190, C.wood) + rect(262, 100, 24, 116, C.walnut) + rect(0, 84, 340, 30, C.oak, 8),
  upturnedBowl,
  [e('teapot'), 110, 44, 110],
  [e('roasted-sweet-potato'), 240, 54, 84],
  [e('sparkles'), 196, 220, 56],
);
/**
 * One bundle lies near the flames and two are piled at the right as a supply. The map yields plain
 * number lists, hence the assertions and the declared Part type. The fire is the last layer, so it
 * burns in front of the money.
 */
export const stove = mix(
  320,
  330,
  stand(earthStove(), 150, 326, 290),
  [steam(), 150, 60, 90],
  ...[
    [120, 296, -10],
    [262, 296, 0],
    [258, 262, -8],
  ].map(([x, y, turn]): Part => [banknotes(), x!, y!, 116, turn]),
  [e('fire'), 100, 250, 100],
);
const crock = path('M40 90H160Q210 170 156 250H44Q-10 170 40 90', '#8f4f3a') + rect(32, 78, 136, 24, '#6f3a2b', 10);
/**
 * The weight is the first layer, so the crock hides its lower part and it seems to press down into
 * the jar. Passing it in keeps the harmless jar and the find equal in all but the weight.
 */
const pickles = (weight: Part): Art =>
  mix(200, 254, weight, crock, [word('咸菜', { size: 50, color: C.butter }), 100, 172]);
export const jar = pickles([e('rock'), 100, 52, 110]);
export const gemJar = pickles([e('gem-stone'), 100, 50, 124]);

// The beds and the hens
const tops = line('M90 90Q50 60 44 20M90 90V10M90 90q40-30 46-70', C.green, 20);
export const radish = art(
  180,
  260,
  tops + path('M46 110Q90 56 134 110Q134 210 90 256Q46 210 46 110', C.paper) + line('M60 140h26M96 180h22', dark(), 5),
);
/**
 * Has the leaves of the radish and the same 180 by 260 box, so it blends into the row. The red
 * berries, the forked roots and the face give it away.
 */
export const ginseng = mix(
  180,
  260,
  tops + many(5, (i) => oval(66 + i * 12, 24 + (i % 2) * 14, 11, 11, C.red)),
  line('M70 150Q30 160 14 200M110 150q40 10 56 50M78 190Q70 230 44 254M102 190q8 40 34 64', '#efcd92', 18) +
    oval(90, 140, 42, 62, '#efcd92'),
  [faceOf('happy'), 90, 130, 74],
  line('M58 172q32 14 64 0', C.red, 8),
);
/**
 * Serves both as a plain bird and as a decoy in the prefab, so a change here shows in both.
 */
export const hen = e('rooster');
export const peacock = mix(240, 240, [e('peacock'), 120, 120, 240]);
/**
 * The grains sit 20 apart from x 30 to 490, and every second one is 4 lower, so the row looks
 * poured and not ruled.
 */
export const trough = mix(
  520,
  90,
  path('M0 20H520L490 90H30z', C.wood) + many(24, (i) => oval(30 + i * 20, 16 + (i % 2) * 4, 12, 9, C.yellow)),
  [word('自家土鸡', { size: 48, color: C.paper }), 260, 56],
);

/**
 * Shows only the suitor, a hut and the landscape, and so gives none of the finds away. The grass
 * starts 10 above the lower edge of the sea, which leaves no gap between them.
 */
export const cover = photo(
  '#ffe3b8',
  rect(0, 120, 300, 60, '#4fb4dd') + rect(0, 170, 300, 90, '#9ccb62'),
  [hut(), 196, 130, 170],
  [suitor, 86, 170, 130],
);
