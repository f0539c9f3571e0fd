/*
 * Draws the farm level: the waiting farmer, the animals, the two card backs, the arrivals hall and
 * the cover. The prefab passes most of these on to the shared level of paired cards, so their
 * order and sizes are bound to it. The hall is painted from x = -125 to 875 around a frame 750
 * wide, so its background goes on past both sides.
 */
import {
  art,
  C,
  cloud,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  rect,
  tag,
  word,
} from '#art/kit/index.ts';
import { TAP_CARD } from '#script/view/kinds/DrawLines/prefab.ts';

export const farmer = doll('grandpa', { hat: 'straw', wear: 'padded', mood: 'speechless', arms: ['hip', 'head'] });
/**
 * The map swaps colours of the brown horse for pale ones, '#1c1c1c' among them. The small ink oval
 * comes after it and gives the face a dark eye again.
 */
const whiteHorse = mix(
  32,
  32,
  [e('horse-face', { '#a56953': C.white, '#6d4534': '#e3e6f0', '#1c1c1c': '#b9c0d4' }), 16, 16],
  oval(12, 13.5, 1.1, 1.6, C.ink),
);
/**
 * Kept in the order of pairs in data.ts, from the dog to the white horse. Moving an entry in one
 * list alone would put an animal's picture with another one's name.
 */
export const pictures = [
  e('dog-face'),
  e('ewe'),
  e('duck'),
  e('cow-face'),
  e('frog'),
  e('pig-face'),
  e('rooster'),
  whiteHorse,
];

/**
 * Both cards take their size from the shared one. The letter's eleven dashes are fixed, though:
 * they start at x = 10 and the last ends at 273, so a much wider card would need more of them.
 */
const [w, h] = TAP_CARD;
/** An airmail letter, and a suitcase. */
export const cards = [
  art(
    w,
    h,
    rect(0, 0, w, h, C.white, 10) +
      many(11, (i) => line(`M${i * 25 + 10} 4h13M${i * 25 + 10} ${h - 4}h13`, i % 2 ? C.blue : C.red, 6)),
  ),
  art(
    w,
    h,
    line('M120 10V3h44v7', C.walnut, 6) + rect(0, 7, w, h - 7, C.oak, 16) + rect(6, 12, w - 12, h - 17, C.butter, 12),
  ),
] as const;

export const arrivals = tag('国际到达', C.navy, { color: C.yellow });
/**
 * The order is that of painting: the sunglasses and the cap lie over the face.
 */
const graduate = (face: ReturnType<typeof e>) =>
  mix(100, 110, [face, 50, 64, 90], [e('sunglasses'), 50, 60, 70], [e('graduation-cap'), 50, 22, 70]);

/** The arrivals hall: a wall of glass, and the belt on which they come in. */
export const airport = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1303, '#8fd0f7'),
  rect(-125, 700, 1000, 600, light(0.25)),
  [cloud(), 130, 80, 220],
  [cloud(), 400, 640, 260],
  rect(-125, 1040, 1000, 200, '#9ccf7a'),
  rect(-125, 1130, 1000, 44, '#8d90a3'),
  line('M-110 1152H870', C.white, 4, { 'stroke-dasharray': '30 26' }),
  line('M8 -63V1230M742 -63V1230M-125 130H875M-125 420H875M-125 820H875', '#6fb4dd', 14),
  rect(-125, 1220, 1000, 467, '#dfe3ee'),
  rect(-125, 1210, 1000, 20, C.steel),
  rect(220, 1466, 760, 70, C.steel, 35),
  rect(232, 1456, 760, 44, C.navy, 22),
  many(10, (i) => oval(264 + i * 66, 1516, 10, 10, dark(0.3))),
  [e('luggage'), 300, 1414, 110],
  [graduate(e('pig-face')), 430, 1416, 104],
  [graduate(e('cow-face')), 556, 1412, 112],
  [graduate(e('dog-face')), 682, 1416, 104],
);

export const cover = photo(
  C.sky,
  [e('airplane'), 230, 62, 80],
  path('M18 200H282V250H18z', '#dfe3ee'),
  [graduate(e('pig-face')), 104, 150, 130],
  [e('luggage'), 214, 180, 96],
  [word('Hi', { font: 'digits', size: 44, color: C.rose }), 56, 56],
);
