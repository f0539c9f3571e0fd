/*
 * Draws the job fair from `jobs`: the hall with its booths, the notices, the recruits, the cover
 * and the answer picture. One index ties everything together, since an entry's place in `all`
 * decides its booth, its colour and its cell in the answer. `boothAt` counts from the middle of
 * the hall with y upwards, as the prefab needs it, while the drawing counts from the top left
 * corner with y downwards.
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
  type Part,
  path,
  photo,
  print,
  put,
  rect,
  silhouette,
  word,
} from '#art/kit/index.ts';
import { jobs } from './data.ts';

const COLORS = [C.red, C.blue, C.jade, C.orange, C.violet];
/**
 * Five colours against four booths to a row keep neighbours apart, both beside and below: booth 0
 * is red, booth 4 under it violet, and red returns at booth 5.
 */
const colorOf = (i: number): string => COLORS[i % COLORS.length] as string;
/**
 * The order of the keys in `jobs` is the order of the booths, so 铁 is 0 at the top left and 硅 is
 * 11 at the bottom right.
 */
const all = Object.entries(jobs);

/** The middle of a booth's window. */
export const boothAt = (i: number): [x: number, y: number] => [-273 + (i % 4) * 182, 270 - Math.floor(i / 4) * 244];
/** The board below a window. */
export const notice = (words: string, color: string = C.paper): Art =>
  mix(168, 84, rect(0, 0, 168, 84, color, 10), [print(words, 30, C.ink, { gap: 0.2 }), 84, 42]);
/**
 * Six stripes of 29 fill the booth's width of 174 exactly, from x - 87 to x + 87.
 */
const awning = (x: number, y: number, color: string): string =>
  many(6, (k) => path(`M${x - 87 + k * 29} ${y}h29v20a14.500 14.500 0 0 1-29 0z`, k % 2 ? C.white : color));
const booth = ([, { at, wanted }]: (typeof all)[number], i: number): string => {
  // Turns the centred position into the page's own, 450 and 850 being half of 900 x 1700: booth 0
  // at (-273, 270) lands on (177, 580), booth 11 at (273, -218) on (723, 1068).
  const [x, y] = [450 + boothAt(i)[0], 850 - boothAt(i)[1]];
  return (
    rect(x - 87, y - 80, 174, 232, colorOf(i), 10) +
    rect(x - 80, y - 70, 160, 128, '#e6f3f7', 6) +
    oval(x - 30, y + 50, 44, 7, dark(0.14)) +
    put(silhouette(e(at), '#7fa3b5'), x - 30, y + 4, 92) +
    put(e(at), x - 30, y + 4, 84) +
    awning(x, y - 86, colorOf(i)) +
    put(notice(wanted), x, y + 105)
  );
};
/** The hall with its booths: 900 x 1700. */
export const fair = art(
  900,
  1700,
  rect(0, 0, 900, 1700, '#27485c') +
    line(many(15, (i) => `M${i * 62} 0V1700`) + many(28, (i) => `M0 ${i * 62}H900`), light(0.06), 4) +
    line('M0 70Q450 170 900 70', C.white, 3) +
    many(13, (i) => path(`M${i * 70} ${120 - (i - 6) ** 2 * 1.3}h50l-25 48z`, colorOf(i))) +
    rect(86, 424, 728, 60, C.red, 8) +
    put(word('元素招聘会　包吃包住包反应', { size: 42, color: C.butter }), 450, 454) +
    all.map(booth).join('') +
    put(word('恭喜入职！', { size: 110, color: C.butter }), 450, 1360) + // under the tray
    rect(0, 1630, 900, 70, C.oak) +
    (['test-tube', 'alembic', 'microscope', 'petri-dish'] as const)
      .map((thing, i) => put(e(thing), 180 + i * 180, 1584, 104))
      .join(''),
);
/** An element in its box of the table, with a tie for the first day. */
export const recruit = (name: string, symbol: string, i: number): Art =>
  mix(
    84,
    110,
    line('M28 84V106M56 84V106', C.ink, 6),
    rect(0, 0, 84, 88, colorOf(i), 14),
    many(2, (k) => oval(28 + k * 28, 17, 10, 11, C.white) + oval(30 + k * 28, 18, 5, 5, C.ink)),
    [print(name, 36, C.white), 26, 56],
    [print(symbol, 22, C.butter), 64, 62],
    path('M42 82l7 16-7 9-7-9z', C.navy),
  );

export const cover = photo(
  '#27485c',
  [
    doll('grandpa', {
      hair: 'messy',
      wear: 'doctor',
      arms: ['hip', 'raise'],
      holds: { right: 'megaphone' },
      mood: 'shout',
    }),
    110,
    160,
    160,
  ],
  [e('alembic'), 230, 190, 90],
  [e('test-tube'), 236, 90, 70],
);
/** The answer picture. */
export const solution = mix(
  556,
  470,
  ...all.flatMap(([name, { at }], i): (Part | string)[] => {
    // Four columns of 139 make up the width of 556, and three rows of 156 need 468 of the 470
    // height; entry 5 starts at (139, 156).
    const [x, y] = [(i % 4) * 139, Math.floor(i / 4) * 156];
    return [
      rect(x + 3, y + 3, 133, 150, '#e6f3f7', 16),
      [e(at), x + 70, y + 50, 80],
      [print(name, 48, C.red), x + 70, y + 122],
    ];
  }),
);
