/*
 * Draws the bricks, the night outside, the bathroom behind the wall, the scholar, the cover and
 * the solution of level 27. The solution is worked out from the grid and words in data.ts, so it
 * follows when the wall is laid differently, as long as that stays eight characters wide.
 */
import {
  art,
  bathtub,
  C,
  clip,
  clothesline,
  couplet,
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
  print,
  rect,
  stand,
  word,
} from '#art/kit/index.ts';
import { grid, words } from './data.ts';

/** With its share of the mortar. */
export const brick = art(
  90,
  90,
  rect(0, 0, 90, 90, '#8d6a5c') +
    rect(3, 3, 84, 84, '#c99b78', 9) +
    rect(3, 3, 84, 78, '#f3dcc0', 9) +
    rect(10, 8, 46, 5, light(0.6), 3),
);
/**
 * As wide as the face of a brick, which has 3 of mortar on either side of its 84.
 */
export const tint = art(84, 84, rect(0, 0, 84, 84, C.white, 9));
/**
 * The frame lies 2 inside the sheet, so that its stroke of 4 ends flush with the edge and is not
 * cut.
 */
export const bevel = art(84, 84, rect(2, 2, 80, 80, 'none', 8, { stroke: dark(0.14), 'stroke-width': 4 }));

/**
 * Places in the night picture, each of which becomes a glow with a small bright dot on top.
 */
const FIREFLIES = [[60, 520], [330, 440], [420, 500], [500, 580], [700, 620], [340, 1560]] as const; // biome-ignore format: a table
const roll = dice(27);
/** Night over the roofs, the coping of the wall, and the yard at its foot. */
export const night = mix(
  750,
  1700,
  rect(-130, 0, 1010, 1770, '#2c2f63'),
  many(34, (i) => oval(Math.round(roll() * 1000) - 125, Math.round(roll() * 540), 2 + (i % 2), 2 + (i % 2), '#fff3c4')),
  oval(640, 470, 96, 96, light(0.07)) +
    oval(640, 470, 58, 58, '#ffeeb0') +
    oval(622, 456, 11, 11, '#f3d98a') +
    oval(658, 492, 8, 8, '#f3d98a'),
  path('M-130 600Q-60 660 0 640Q90 520 200 600T420 590T750 610T880 600V760H-130z', '#3b3f7c'),
  rect(-130, 700, 1010, 780, '#5d4037'),
  rect(-130, 1470, 1010, 300, '#3d3654') + rect(-130, 1466, 1010, 22, '#71688a'),
  many(14, (i) => oval(i * 78 - 116 + (i % 2) * 10, 1530 + (i % 3) * 42, 34, 12, '#4e4669')),
  ...[60, 250, 520, 700].map((x, i) => stand(e('herb'), x, 1506, 70, 0, i % 2 === 1)),
  stand(brick, 130, 1620, 70, -8),
  stand(brick, 206, 1634, 54, 24),
  stand(e('dog'), 590, 1652, 126),
  [word('汪？', { size: 40, color: '#fff3c4' }), 474, 1566],
  ...FIREFLIES.flatMap(([x, y]) => [glow(x, y, 30), oval(x, y, 5, 5, '#f4ff9a')]),
  rect(-130, 676, 1010, 66, '#474d6b') + rect(-130, 668, 1010, 16, '#6b7294', 6),
  many(
    21,
    (i) =>
      rect(i * 50 - 142, 684, 34, 50, '#5a6184', 10) +
      oval(i * 50 - 125, 732, 17, 15, '#7c84a8') +
      oval(i * 50 - 125, 732, 7, 6, '#474d6b'),
  ),
);

const neighbour = doll('uncle', {
  hat: 'shower',
  on: ['moustache'],
  wear: 'towel',
  arms: ['cheeks', 'cheeks'],
  mood: 'terrified',
});
/** What the wall hides: the light is that of the neighbour's bath. */
export const bathroom = mix(
  712,
  712,
  rect(0, 0, 712, 712, '#ffe3a3') + oval(356, 200, 330, 260, '#fff0c4'),
  rect(0, 590, 712, 122, '#d9a066') + many(7, (i) => line(`M${i * 118} 590l${(i - 3) * 22} 122`, dark(0.12), 4)),
  line('M100 0v40M612 0v40', C.walnut, 5),
  [e('red-paper-lantern'), 100, 96, 140],
  [e('red-paper-lantern'), 612, 96, 140],
  [clothesline(e('shorts'), e('socks'), e('t-shirt')), 356, 90, 370],
  [couplet('非礼勿视'), 56, 360, 66],
  stand(bathtub({ who: neighbour }), 380, 680, 560),
  [e('duck'), 190, 452, 84, 0, true],
  [e('bubbles'), 520, 300, 96],
  stand(e('candle'), 66, 690, 110),
);

/**
 * He sits here; the cover takes the same figure and stands him up.
 */
export const scholar = doll('man', {
  hat: 'scholar',
  wear: 'robe',
  posture: 'sit',
  arms: ['hold', 'raise'],
  holds: { right: [e('hammer'), 84] },
  mood: 'smug',
});
export const readings = mix(190, 130, stand(e('books'), 60, 130, 116), stand(e('scroll'), 150, 130, 70, 8));

/**
 * Four rows of five bricks, every second row shifted 30 to the left. The hole is a lit rectangle
 * clipped to an oval, and comes after the bricks to lie over them.
 */
export const cover = photo(
  '#2c2f63',
  many(20, (i) => rect((i % 5) * 66 - (Math.floor(i / 5) % 2) * 30, 18 + Math.floor(i / 5) * 58, 61, 53, '#8d6a5c', 6)),
  glow(212, 110, 100) + clip(oval(212, 110, 40, 36, '#000'), rect(160, 60, 110, 100, '#ffe3a3')),
  stand(scholar.as({ posture: 'stand' }), 106, 280, 170),
);

/**
 * Eight cells take 464, which just fits the sheet's height of 470 and leaves room at the left for
 * the hint.
 */
const CELL = 58;
/**
 * Finds a character by its index in the joined rows: 金 has index 16, so column 0 and row 2, and
 * its middle is at 75, 148. This needs each character to stand in the wall once, since indexOf
 * stops at the first. One that is missing gives -1 and lands above the sheet.
 */
const centreOf = (character: string): [number, number] => {
  const at = grid.rows.join('').indexOf(character);
  return [46 + ((at % 8) + 0.5) * CELL, 3 + (Math.floor(at / 8) + 0.5) * CELL];
};
/**
 * Used in turn; a ninth idiom starts again with the first colour.
 */
const INKS = ['#ffb3b0', '#ffd98a', '#b6e58c', '#a5dcf5', '#d5bff7', '#ffc2e2', '#9fe8cf', '#f0c49c'];
/** Every idiom as a band through the wall, with a ring round its first character. */
export const solution = mix(
  556,
  470,
  [word('从墙脚往上拆', { font: 'text', size: 30, color: C.red, vertical: true }), 20, 235],
  ...words.map((idiom, i) => {
    // Joining the pairs with L yields the path itself: 金榜题名 becomes M75,148L133,90L191,90L249,90.
    // The characters are printed after all the bands, so none is covered.
    const way = [...idiom].map(centreOf);
    const [x = 0, y = 0] = way[0] ?? [];
    return (
      line(`M${way.join('L')}`, INKS[i % INKS.length] as string, 42) +
      oval(x, y, 24, 24, C.white, { stroke: C.red, 'stroke-width': 3 })
    );
  }),
  ...[...grid.rows.join('')].map((character): Part => [print(character, 32), ...centreOf(character)]),
);
