/*
 * Draws a night camp for a chase: the man, the mosquitoes after him, the clearing they run on, and
 * the cover and solution pictures. Small parts such as tufts, stars, bulbs, trees and hedges are
 * made first and then stacked in camp, where the order of the arguments decides what covers what.
 * The camp counts from its middle, x from -500 to 500 and y from -880 at the top to 880 at the
 * bottom.
 */
import {
  type Art,
  art,
  bush,
  C,
  centred,
  dark,
  dice,
  doll,
  emoji as e,
  glow,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  pine,
  print,
  rect,
  stand,
  tag,
  tent,
  word,
} from '#art/kit/index.ts';
import { legend } from '#script/view/kinds/Dodge/drawings.ts';

export const camper = doll('uncle', {
  wear: 'vest',
  build: 'stout',
  arms: ['cheer', 'wave'],
  colors: [C.white, C.red],
  mood: 'scared',
});

/** The spot on his belly that they all want. */
export const bite = art(26, 26, oval(13, 13, 13, 13, C.red) + oval(13, 13, 9, 9, C.white) + oval(13, 13, 5, 5, C.red));

/**
 * The wings, legs and body come first so that the belly, eyes and brows lie over them; each wing
 * turns about its own middle, the two by opposite angles.
 */
export const mosquito: Art = mix(
  58,
  56,
  oval(13, 14, 13, 7, '#d8f1ff', { transform: 'rotate(28 13 14)', stroke: C.ink, 'stroke-width': 2 }),
  oval(45, 14, 13, 7, '#d8f1ff', { transform: 'rotate(-28 45 14)', stroke: C.ink, 'stroke-width': 2 }),
  line('M22 28l-12 3l-5 10M36 28l12 3l5 10M23 34l-7 6v9M35 34l7 6v9', C.ink, 2.4),
  oval(29, 16, 8, 14, C.ink),
  line('M23 9h12M22 15h14', C.white, 2.4),
  path('M26 36h6l-3 20z', C.red),
  oval(29, 31, 12, 10, C.plum),
  oval(24, 30, 4.6, 5, C.white) + oval(34, 30, 4.6, 5, C.white),
  oval(25, 31, 2.3, 2.6, C.red) + oval(33, 31, 2.3, 2.6, C.red),
  line('M19 24l8 3M39 24l-8 3', C.ink, 2.4),
);

const coil = art(
  80,
  60,
  oval(40, 32, 38, 26, C.silver) + line('M40 31q8-5 9 2t-12 7t-14-11t20-12t24 14t-22 19', C.green, 5),
);
/**
 * One source of numbers for both the tufts and the stars. The 46 tufts take two each, so the stars
 * begin with the 93rd, and another number of tufts would move the stars as well.
 */
const roll = dice(39);
/**
 * The ranges, x from -310 to 310 and y from -400 to 600, keep the roots of the tufts on the bright
 * lawn.
 */
const tufts = many(46, () =>
  line(`M${roll() * 620 - 310} ${roll() * 1000 - 400}l-5-11m9 11l1-15m4 15l6-10`, '#93c562', 3),
);
/**
 * They reach down to y -620 at most, which leaves them above the ground that starts at -560.
 */
const stars = many(50, () => oval(roll() * 1000 - 500, roll() * 260 - 880, 2.4, 2.4, light(0.8)));
const bulbs = many(13, (i) => {
  // Half a sine wave lets the bulbs hang along the cord drawn in camp: bulb 0 is at (-360, -552),
  // bulb 6 at (0, -506) and bulb 12 at (360, -552) again. A change to the curve of the cord needs
  // one here too.
  const [x, y] = [i * 60 - 360, -552 + 46 * Math.sin((i / 12) * Math.PI)];
  return (
    oval(x, y + 10, 17, 17, 'rgba(255,226,140,.25)') + oval(x, y + 10, 7, 9, [C.yellow, C.pink, C.sky][i % 3] as string)
  );
});
/**
 * Three heights and sizes take turns, 130, 146 and 162, so the row looks uneven. The ground is
 * painted after the trees and starts higher than they stand, which hides their feet.
 */
const woods = [-480, -390, -290, -190, -70, 60, 170, 280, 380, 470].map((x, i) =>
  stand(pine(i % 2 ? '#1f5a52' : '#276b58'), x, -540 + (i % 3) * 12, 130 + (i % 3) * 16),
);
/**
 * Eleven bushes down each side, from y -420 to 700, alternately 424 and 436 from the middle; they
 * come after the lawn and frame it.
 */
const hedge = [-1, 1].flatMap((side) =>
  Array.from(
    { length: 11 },
    (_, i): Part => [bush(i % 2 ? '#2f7d4f' : '#3c9257', null), side * (424 + (i % 2) * 12), i * 112 - 420, 170],
  ),
);

/** A clearing by a pond at night; its lit lawn is the field. */
export const camp = centred(
  1000,
  1760,
  rect(-500, -880, 1000, 1760, '#262a5c'),
  stars,
  ...woods,
  rect(-500, -560, 1000, 1440, '#3a7d52'),
  rect(-352, -470, 704, 1116, '#8cc063', 70),
  rect(-334, -452, 668, 1080, '#b4dc7e', 60),
  glow(0, -300, 420, '#fff3b0', 0.55),
  path('M-150-452q-30 200 110 420t-60 660h130q190-420 50-680t-130-400z', '#d6dc95'),
  tufts,
  line('M-380-556Q0-462 380-556', C.ink, 3),
  bulbs,
  [tag('本营地没有蚊子', C.wine, { font: 'text' }), 196, -474, 260, -5],
  [coil, 16, -466, 62],
  [e('watermelon'), -290, -470, 58],
  ...hedge,
  path('M-500 720q200-70 500-50t500 30V880H-500z', '#2e5f95'),
  line('M-300 760h90M120 740h120M-80 800h110M260 800h70', light(0.25), 6),
  oval(-200, 722, 62, 22, '#3c9257') + oval(230, 772, 50, 18, '#3c9257'),
  [e('frog'), -200, 696, 66],
  [e('lotus'), 230, 748, 64],
  [legend(mosquito, '专叮肚皮，绕大圈甩开它'), 0, 634],
);
/** Says the frog on the pond. */
export const croak = word('吃不下了……', { size: 30, color: C.white });

export const cover = photo(
  '#8d9be0',
  rect(18, 176, 264, 70, '#8cc063'),
  stand(tent(), 84, 196, 130),
  stand(camper, 190, 250, 130),
  [mosquito, 70, 60, 60, -20],
  [mosquito, 136, 46, 40],
  [mosquito, 250, 60, 46, 24],
);

/**
 * The dashed oval is the way to run, and the red triangle at its right end points down, so the
 * round goes clockwise. The seven mosquitoes sit one radian apart, which nearly closes a ring of
 * 2π, well inside the oval. The caption has the strip below the 380 high lawn.
 */
export const solution = mix(
  556,
  470,
  rect(0, 0, 556, 380, '#b4dc7e', 24),
  oval(278, 190, 210, 140, 'none', { stroke: C.red, 'stroke-width': 8, 'stroke-dasharray': '22 14' }),
  path('M470 190h38l-19 40z', C.red) + oval(278, 200, 80, 56, dark(0.08)),
  ...[0, 1, 2, 3, 4, 5, 6].map((i): Part => [mosquito, 278 + 52 * Math.cos(i), 190 + 38 * Math.sin(i), 52]),
  [camper, 440, 110, 110],
  [print('沿着草地绕大圈，把蚊子遛成一团\n满70秒后再被叮，就算过关', 30, C.ink, { gap: 0.3 }), 278, 428],
);
