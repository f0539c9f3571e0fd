/*
 * Draws the guest, the tablecloth, one dish for each idiom and the answer picture. The dishes are
 * looked up by idiom, both here and in prefab.ts, so the keys of DISHES have to match the words of
 * data.ts exactly. Most dishes go through one helper that puts a plate under them; called with
 * nothing, it gives the empty plate.
 */
import {
  type Art,
  art,
  C,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  path,
  print,
  rect,
} from '#art/kit/index.ts';
import { words } from './data.ts';

// ---- The guest, and the table on which everything happens
export const glutton = doll('uncle', {
  build: 'stout',
  hair: 'slick',
  on: ['moustache'],
  wear: 'floral',
  arms: ['raise', 'hip'],
  holds: { left: 'chopsticks' },
  mood: 'happy',
});
/**
 * Six light checks to a row and ten rows, with every odd row shifted by half a period. Check 7,
 * for example, is column 1 of row 1 and starts at x 125 + 62.5 = 187.5, y 110.
 */
export const cloth = art(
  750,
  1100,
  rect(0, 0, 750, 1100, '#d94a4f') +
    many(60, (i) =>
      rect((i % 6) * 125 + (Math.floor(i / 6) % 2) * 62.5, Math.floor(i / 6) * 110, 62.5, 110, light(0.12)),
    ) +
    rect(0, 0, 750, 20, light(0.35)),
);

// ---- Dishes, each served as ordered: 150 x 130
export const dish = (...parts: Parameters<typeof mix>[2][]): Art =>
  mix(
    150,
    130,
    oval(75, 108, 72, 20, '#d5cfdf'),
    oval(75, 102, 72, 20, C.white),
    oval(75, 102, 52, 12, '#ece7f3'),
    ...parts,
  );
/**
 * Serves twice, as part of a dish and as the picture that replaces a character in the grid.
 */
export const garlic = art(
  100,
  100,
  line('M36 90l-6 8M50 92v8M64 90l6 8', C.wood, 4) +
    path('M45 3H55Q53 28 64 36Q98 52 93 74Q86 94 50 93Q14 94 7 74Q2 52 36 36Q47 28 45 3z', '#fffaf0', {
      stroke: '#b48fb8',
      'stroke-width': 4,
    }) +
    line('M47 34Q20 62 38 91M53 34Q80 62 62 91M50 40V60', '#c9a3cc', 4),
);
const plum = (x: number, y: number) => oval(x, y, 19, 18, '#7fbf3f') + oval(x - 6, y - 6, 5, 4, light(0.6));
/**
 * Highlight and wrinkle are fractions of r, so the date can be resized freely; the line width
 * alone stays at 4.
 */
const date = (x: number, y: number, r: number) =>
  oval(x, y, r, r * 0.7, '#a8262b') +
  oval(x - r * 0.3, y - r * 0.25, r * 0.3, r * 0.14, light(0.5)) +
  line(`M${x + r * 0.2} ${y + r * 0.1}q${r * 0.2} ${r * 0.2} ${r * 0.4} 0`, dark(0.3), 4);
/**
 * The label is a finished drawing, not a string, so it is wrapped in a tiny mix and only its svg
 * is joined to the shapes. The label is still placed by the bottle's own x.
 */
const bottle = (x: number, color: string, name: string) =>
  rect(x - 9, 6, 18, 26, color, 4) +
  rect(x - 12, 2, 24, 12, C.ink, 4) +
  rect(x - 26, 28, 52, 76, color, 14) +
  rect(x - 21, 44, 42, 42, C.white, 6) +
  mix(1, 1, [print(name, 32), x, 64]).svg;
const monk = (x: number, y: number) =>
  oval(x, y, 24, 26, C.skin) +
  many(3, (i) => oval(x - 8 + i * 8, y - 17, 2.5, 2.5, C.wood)) +
  oval(x - 8, y, 3, 4, C.ink) +
  oval(x + 8, y, 3, 4, C.ink) +
  oval(x, y + 12, 5, 6, C.wine);
/**
 * The lookups elsewhere use a non-null assertion, so an idiom without an entry here passes the
 * type check and fails only when drawn. The pie has no plate and a wider frame, as it is shown
 * falling from the sky.
 */
export const DISHES: Record<string, Art> = {
  望梅止渴: dish(
    plum(56, 86),
    plum(94, 86),
    plum(75, 64),
    path('M14 100V70Q14 12 75 12Q136 12 136 70V100z', 'rgba(174,221,255,0.5)'),
    oval(75, 10, 9, 9, C.steel),
    line('M34 70Q36 34 62 28', light(0.9), 7),
    [e('locked'), 118, 92, 42],
  ),
  添油加醋: dish(bottle(44, C.amber, '油'), bottle(106, '#6b3128', '醋')),
  囫囵吞枣: dish(date(75, 64, 58)),
  鸡毛蒜皮: dish([e('feather'), 46, 66, 76], [garlic, 104, 72, 66], [e('feather'), 84, 38, 50, 70]),
  僧多粥少: dish(
    monk(26, 44),
    monk(75, 34),
    monk(124, 44),
    monk(50, 66),
    monk(100, 66),
    path('M52 84H98Q96 110 84 110H66Q54 110 52 84z', C.blue),
    oval(75, 84, 23, 6, C.white),
  ),
  天上掉馅饼: mix(
    220,
    100,
    oval(110, 56, 106, 42, '#b8762f'),
    oval(110, 46, 106, 42, '#f0b35e'),
    many(14, (i) => oval(38 + (i % 7) * 24, 32 + Math.floor(i / 7) * 22 + (i % 2) * 6, 4, 2.5, C.paper)),
    path('M150 78Q170 60 206 60Q196 82 160 89z', C.walnut),
  ),
};

/** The answer picture. */
export const solution = mix(
  556,
  470,
  ...words.flatMap((name, i): [Art, number, number, number?][] => {
    // Fills three columns and then the next row: the fifth dish, i = 4, lands at x 278, y 319,
    // with its numbered name 92 below.
    const [x, y] = [(i % 3) * 186 + 92, Math.floor(i / 3) * 235 + 84];
    return [
      [DISHES[name]!, x, y, 150],
      [print(`${i + 1} ${name}`, 28, C.red), x, y + 92],
    ];
  }),
);
