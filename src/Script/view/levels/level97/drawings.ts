/*
 * Draws the curio shelf, the antiques on it and the three people in front. Genuine and absurd
 * pieces come from the same helpers, such as vase, plate, scroll, coin, shell and fan, so a pair
 * differs just in what is painted on it. NICHES is measured from the shelf's middle with y
 * upwards, and curios converts it: left -700, floor 460 and height 290 become x 50 and top 150.
 * The level places its pieces by the same floors, so moving a niche means moving its contents.
 */
import {
  type Art,
  art,
  C,
  dark,
  doll,
  type EmojiName,
  emoji as e,
  fit,
  jar,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  repaint,
  silhouette,
  word,
} from '#art/kit/index.ts';

/**
 * These colours are shared between helpers; COBALT in particular ties together the vases, the
 * plates and the code pattern.
 */
const [ROSEWOOD, COBALT, GLAZE, BRONZE, JADE] = ['#6b2a26', '#2b56a8', '#f4f8fc', '#5c8f7c', '#9fd8b0'];
/** The compartments: left edge, floor, width and height. */
const NICHES = [
  [-700, 460, 440, 290],
  [-236, 400, 300, 350],
  [88, 500, 612, 250],
  [-700, 150, 440, 286],
  [-236, 100, 560, 276],
  [348, 100, 352, 376],
  [88, 400, 236, 76],
  [-700, -280, 260, 406],
  [-416, -200, 620, 276],
  [228, -200, 472, 276],
  [-416, -480, 800, 256],
  [408, -480, 292, 256],
  [-700, -480, 260, 176],
] as const;
/** The curio shelf. */
export const curios = art(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#d9c4a0') +
    rect(24, 124, 1452, 1560, ROSEWOOD, 20) +
    NICHES.map(
      ([x, floor, w, h], i) =>
        rect(750 + x, 900 - floor - h, w, h, i % 2 ? '#c99a6c' : '#b9855c', 14) +
        rect(750 + x, 900 - floor - h, w, 26, dark(0.2), 12) +
        line(
          `M${754 + x} ${950 - floor - h}h26v-22h22v-24M${746 + x + w} ${950 - floor - h}h-26v-22h-22v-24`,
          ROSEWOOD,
          9,
        ),
    ).join('') +
    many(5, (i) => rect(56 + i * 280, 1410, 266, 240, dark(0.2), 12) + oval(189 + i * 280, 1470, 16, 16, C.amber)) +
    rect(0, 1680, 1500, 120, '#8d8078'),
);
/**
 * Fits the words into a box w by h centred on x and y, so longer wording shrinks rather than
 * spilling over the object.
 */
const text = (words: string, color: string, x: number, y: number, w: number, h: number): string =>
  fit(word(words, { color, font: 'text', weight: 2 }), x, y, w, h);
/**
 * The foot is painted before the belly and starts at y 226, while the belly ends at 228; the
 * overlap of 2 hides the seam.
 */
const foot = rect(40, 226, 100, 14, C.ink, 5);
const BELLY = 'M62 6H118L110 50Q170 74 166 130Q160 190 126 228H54Q20 190 14 130Q10 74 70 50Z';
/**
 * The painted parts come last, so they lie over the glaze and the blue bands. Their coordinates
 * are in the 180 by 240 canvas, whose middle line is x 90.
 */
const vase = (...painted: (Part | string)[]): Art =>
  mix(
    180,
    240,
    foot,
    path(BELLY, GLAZE),
    line('M66 14h48M52 66Q90 80 128 66M46 204q11-14 22 0t22 0t22 0t22 0', COBALT, 8),
    ...painted,
  );
/** As the potter's one blue would paint it. */
const inBlue = (name: EmojiName): Art =>
  repaint(e(name), (color) => (Number.parseInt(color.slice(3, 5), 16) > 190 ? '#a5c0ea' : COBALT));
/**
 * inBlue looks at the green channel alone: above 190 a colour turns pale blue, otherwise cobalt.
 * Green f8 is 248 and goes pale; green 80 is 128 and goes dark.
 */
export const dragonVase = vase([inBlue('dragon'), 90, 134, 104]);
export const sprigVase = vase([inBlue('herb'), 90, 134, 104]);
export const rotorVase = vase([inBlue('helicopter'), 90, 132, 122]);
export const prizeVase = vase(fit(word('再来\n一瓶', { color: COBALT, font: 'brush' }), 90, 136, 108, 108));
export const poemVase = vase(fit(word('福如\n东海', { color: COBALT, font: 'brush' }), 90, 136, 108, 108));
/**
 * Fourteen dots at 0.449 radians apart make 6.286, almost exactly a full turn, so the ring closes
 * evenly. Change the count and the step must become 2π divided by it.
 */
const plate = (middle: Part): Art =>
  mix(
    190,
    200,
    oval(95, 94, 92, 92, COBALT) +
      oval(95, 94, 84, 84, GLAZE) +
      many(14, (i) => oval(95 + Math.cos(i * 0.449) * 73, 94 + Math.sin(i * 0.449) * 73, 6, 6, COBALT)),
    middle,
    line('M56 196l8-22M134 196l-8-22M56 194h78', C.ink, 9),
  );
export const plumPlate = plate([inBlue('cherry-blossom'), 95, 94, 104]);
/**
 * Three nested squares of 34, 22 and 12 leave a blue ring 6 wide and a pale gap 5 wide around the
 * centre.
 */
const eye = (x: number, y: number): string =>
  rect(x, y, 34, 34, COBALT) + rect(x + 6, y + 6, 22, 22, GLAZE) + rect(x + 11, y + 11, 12, 12, COBALT);
/**
 * Runs over a grid of ten by ten cells, each 10 units wide. The pattern is computed from i, so it
 * comes out the same on each load.
 */
const squares = many(100, (i) => {
  const [x, y] = [i % 10, Math.floor(i / 10)];
  // Leaves out the cells in three corners where an eye goes; the fourth corner, lower right, stays
  // patterned.
  const underEye = (y < 4 && (x < 4 || x > 5)) || (x < 4 && y > 5);
  // For i = 4 the sum is 16, remainder 2, and the cell is filled; for i = 5 it is 25, remainder 4,
  // and the cell stays empty.
  return !underEye && (i * i + y * 3) % 7 < 3 ? rect(x * 10, y * 10, 10, 10, COBALT) : '';
});
/**
 * The eyes at 66 end at 100, flush with the edge of the pattern.
 */
export const codePlate = plate([art(100, 100, squares + eye(0, 0) + eye(66, 0) + eye(0, 66)), 95, 94, 96]);
/**
 * Kept as a string so that ding and cooker share one body. The legs come first and the bowl covers
 * their upper ends.
 */
const cauldron =
  line('M54 140l-8 54M146 140l8 54M100 150v44', '#47705f', 20) +
  line('M44 50V16h26v34M130 50V16h26v34', BRONZE, 11) +
  path('M20 48H180V100Q180 160 100 160T20 100Z', BRONZE) +
  line(
    many(4, (i) => `M${36 + i * 34} 88V66h24v22h-12v-10`),
    '#a9cdb8',
    5,
  );
export const ding = art(200, 204, cauldron);
/**
 * The canvas is 60 wider than ding's to make room for the plug. The cord is drawn before the
 * cauldron, so it seems to come from behind it.
 */
export const cooker = mix(
  260,
  204,
  line('M170 120Q230 200 228 130', C.ink, 7),
  cauldron,
  [e('electric-plug'), 228, 104, 66],
  oval(82, 124, 9, 9, C.red) + oval(116, 124, 9, 9, C.leaf),
);
/**
 * Splits the horse's colours by their red channel: below 110 becomes green, the rest cream. Both
 * the plain horse and the skater use the result.
 */
const steed = repaint(e('horse'), (color) => (Number.parseInt(color.slice(1, 3), 16) < 110 ? '#3f8a4c' : '#f0d08a'));
export const horse = mix(200, 210, [steed, 100, 100, 196], rect(30, 190, 160, 20, C.ink, 6));
export const skater = mix(
  210,
  230,
  [steed, 104, 96, 196],
  line('M14 180q8 12 26 12H176q18 0 26-12', C.rose, 13) + oval(58, 214, 15, 15, C.ink) + oval(158, 214, 15, 15, C.ink),
);
/**
 * The paper spans x 26 to 174 and y 34 to 296. Nothing clips the painted parts, so each scene has
 * to keep within that area itself.
 */
const scroll = (...painted: (Part | string)[]): Art =>
  mix(
    200,
    330,
    rect(14, 10, 172, 310, '#8fa596') +
      rect(26, 34, 148, 262, '#f3e7c8') +
      rect(2, 4, 196, 14, C.ink, 7) +
      rect(2, 314, 196, 14, C.ink, 7),
    ...painted,
  );
export const cableway = scroll(
  path('M26 296V170L56 96L96 210L140 120L174 190V296Z', '#8a9c98') +
    path('M26 296V250L80 200L130 270L174 236V296Z', '#566a6a') +
    rect(34, 44, 18, 18, C.red),
  line('M28 104L172 70', C.ink, 3),
  [e('aerial-tramway'), 112, 122, 84],
);
export const beauty = scroll(
  [doll('woman', { hair: 'palace', wear: 'hanfu', arms: ['down', 'show'], mood: 'happy' }), 92, 176, 166],
  [e('bubble-tea'), 140, 196, 76],
);
/**
 * Top and bottom get wide boxes of 104 by 42 for several characters, the sides 42 by 42 for one. A
 * side passed as an empty string never reaches text, because && stops there.
 */
const coin = (top: string, left: string, right: string, low: string): Art =>
  mix(
    180,
    196,
    oval(90, 88, 86, 86, '#8a7a3c') + oval(90, 88, 76, 76, '#c2ac5c') + rect(74, 72, 32, 32, C.ink, 3),
    text(top, C.ink, 90, 43, 104, 42),
    text(low, C.ink, 90, 133, 104, 42),
    left && text(left, C.ink, 42, 88, 42, 42),
    right && text(right, C.ink, 138, 88, 42, 42),
    rect(44, 174, 92, 22, C.ink, 6),
  );
export const oldCoin = coin('乾', '宝', '通', '隆');
export const foreseeing = coin('公元前', '', '', '221年');
/**
 * The stand is painted after the carvings and covers the shell's lowest few units.
 */
const shell = (...carved: string[]): Art =>
  mix(
    180,
    220,
    path('M60 8H120L160 50L150 90L174 130L130 204H50L6 130L30 90L20 50Z', '#ecdcb4') +
      line('M90 10V200M24 104H156', dark(0.1), 4),
    ...carved,
    rect(40, 200, 100, 20, C.ink, 6),
  );
export const oracle = shell(
  line(
    'M50 50h28v32H50ZM60 66h8M112 44q30 20 0 44q12-22 0-44M46 170v-26l12 20l8-36l8 36l12-20v26ZM122 124l-16 50M120 136l22 38',
    C.walnut,
    6,
  ),
);
export const greeting = shell(text('How\nare\nyou', C.walnut, 90, 104, 104, 150));
/**
 * Shared by seal and stick in the same coordinates. The stick's connector begins at x 130 and the
 * stamp ends at 134, so the two join without a gap.
 */
const stamp = rect(26, 84, 108, 76, JADE, 10) + put(silhouette(e('dragon'), '#7cc496'), 80, 52, 96);
export const seal = art(160, 160, stamp);
export const stick = mix(
  200,
  160,
  rect(130, 100, 62, 44, C.silver, 4) + rect(162, 108, 14, 10, C.ink) + rect(162, 126, 14, 10, C.ink),
  stamp,
  text('64G', C.green, 80, 124, 76, 40),
);
/**
 * The ribs spread from one point to x 40 through 220 in steps of 30. The leaf is painted over
 * their upper ends.
 */
const fan = (words: string): Art =>
  mix(
    260,
    190,
    line(
      many(7, (i) => `M130 166L${40 + i * 30} 90`),
      C.ink,
      5,
    ) +
      path('M4 70Q130-44 256 70L190 134Q130 90 70 134Z', '#f3e7c8') +
      rect(90, 170, 80, 20, C.ink, 6),
    fit(word(words, { font: 'brush' }), 130, 70, 170, 60),
  );
export const calmFan = fan('难得糊涂');
export const adFan = fan('专业开锁');
export const dated = mix(
  190,
  200,
  [jar('', '#8a5a3c'), 95, 104, 180],
  rect(30, 84, 130, 82, C.butter, 6),
  text('保质期\n12个月', C.ink, 95, 125, 116, 72),
);
export const dealer = doll('uncle', {
  wear: 'tang',
  colors: [C.navy],
  on: ['glasses', 'wisps'],
  arms: ['thumb', 'point'],
  mood: 'proud',
});
export const buyer = doll('aunt', {
  wear: 'coat',
  arms: ['show', 'down'],
  holds: { left: 'magnifier', right: 'money' },
  mood: 'dazzled',
});
export const expert = doll('grandpa', { wear: 'sweater', arms: ['head', 'head'], mood: 'speechless' });

export const cover = photo(
  ROSEWOOD,
  rect(160, 50, 110, 140, '#c99a6c', 10),
  [dragonVase, 215, 128, 90],
  [dealer, 96, 160, 180],
);
