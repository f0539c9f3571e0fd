/*
 * Draws the hands, the desk pad and the cover for the letter-correcting level, as constants built
 * once on load.
 */
import { art, boss, C, many, mix, photo, rect, sheet, word } from '#art/kit/index.ts';

/**
 * The outer two fingers start 6 lower than the middle two; the last ends at 124 of 130.
 */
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
