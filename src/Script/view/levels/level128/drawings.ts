import { art, boss, C, many, mix, photo, print, rect, sheet, word } from '#art/kit/index.ts';
import { report } from './data.ts';

export const fingers = art(
  130,
  64,
  many(4, (i) => rect(i * 31 + 3, i % 3 ? 0 : 6, 28, 58, '#ffd7c2', 14)),
);
/** Under the letter, and as wide as a phone. */
export const pad = art(790, 934, rect(0, 0, 790, 934, C.wood, 20));
export const cover = photo(
  C.yellow,
  [boss, 100, 190, 220],
  [mix(150, 180, [sheet(150, 180), 75, 90], [word('错', { color: C.red, size: 110 }), 80, 90]), 210, 150, 120],
);

const solved = report.join('\n').replace(/.\{(.)\}/gu, '$1');
/** The answer picture. */
export const solution = mix(760, 900, [sheet(760, 900), 380, 450], [print(solved, 56, C.ink, { gap: 0.4 }), 390, 450]);
