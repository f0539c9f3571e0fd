/*
 * Draws the holiday crowd, its guide and the cover as layers, later ones covering earlier ones.
 * One small tourist figure is repeated by index on the wall, below it and beside the board, and
 * one curve, ridge, carries the wall, its towers, its walkers and the hill beneath.
 */
import { bush, C, cloud, doll, line, many, mix, oval, path, photo, put, rect, word } from '#art/kit/index.ts';

export const guide = doll('woman', {
  hair: 'ponytail',
  hat: ['cap', C.red],
  wear: 'tracksuit',
  colors: [C.orange],
  arms: ['raise', 'hip'],
  holds: { left: 'megaphone' },
  mood: 'happy',
});

const CAPS = [C.red, C.yellow, C.red, C.white, C.ink, C.blue, C.ink];
/**
 * x and y are the middle of the head and r its radius. Stepping through the seven caps by three
 * reaches all of them, and with five shirt colours the same pairing returns only after 35
 * tourists.
 */
const tourist = (x: number, y: number, r: number, i: number): string =>
  rect(x - r, y + r * 0.7, 2 * r, 2 * r, [C.blue, C.rose, C.amber, C.jade, C.violet][i % 5] as string, r * 0.7) +
  oval(x, y, r, r, C.skin) +
  path(`M${x - r} ${y + r * 0.2}a${r} ${r * 1.2} 0 0 1 ${2 * r} 0z`, CAPS[(i * 3) % 7] as string);
/** The height of the wall's walk. */
const ridge = (x: number): number => Math.round(440 - 46 * Math.sin(x / 84 - 0.4));
/**
 * Both towers are placed on crests of the ridge, where the walk is nearly level: ridge(166) and
 * ridge(694) are both 394.
 */
const tower = (x: number): string => {
  const y = ridge(x);
  return (
    rect(x - 36, y - 44, 72, 96, '#c9a878') +
    many(3, (i) => rect(x - 36 + i * 27, y - 56, 18, 14, '#c9a878')) +
    many(2, (i) => rect(x - 24 + i * 30, y - 26, 18, 30, C.walnut, 9))
  );
};
/**
 * The walkers come first so that the wall hides their lower halves. Its outline runs along the
 * ridge from -135 to 885 and returns 44 lower; the battlements go on last.
 */
const wall =
  many(78, (i) => tourist(i * 13 - 130, ridge(i * 13 - 130) - 16 - (i % 2) * 8, 8, i)) +
  path(
    `M-135 ${ridge(-135) + 44}${many(69, (i) => `L${i * 15 - 135} ${ridge(i * 15 - 135)}`)}${many(69, (i) => `L${885 - i * 15} ${ridge(885 - i * 15) + 44}`)}z`,
    '#dcc092',
  ) +
  many(41, (i) => rect(i * 25 - 131, ridge(i * 25 - 125) - 7, 13, 16, '#dcc092'));
const flag = mix(90, 190, line('M6 4V188', C.white, 5), path('M8 4L88 34L8 64z', C.yellow), [
  word('团', { size: 28, color: C.red }),
  32,
  34,
]);
export const holiday = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#ffe3b0'),
  [cloud(), 170, 90, 260],
  [cloud(), 540, 124, 200],
  path('M-135 700V350L-40 250L0 320L90 250L190 340L330 230L470 350L620 240L750 340L820 260L885 350V700z', '#b5cfc0'),
  path(`M-135 700${many(69, (i) => `L${i * 15 - 135} ${ridge(i * 15 - 135) + 20}`)}V700z`, '#6fb25c'),
  wall,
  tower(166),
  tower(694),
  many(9, (i) => put(bush(i % 2 ? C.green : '#e58a3a', null), i * 124 - 124, 548 + (i % 2) * 14, 150)),
  rect(-125, 590, 1000, 1097, '#4c7f63'),
  many(63, (i) => tourist((i % 21) * 50 - 125 + (Math.floor(i / 21) % 2) * 25, 584 + Math.floor(i / 21) * 38, 21, i)),
  [flag, 690, 560, 80],
  // They stand at both sides of the board, too, as far as there is room.
  many(192, (i) => {
    // Eight stand in a row, four on each side, leaving 12 to 738 free between their middles.
    // Number 13 is column 5 of row 1, so it stands at 786, 744.
    const [column, row] = [i % 8, Math.floor(i / 8)];
    const x = column < 4 ? 12 - column * 48 : 738 + (column - 4) * 48;
    return tourist(x, 700 + row * 44, 21, i);
  }),
);

export const cover = photo(
  '#ffe3b0',
  path('M18 170L90 80L160 150L220 70L282 150V246H18z', '#6fb25c'),
  [flag, 236, 140, 66],
  [guide, 126, 170, 170],
  many(7, (i) => tourist(30 + i * 40, 222, 19, i)),
);
