/*
 * Draws a fairground whose wheel is reserved for children, together with the grown-ups who sneak
 * into childish places. One set of constants fixes the wheel: `fair` paints spokes to the pivots,
 * and `hung` gives the matching spot for each cabin, so picture and cabins stay in step. Every
 * rider goes through `cabin`, which clips the figure, paints the tub over it and puts extras on
 * top. The adults wear children's things but keep a giveaway such as stubble, wrinkles or a beer.
 */
import {
  type Art,
  C,
  centred,
  clip,
  cloud,
  cropped,
  doll,
  emoji as e,
  fit,
  type Kind,
  type Look,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  paper,
  path,
  photo,
  put,
  rect,
  stand,
  tag,
  word,
} from '#art/kit/index.ts';

/**
 * The hub's height above the middle of the sheet, the wheel's radius and the number of cabins. The
 * spokes, rims and pivots all derive from them, but the stand's feet and the ground do not.
 */
const [HUB, RADIUS, CABINS] = [270, 560, 12];
/**
 * Here y grows upwards, which is why `fair` negates it when drawing.
 */
const pivot = (n: number): [x: number, y: number] => {
  // The half step keeps cabins away from the very top and bottom. Cabin 0 hangs at 15 degrees,
  // about (151, 811), and cabin 3 at 105 degrees, about (563, 125).
  const angle = ((n + 0.5) * 2 * Math.PI) / CABINS;
  // The factor 1.04 makes the wheel slightly wider than high. The rims and the bulbs use the same
  // factor; changed here alone, the pivots would leave the rim.
  return [Math.sin(angle) * RADIUS * 1.04, HUB + Math.cos(angle) * RADIUS];
};
/** Where the nth cabin hangs, clockwise from the top, and its width. */
export const hung = (n: number) => [pivot(n)[0], pivot(n)[1] - 240, 236] as const;
/**
 * Measured upwards like the pivots: the sheet reaches down to -900, so this is 30 above its lower
 * edge.
 */
export const GROUND = -870;
const CANDY = [C.rose, C.yellow, '#5cc9c0', C.violet, C.orange];
/**
 * Repeats after five, so cabin 7 gets the colour of cabin 2. The 50 bulbs on the rim are a
 * multiple of five, so their pattern closes without a break. The fallback also covers a negative
 * number, whose remainder finds no entry.
 */
const candy = (n: number): string => CANDY[n % CANDY.length] ?? C.rose;

/** The big wheel against the sunset. */
export const fair = cropped(
  centred(
    1500,
    1800,
    ...['#a883d4', '#cb8fd0', '#ee9cc4', '#ffb0b4', '#ffc6a4', '#ffdda0'].map((color, i) =>
      rect(-750, -900 + i * 240, 1500, 600, color),
    ),
    oval(0, 330, 300, 300, '#fff0b8'),
    [cloud('#ffd9e6'), -610, -790, 280],
    [cloud('#ffd9e6'), 620, -740, 240],
    many(8, (i) => path(`M${-790 + i * 210} 580V480l90-${70 + (i % 2) * 40} 90 ${70 + (i % 2) * 40}V580z`, '#e59ab4')),
    rect(-750, 570, 1500, 330, '#b877b0'),
    many(10, (i) => path(`M${-700 + i * 140} 570h70L${-1120 + i * 250} 900h-125z`, light(0.1))),
    line(`M-750 530H750M-750 560H750${many(30, (i) => `M${-730 + i * 50} 516v60`)}`, '#fbe3ee', 7),
    line(`M-280 600L0 ${-HUB}L280 600`, '#7a4f9e', 34),
    line(
      many(CABINS, (n) => `M0 ${-HUB}L${pivot(n)[0]} ${-pivot(n)[1]}`),
      C.paper,
      11,
    ),
    ...[1, 0.55].map((k) =>
      oval(0, -HUB, RADIUS * 1.04 * k, RADIUS * k, 'none', { stroke: C.paper, 'stroke-width': 20 * k }),
    ),
    many(50, (i) => oval(Math.sin(i * 0.1257) * RADIUS * 1.04, Math.cos(i * 0.1257) * RADIUS - HUB, 9, 9, candy(i))),
    oval(0, -HUB, 200, 200, C.paper) + oval(0, -HUB, 182, 182, C.rose),
    fit(word('儿童专场\n大人止步', { color: C.white }), 0, -HUB, 290, 220),
  ),
);

/** A cabin with somebody in it; his face is at (150, 170). */
const cabin = (n: number, who: Art, ...more: (Part | string)[]): Art =>
  mix(
    300,
    350,
    rect(24, 60, 252, 230, light(0.5), 20) + line('M26 70V280M274 70V280', C.paper, 9),
    path('M6 76Q150-40 294 76z', candy(n)) + oval(150, 18, 14, 14, C.paper),
    clip(rect(0, 0, 300, 320, '#000'), put(who, 150, who.h * 0.43 + 28, 258)),
    path('M10 292H290q-6 56-70 56H80q-64 0-70-56z', candy(n)) + rect(4, 284, 292, 16, C.paper, 8),
    ...more,
  );
/**
 * `look` is spread last, so a caller can replace the raised arms or the laugh. The number only
 * picks the cabin's colour; the place comes from `hung`, which should be given the same number.
 */
export const children = (n: number, kind: Kind, look: Partial<Look> = {}): Art =>
  cabin(n, doll(kind, { arms: ['cheer', 'cheer'], mood: 'laughing', ...look }));
/** Two friends in one cabin. */
export const friends = (n: number, left: Partial<Look>, right: Partial<Look>): Art =>
  cabin(
    n,
    mix(
      300,
      380,
      stand(doll('boy', { mood: 'happy', ...left }), 88, 350, 215),
      stand(doll('girl', { mood: 'laughing', ...right }), 212, 350, 215),
    ),
  );
export const princess = cabin(
  0,
  doll('granny', {
    wear: 'dress',
    colors: [C.pink],
    hat: 'crown',
    on: ['wrinkles', 'rouge'],
    arms: ['hold', 'raise'],
    holds: { right: [e('magic-wand'), 110, -30, 0.2, 0.8] },
    mood: 'wink',
  }),
);
/**
 * The bunches are extras and so painted over the finished cabin, unclipped. They mirror each other
 * about x 150: 82 and 218, 46 and 254. Their place depends on the face lying at (150, 170).
 */
export const bunches = cabin(
  2,
  doll('uncle', { wear: 'pinafore', hair: 'balding', on: ['stubble'], arms: ['cheeks', 'cheeks'], mood: 'shy' }),
  line('M82 140L46 112M218 140l36-28', C.ink, 16),
  [e('ribbon'), 76, 134, 46, -30],
  [e('ribbon'), 224, 134, 46, 30],
);
/**
 * The bottle is drawn around its own origin, then moved to the showing hand and tilted by 18
 * degrees, so its label tilts with it.
 */
export const coffee = cabin(
  5,
  doll('man', {
    wear: 'hoodie',
    hat: ['bucket', C.blue],
    on: ['wrinkles', 'stubble'],
    arms: ['hold', 'show'],
    mood: 'sleepy',
  }),
  move(
    rect(-32, -40, 64, 110, '#5a3524', 14) +
      oval(0, -70, 10, 18, C.oak) +
      rect(-30, -58, 60, 22, C.blue, 6) +
      fit(word('咖\n啡', { color: C.white }), 0, 16, 60, 104),
    236,
    236,
    1,
    -18,
  ),
);
/**
 * The sheet lies across the tub's rim at y 284 to 300, in front of the hands. Its text about a
 * rising pension gives his age away.
 */
export const reader = cabin(
  7,
  doll('grandpa', {
    wear: 'striped',
    hat: 'party',
    on: ['glasses', 'wrinkles', 'goatee'],
    arms: ['hold', 'hold'],
    mood: 'nervous',
  }),
  [paper('退休金\n又涨了', 150, 100), 166, 294, 200, -6],
);
export const director = cabin(
  9,
  doll('man', {
    wear: 'suit',
    hat: 'rabbit',
    on: ['square', 'stubble'],
    arms: ['hold', 'ear'],
    holds: { right: 'phone' },
    mood: 'talk1',
  }),
  [tag('开会中', C.navy), 150, 318, 230],
);
/**
 * A child's sweet in one hand and a beer in the other: the beer is the giveaway.
 */
export const tippler = cabin(
  11,
  doll('uncle', {
    wear: 'print',
    hat: ['beanie', C.yellow],
    on: ['stubble'],
    arms: ['show', 'show'],
    holds: { left: 'lollipop', right: 'beer' },
    mood: 'drunk',
  }),
);

/**
 * The man is painted before the duck, whose body then covers his legs so that he sits in it and
 * not on it.
 */
export const coinRide = mix(
  380,
  440,
  rect(40, 372, 300, 68, C.navy, 12),
  stand(
    doll('uncle', {
      wear: 'suit',
      hair: 'slick',
      on: ['moustache'],
      posture: 'sit',
      arms: ['cheer', 'show'],
      holds: { right: 'briefcase' },
      mood: 'laughing',
    }),
    220,
    350,
    270,
  ),
  path('M50 280H320l50-40q10 130-120 134H130Q40 370 50 280z', C.yellow) + oval(230, 322, 60, 28, C.amber),
  oval(76, 240, 54, 52, C.yellow) + oval(22, 254, 24, 13, C.orange) + oval(62, 228, 8, 10, C.ink),
  fit(word('投币1元', { color: C.white }), 190, 406, 280, 62),
);
/**
 * Built from back to front: hood, man, dummy, tub, wheels. The dummy is placed by hand over his
 * mouth, so it must be shifted if his size or position changes.
 */
export const pram = mix(
  340,
  400,
  path('M180 270V70Q320 80 320 270z', '#3fa8a4'),
  stand(
    doll('man', {
      wear: 'pajamas',
      hat: ['shower', C.pink],
      on: ['beard'],
      posture: 'sit',
      arms: ['fist', 'fist'],
      mood: 'happy',
    }),
    180,
    350,
    250,
  ),
  oval(180, 186, 20, 14, C.pink) + oval(180, 200, 12, 12, 'none', { stroke: C.yellow, 'stroke-width': 6 }),
  path('M50 262H322q0 90-90 90H140q-90 0-90-90z', '#5cc9c0') +
    line('M110 262L40 250 26 330', C.navy, 30) +
    oval(26, 348, 26, 16, C.ink),
  many(2, (i) => oval(120 + i * 130, 366, 32, 32, C.ink) + oval(120 + i * 130, 366, 16, 16, C.paper)),
);
/**
 * The lower legs are painted before the man and stick out behind him, and the red knees come
 * after, on top. Together they show that he is kneeling to pass the free-entry mark, the red line
 * at y 84.
 */
export const kneeler = mix(
  330,
  440,
  rect(6, 30, 56, 408, C.paper, 6) +
    line(
      many(9, (i) => `M8 ${100 + i * 38}h22`),
      C.ink,
      4,
    ) +
    line('M6 84H280', C.red, 8),
  [tag('1.2米免票', C.red), 165, 40, 330],
  line('M200 408H290', C.navy, 36) + oval(304, 406, 18, 30, C.ink),
  stand(
    doll('man', {
      wear: 'shirt',
      hair: 'combover',
      on: ['stubble'],
      posture: 'kneel',
      arms: ['pray', 'pray'],
      mood: 'cheeky',
    }),
    170,
    440,
    280,
  ),
  oval(146, 426, 26, 13, C.red) + oval(198, 426, 26, 13, C.red),
);
/**
 * Turned by 76 degrees, the man lies almost flat, hence a sheet much wider than high.
 */
export const tantrum = mix(
  400,
  230,
  [e('teddy-bear'), 236, 52, 104, 14],
  [
    doll('man', { wear: 'checked', on: ['stubble', 'square'], arms: ['cheer', 'grab'], mood: 'cry' }),
    190,
    136,
    260,
    -76,
  ],
);
/**
 * Takes the type of `holds` from Look, so it follows the kit. As `look` comes last, it can
 * override the pose, the mood and even what is held.
 */
export const child = (kind: Kind, holds: Look['holds'], look: Partial<Look> = {}): Art =>
  doll(kind, { arms: ['down', 'show'], holds, mood: 'happy', ...look });
export const daughter = doll('girl', { arms: ['point', 'hip'], mood: 'speechless' });
/** A booth under a striped awning, with its goods on the counter. */
export const booth = (name: string, color: string, ...goods: Art[]): Art =>
  mix(
    280,
    340,
    rect(20, 80, 240, 170, '#8d5a9e') + line('M22 80V250M258 80V250', C.paper, 9),
    many(7, (i) => path(`M${35 + i * 30} 20h30L${40 + i * 40} 90q-20 30-40 0z`, i % 2 ? C.paper : color)),
    ...goods.map((thing, i) => stand(thing, 64 + i * 76, 212, 84)),
    rect(12, 214, 256, 126, color) + rect(2, 206, 276, 16, C.paper, 8),
    fit(word(name, { color: C.white }), 140, 262, 190, 56),
  );
export const balloons = mix(
  200,
  330,
  many(5, (i) => {
    // The remainder scatters the heights without chance: y is 48, 101, 74, 127 and 100 for the
    // five balloons, the same on every run.
    const [x, y] = [40 + i * 30, 48 + ((i * 53) % 80)];
    // Each string runs to the common knot at (100, 326) and is painted before its own balloon,
    // which hides the upper end.
    return (
      line(`M100 326L${x} ${y}`, C.paper, 3) + oval(x, y, 36, 44, candy(i)) + oval(x - 12, y - 16, 8, 12, light(0.5))
    );
  }),
);

/**
 * Cabin number 2 is used for its teal, which stands out against the pink sky; the paper-coloured
 * lines behind suggest the wheel.
 */
export const cover = photo('#ffb0b4', line('M150-60L20 240M150-60l130 300M0 70Q150 0 300 70', C.paper, 7), [
  children(2, 'girl'),
  150,
  140,
  160,
]);
