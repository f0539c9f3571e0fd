/*
 * Draws the people, the park, the oddities to be found and the pages of a level about a dubious
 * mountain park. Pictures that replace one another share a builder or a size, so that a swap
 * changes the content and not the outline. Later pieces are painted over earlier ones, which is
 * how doors, mud and baskets hide what lies behind them. The prefab places the pictures on the
 * park, and the ending and the cover reuse several of them.
 */
import {
  type Art,
  art,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  faded,
  glow,
  grave,
  letters,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  pine,
  put,
  rect,
  word,
} from '#art/kit/index.ts';

const [DUSK, HILL, PILLAR, TILE, GOLD] = ['#6a4a8c', '#3f7a6c', '#b8342c', '#2f4858', '#f2b632'];

// ---- People
export const seller = doll('woman', {
  hair: 'bob',
  hat: ['cap', C.jade],
  wear: 'blazer',
  colors: [C.jade],
  mood: 'bored',
  arms: ['hold', 'show'],
});
/**
 * Kept apart from the seller because two places need it: the prefab uses it as her second mood,
 * and the ending spreads it into a ghostly variant with other arms.
 */
export const trueFace = { hair: 'long', skin: '#cfe6df', eyes: 'ghost', mood: 'haunting' } as const;
export const youth = doll('man', {
  hair: 'curly',
  hat: ['bucket', C.butter],
  wear: 'hoodie',
  colors: [C.blue],
  mood: 'sleepy',
  facing: 'left',
});
export const auntie = doll('aunt', { on: ['sunglasses'], colors: [C.rose], arms: ['point', 'down'], mood: 'sulky' });
export const sister = doll('aunt', {
  hairColor: '#c9502e',
  hat: ['scarf', C.yellow],
  wear: 'flowery',
  colors: [C.violet],
  arms: ['hold', 'hip'],
  mood: 'smug',
});
export const vendor = doll('uncle', {
  wear: 'apron',
  hat: 'straw',
  on: ['stubble'],
  arms: ['down', 'show'],
  holds: { right: 'swatter' },
  mood: 'greedy',
});
/**
 * One drawing serves both the auntie in the prefab and the robber below, so the stolen bag is
 * recognisably hers.
 */
export const bag = e('handbag');

// ---- The park
const roof = (x: number, y: number, w: number) =>
  path(`M${x - w / 2 - 50} ${y - 24}q50 10 90-56h${w - 80}q40 66 90 56l-30 44h${-w - 40}z`, TILE) +
  rect(x - w / 2 + 20, y - 92, w - 40, 18, GOLD, 9);
/**
 * Here x is the middle of the post: the shaft is 18 wide and therefore starts at x - 9.
 */
const post = (x: number) =>
  rect(x - 9, 1200, 18, 130, GOLD) + oval(x, 1196, 20, 20, GOLD) + oval(x, 1332, 40, 12, GOLD);
/**
 * One string of shapes, painted from the sky forward. The ropes start at x 520, 750, 980 and 1210
 * and span 230, so they end at 1440; the five posts stand at those same joints and come last to
 * cover the rope ends. The dashed ring for the head of the queue has its middle at x 560, which is
 * 190 left of the park's middle at 750. That agrees with the x of -190 the prefab gives to 小哥 and
 * 大妈插队, so moving one means moving the others.
 */
export const park = art(
  1500,
  1800,
  rect(0, 0, 1500, 900, DUSK) +
    rect(0, 170, 1500, 700, '#a85f94') +
    rect(0, 320, 1500, 600, '#ee8f86') +
    oval(760, 330, 120, 120, '#ffd9a0') +
    path('M380 520L590 180L720 360L860 270L1050 520z', '#7d5a96') +
    path('M0 60Q150 10 300 90L420 260L540 620L800 900H0z', '#5d6480') +
    path('M1500 230Q1250 250 1080 420T700 700V900H1500z', HILL) +
    path('M0 620Q400 520 750 660T1500 640V1000H0z', '#356858') +
    line('M330 110L1500 30', C.night, 6) +
    put(pine('#27503f'), 60, 560, 170) +
    put(pine('#27503f'), 440, 560, 150) +
    put(pine('#27503f'), 1450, 330, 130) +
    rect(0, 760, 520, 210, '#d8c6c0') +
    rect(980, 760, 520, 210, '#d8c6c0') +
    rect(0, 736, 520, 40, TILE, 12) +
    rect(980, 736, 520, 40, TILE, 12) +
    rect(0, 950, 1500, 850, '#b9a0a0') +
    path('M700 660H800L960 950L1400 1800H300L540 950z', '#d2bab0') +
    line('M0 1060H1500M0 1210H1500M0 1400H1500M0 1640H1500M680 700H820M650 760H850M610 830H890', dark(0.08), 8) +
    rect(490, 500, 56, 470, PILLAR, 8) +
    rect(954, 500, 56, 470, PILLAR, 8) +
    rect(474, 930, 88, 50, C.lilac, 10) +
    rect(938, 930, 88, 50, C.lilac, 10) +
    roof(750, 430, 560) +
    put(e('red-paper-lantern'), 445, 500, 100) +
    put(e('red-paper-lantern'), 1055, 500, 100) +
    oval(560, 1715, 150, 42, 'none', { stroke: C.yellow, 'stroke-width': 12, 'stroke-dasharray': '30 18' }) +
    letters('排队第一位', 590, 1755, 44, C.wine) +
    rect(30, 1270, 380, 520, '#f0dcc0', 10) +
    rect(60, 1310, 320, 270, '#3a2f4e', 16) +
    roof(220, 1262, 340) +
    path('M520 980h110l-14 86h-82z', C.blue) +
    many(4, (i) => line(`M${520 + i * 230} 1210q115 90 230 0`, PILLAR, 14)) +
    many(5, (i) => post(520 + i * 230)),
);
/** The front of the booth; the poster hides how the park really looks. */
export const counter = mix(
  400,
  230,
  rect(10, 10, 380, 220, '#f0dcc0'),
  rect(0, 0, 400, 30, C.walnut, 10),
  rect(70, 50, 260, 150, '#9a8f86', 6),
  path('M90 180Q200 60 310 180z', '#6b5644'),
  letters('实景', 120, 84, 44, C.white),
);
/**
 * Wide enough to hide the photo on the counter, which is 260 by 150, when the prefab lays the
 * poster over it.
 */
export const poster = mix(
  300,
  180,
  rect(0, 0, 300, 180, C.white, 6),
  rect(10, 10, 280, 160, C.sky),
  [e('mount-fuji'), 216, 96, 146],
  [e('rainbow'), 70, 60, 96],
  [word('人间仙境', { size: 56, color: C.white, edge: [C.wine, 12] }), 150, 136],
);
export const hours = mix(
  340,
  170,
  line('M70 0v40M270 0v40', C.walnut, 10),
  rect(0, 30, 340, 140, C.paper, 12),
  letters('入园时间', 170, 68, 48),
  letters('半夜12点起', 170, 128, 54, C.wine),
);
/**
 * A gold frame 12 wide runs round the ground: 480 - 24 = 456 and 170 - 24 = 146. Extra pieces come
 * after the name and so cover it, which the muddy sign relies on.
 */
const plaque = (name: string, ground: string, color: string, ...more: string[]) =>
  mix(
    480,
    170,
    rect(0, 0, 480, 170, GOLD, 12),
    rect(12, 12, 456, 146, ground, 8),
    [word(name, { size: 104, font: 'brush', color }), 240, 85],
    ...more,
  );
/**
 * Four characters of size 104 take 416, so the name starts near x 32 and its third character spans
 * about 240 to 344. The mud lies over that stretch, and the pink character at x 294 sits on top of
 * it.
 */
export const muddySign = plaque(
  '仙山乐园',
  '#1f5e8c',
  C.butter,
  path('M244 24q50-20 100 4q16 60-4 112q-6 30-16 2q-24 8-40 0q-8 38-20 0q-34-10-20-118z', '#7a5a3c'),
  put(word('乐', { size: 88, color: C.pink }), 294, 82, undefined, 12),
);
/**
 * Comes from the same builder as the muddy sign, so wiping changes the name without moving the
 * frame.
 */
export const trueSign = plaque('仙山陵园', '#1b1830', C.white);
/**
 * The strands are at the top and the handle points down. The script turns the mop by 180 degrees
 * before it wipes, which brings the strands below.
 */
export const mop = mix(
  170,
  340,
  rect(76, 90, 18, 250, C.oak, 9),
  line('M85 96Q20 70 16 20M85 96Q46 56 48 12M85 96V8M85 96Q124 56 122 12M85 96Q150 70 154 20', C.mist, 22),
  rect(58, 84, 54, 28, C.red, 8),
);

/**
 * The contents go between the wall and the roof, so roof, lettering and crown stay on top. They
 * should fit the doorway, 192 by 230 with its corner at 44, 150.
 */
const privy = (...inside: string[]) =>
  mix(
    280,
    380,
    rect(14, 80, 252, 300, GOLD, 8),
    rect(44, 150, 192, 230, '#9fc4e8'),
    ...inside,
    path('M0 90Q140-60 280 90z', GOLD),
    letters('豪华厕所', 140, 112, 52, C.wine),
    [e('crown'), 140, 44, 70],
  );
/**
 * The closed door fills the whole doorway. As the front layer in the prefab it hides the pit until
 * the script switches it off.
 */
export const palace = privy(
  rect(44, 150, 192, 230, C.wine),
  line('M80 156V374M140 156V374M200 156V374', dark(0.25), 8),
  letters('WC', 140, 250, 76, GOLD),
);
/**
 * Shares the doorway and roof with the palace, so only the inside seems to change once the front
 * is gone.
 */
export const pit = privy(
  rect(44, 270, 192, 110, '#8a6a48'),
  oval(140, 330, 56, 32, C.night),
  rect(66, 286, 36, 88, C.oak),
  rect(178, 286, 36, 88, C.oak),
  put(e('fly'), 110, 220, 64),
  put(e('fly'), 184, 196, 50),
  line('M140 290q-18-20 0-40', C.leaf, 8),
);
export const sparkle = e('sparkles');
export const fee = mix(
  190,
  260,
  rect(86, 130, 18, 130, C.walnut),
  rect(0, 0, 190, 150, C.white, 12),
  letters('进门免费', 95, 42, 44, C.jade),
  letters('出门50', 95, 106, 50, C.red),
);

export const monkey = e('monkey');
/**
 * The monkey is 230 wide here and the prefab shows the picture at 230, close to the 200 of the
 * meek monkey, which makes the two interchangeable.
 */
export const robber = mix(
  240,
  240,
  [e('monkey'), 120, 120, 230],
  [e('sunglasses'), 86, 62, 104],
  [bag, 70, 180, 120, 12],
);
/**
 * The body is the same for both wearers; only the head, placed at 130, 96, and the extras differ.
 * Changing from panda to performer therefore looks like taking off the head.
 */
const suit = (head: Art, ...more: string[]) =>
  mix(
    260,
    360,
    oval(130, 250, 94, 96, C.white),
    oval(66, 330, 46, 30, C.night),
    oval(194, 330, 46, 30, C.night),
    line('M40 250Q50 170 130 172T220 250', C.night, 46),
    line('M130 196V326', C.steel, 7, { 'stroke-dasharray': '3 11' }),
    rect(122, 206, 16, 30, C.amber, 5),
    [head, 130, 96, 190],
    ...more,
  );
export const panda = suit(e('panda'));
/**
 * The panda's head returns as an extra, smaller and tilted, at 200, 270, where it seems to be held
 * under the arm.
 */
export const performer = suit(
  e('man-bald-light'),
  put(e('panda'), 200, 270, 120, 20),
  put(e('sweat-droplets'), 36, 40, 60, 0, true),
);
/**
 * The sticks stand at 54 + i * 86, that is 54, 140 and 226, the same x values as the three
 * insects. The box is painted afterwards and covers the lower ends of the sticks.
 */
export const grill = mix(
  280,
  230,
  rect(0, 0, 280, 120, C.butter, 14),
  many(3, (i) => line(`M${54 + i * 86} 130V8`, C.walnut, 7)),
  [e('cockroach'), 54, 54, 96],
  [e('mosquito'), 140, 54, 96],
  [e('cricket'), 226, 54, 96],
  rect(0, 110, 280, 84, '#4a4458', 10),
  rect(12, 106, 256, 14, C.orange, 7),
  line('M30 194v32M250 194v32', '#4a4458', 14),
  letters('山珍烤串', 140, 156, 52, C.yellow),
);
export const graves = mix(
  330,
  210,
  [grave('游客', false), 70, 120, 170],
  [grave('游客', false), 262, 96, 160],
  [grave('游客'), 166, 128, 170],
  [faded(e('ghost'), 0.7), 166, 34, 64],
);
/**
 * The pipe opens at x 136, and the water begins just below it between 118 and 154, with the same
 * middle.
 */
export const waterfall = mix(
  230,
  440,
  line('M6 40H110Q136 40 136 76', C.silver, 36),
  line('M70 26V6M44 6H96', C.red, 14),
  path('M118 84h36l50 320H70z', '#a9e2ff'),
  line('M128 110l-20 240M148 150l20 220', C.white, 8),
  oval(136, 408, 92, 28, '#d7f2ff'),
);
/**
 * The basket follows the passengers in the list, so it hides their lower parts and they seem to
 * sit inside.
 */
export const cableCar = mix(
  190,
  230,
  line('M95 4V50M95 50L26 160M95 50L164 160', C.butter, 7),
  oval(95, 10, 14, 14, C.silver),
  [e('face-screaming-in-fear'), 74, 126, 84],
  [e('leafy-green'), 132, 128, 80],
  path('M14 154H176L156 226H34z', C.oak),
  line('M22 178H168M28 202H162M70 156v68M120 156v68', dark(0.2), 6),
);
export const pool = mix(
  300,
  220,
  oval(150, 140, 148, 56, C.lilac),
  oval(150, 130, 126, 38, '#6cc4e8'),
  line('M290 4L176 20V44', C.night, 6),
  [e('magnet'), 176, 78, 90, 135],
  [e('coin'), 150, 122, 44],
  [e('coin'), 200, 124, 44],
  [e('coin'), 80, 132, 40],
  rect(70, 162, 160, 56, C.paper, 8),
  letters('许愿池', 150, 190, 46),
);
export const camera = mix(
  200,
  250,
  line('M100 100L40 246M100 100L160 246M100 100V240', C.night, 10),
  [e('camera-with-flash'), 100, 56, 130],
  rect(0, 132, 200, 62, C.yellow, 8),
  letters('免费合影', 100, 163, 46, C.red),
);

/**
 * Drawn as a single picture for the steps, the icon and the cover; in the level itself the two
 * aunties are separate figures.
 */
export const queue = mix(300, 300, [auntie, 100, 150, 200], [sister, 210, 160, 190]);
/**
 * The first rectangle is only the clipping shape and gives the page its rounded corners. Inside it
 * the grave is painted last, in front of both faded ghosts.
 */
export const ending = mix(
  540,
  540,
  clip(
    rect(0, 0, 540, 540, '#000', 30),
    rect(0, 0, 540, 540, '#1b1830') +
      oval(430, 100, 56, 56, '#fff1c2') +
      glow(270, 330, 260, '#7dffd9', 0.3) +
      path('M0 400Q270 320 540 400V540H0z', '#24443e') +
      put(faded(seller.as({ ...trueFace, arms: ['hold', 'wave'] }), 0.6), 440, 300, 190) +
      put(faded(auntie.as({ skin: '#cfe6df' }), 0.7), 90, 330, 170) +
      put(grave('贵宾席'), 260, 370, 320),
  ),
);
export const cover = photo(
  '#ee8f86',
  path('M0 200L90 60L160 150L220 90L300 200V260H0z', HILL),
  rect(0, 200, 300, 60, '#d2bab0'),
  oval(240, 56, 22, 22, light(0.8)),
  [youth, 80, 176, 100],
  [queue, 200, 170, 160],
);
