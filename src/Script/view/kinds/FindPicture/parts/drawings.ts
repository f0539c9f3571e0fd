/** Small pieces that keep a clue legible under the glass, or in a crowded picture. */
import { type Art, art, C, hexOf, line, many, rect, repaint, rgbOf } from '#art/kit/index.ts';

/** Every colour goes that share of the way to `tint` (#rrggbb): seen in water, on a screen, or in disguise. */
export const tinted = (piece: Art, tint: string, share: number): Art => {
  const end = rgbOf(tint);
  return repaint(piece, (color) => hexOf(rgbOf(color).map((value, i) => value * (1 - share) + end[i]! * share)));
};
/** The black and white squares that a phone pays by. */
export const payCode = art(
  90,
  90,
  rect(0, 0, 90, 90, C.white, 6) +
    many(49, (i) =>
      (i * i * 7 + i) % 5 < 2 ? rect(10 + (i % 7) * 10, 10 + Math.floor(i / 7) * 10, 10, 10, C.ink) : '',
    ) +
    line('M12 12h18v18H12ZM60 12h18v18H60ZM12 60h18v18H12Z', C.ink, 6),
);
