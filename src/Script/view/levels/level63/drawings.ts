/*
 * Draws the two who chat, the rabbit that reads along, the moon behind them and the phone that
 * holds the chat. The stars and arrows are placed by arithmetic on their index, not by chance, so
 * the picture comes out the same each time. Sky and ground colours of the moon return in the
 * cover.
 */
import {
  art,
  C,
  doll,
  light,
  line,
  manor,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
  stand,
  tree,
} from '#art/kit/index.ts';

export const archer = doll('man', { hair: 'topknot', on: ['beard'], wear: 'armour', mood: 'furious' });
/**
 * The plain pose serves the portrait in the chat; the cover derives its own from it, with a phone
 * at her ear.
 */
export const goddess = doll('woman', { hair: 'cloud', wear: 'hanfu', colors: [C.sky], mood: 'wink' });

/** She has put her pestle down for a slice of melon. */
export const rabbit = mix(
  220,
  260,
  oval(110, 220, 70, 56, C.white),
  many(2, (i) => oval(76 + i * 68, 56, 24, 56, C.white) + oval(76 + i * 68, 58, 11, 40, C.blush)),
  oval(110, 142, 82, 66, C.white),
  many(
    2,
    (i) =>
      oval(78 + i * 64, 132, 11, 13, C.wine) +
      oval(75 + i * 64, 127, 4, 4, C.white) +
      oval(54 + i * 112, 156, 14, 9, C.blush),
  ),
  oval(110, 150, 8, 6, C.pink),
  path('M50 174a60 48 0 0 0 120 0z', C.green) + path('M60 174a50 37 0 0 0 100 0z', C.rose),
  many(3, (i) => oval(88 + i * 22, 188 + (i % 2) * 8, 3, 5, C.night)),
  oval(52, 196, 15, 13, C.mist) + oval(168, 196, 15, 13, C.mist),
);
/**
 * Stands beside the tree on the moon, and is the 吴刚 of the messages.
 */
const woodcutter = doll('man', {
  hat: 'headband',
  wear: 'vest',
  mood: 'nervous',
  arms: ['down', 'swing'],
  holds: { right: 'axe' },
});
/**
 * The inner oval is smaller and sits a little lower, so the rim looks thicker at the back. For r
 * 90 the rim is 16.2 deep at the top and 3.6 at the bottom.
 */
const crater = (x: number, y: number, r: number): string =>
  oval(x, y, r, r * 0.34, '#d2bd7c') + oval(x, y + r * 0.07, r * 0.8, r * 0.23, '#e3d196');

const globe = art(
  124,
  124,
  oval(62, 62, 62, 62, '#3fa2ea') + path('M22 26q40-20 44 14t-30 34q-26-10-14-48M82 72q30-10 30 10t-30 30z', C.leaf),
);
/**
 * The globe stands 240 right of the strip's middle, with 2 to spare above and below.
 */
export const earth = mix(700, 84, [globe, 590, 42, 80]);
/** It sticks in the ground. */
const arrow = art(
  60,
  160,
  line('M30 20V150', C.walnut, 7) +
    path('M30 40L10 18V-4L30 16L50-4V18zM30 70L10 48V26L30 46L50 26V48z', C.red) +
    oval(30, 152, 24, 8, '#d2bd7c'),
);

/** The moon, on which the first arrows have arrived. */
export const moon = mix(
  1100,
  1700,
  rect(0, 0, 1100, 1700, '#1c2150'),
  many(70, (i) => oval((i * 251) % 1100, (i * 97) % 600, 2 + (i % 3), 2 + (i % 3), light(0.75))),
  oval(550, 1300, 1100, 720, '#f3e5b0'),
  stand(manor('广寒宫', { wall: '#e6eeff', wood: '#6f86c9' }), 570, 610, 250),
  stand(tree('#e9b949', C.butter), 860, 630, 190),
  stand(woodcutter, 770, 636, 104),
  crater(300, 1620, 90) + crater(800, 1640, 70) + crater(560, 1670, 50),
  ...[0, 1, 2].map((i): Part => [arrow, 510 + i * 110, 1606 - i * 8, 44, 30 + i * 6]),
);

/**
 * The screen's #eef0ff is the 238, 240, 255 of the fade below. Change both together, or the fade
 * shows as a band across the screen.
 */
export const phone = mix(
  740,
  900,
  rect(0, 0, 740, 900, '#7f8fe0', 50) + rect(20, 24, 700, 858, '#eef0ff', 26) + rect(310, 9, 120, 8, C.navy, 4),
);

/** Where the chat goes on below the phone's edge. */
export const fade = art(
  672,
  48,
  many(12, (i) => rect(0, i * 4, 672, 4, `rgba(238,240,255,${(i + 1) / 12})`)),
);

export const cover = photo(
  '#1c2150',
  oval(170, 130, 100, 100, '#f3e5b0'),
  [goddess.as({ arms: ['down', 'ear'], holds: { right: 'phone' } }), 176, 170, 170],
  [rabbit, 66, 200, 90],
);
