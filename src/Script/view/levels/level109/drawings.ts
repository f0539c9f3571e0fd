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
const tourist = (x: number, y: number, r: number, i: number): string =>
  rect(x - r, y + r * 0.7, 2 * r, 2 * r, [C.blue, C.rose, C.amber, C.jade, C.violet][i % 5] as string, r * 0.7) +
  oval(x, y, r, r, C.skin) +
  path(`M${x - r} ${y + r * 0.2}a${r} ${r * 1.2} 0 0 1 ${2 * r} 0z`, CAPS[(i * 3) % 7] as string);
/** The height of the wall's walk. */
const ridge = (x: number): number => Math.round(440 - 46 * Math.sin(x / 84 - 0.4));
const tower = (x: number): string => {
  const y = ridge(x);
  return (
    rect(x - 36, y - 44, 72, 96, '#c9a878') +
    many(3, (i) => rect(x - 36 + i * 27, y - 56, 18, 14, '#c9a878')) +
    many(2, (i) => rect(x - 24 + i * 30, y - 26, 18, 30, C.walnut, 9))
  );
};
const wall =
  many(58, (i) => tourist(i * 13, ridge(i * 13) - 16 - (i % 2) * 8, 8, i)) +
  path(
    `M0 ${ridge(0) + 44}${many(51, (i) => `L${i * 15} ${ridge(i * 15)}`)}${many(51, (i) => `L${750 - i * 15} ${ridge(750 - i * 15) + 44}`)}z`,
    '#dcc092',
  ) +
  many(31, (i) => rect(i * 25 - 6, ridge(i * 25) - 7, 13, 16, '#dcc092'));
const flag = mix(90, 190, line('M6 4V188', C.white, 5), path('M8 4L88 34L8 64z', C.yellow), [
  word('团', { size: 28, color: C.red }),
  32,
  34,
]);
export const holiday = mix(
  750,
  1624,
  rect(0, 0, 750, 1624, '#ffe3b0'),
  oval(610, 90, 56, 56, '#ff9a62'),
  [cloud(), 170, 80, 260],
  [cloud(), 540, 124, 200],
  path('M0 360L90 250L190 340L330 230L470 350L620 240L750 340V700H0z', '#b5cfc0'),
  path(`M0 700${many(51, (i) => `L${i * 15} ${ridge(i * 15) + 20}`)}V700z`, '#6fb25c'),
  wall,
  tower(166),
  tower(694),
  many(7, (i) => put(bush(i % 2 ? C.green : '#e58a3a', null), i * 124, 548 + (i % 2) * 14, 150)),
  rect(0, 590, 750, 1034, '#4c7f63'),
  many(48, (i) => tourist((i % 16) * 50 + (Math.floor(i / 16) % 2) * 25, 584 + Math.floor(i / 16) * 38, 21, i)),
  [flag, 690, 560, 80],
  many(44, (i) => tourist(i % 2 ? 738 : 12, 700 + Math.floor(i / 2) * 44, 21, i)),
);

export const cover = photo(
  '#ffe3b0',
  path('M18 170L90 80L160 150L220 70L282 150V246H18z', '#6fb25c'),
  [flag, 236, 140, 66],
  [guide, 126, 170, 170],
  many(7, (i) => tourist(30 + i * 40, 222, 19, i)),
);
