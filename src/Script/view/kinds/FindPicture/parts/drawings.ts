/** Small pieces that keep a clue legible under the glass, or in a crowded picture. */
import { type Art, art, C, line, many, rect, repaint } from '#art/kit/index.ts';

const channel = (color: string, i: number): number => Number.parseInt(color.slice(1 + 2 * i, 3 + 2 * i), 16);
/** Every colour goes that share of the way to `tint` (#rrggbb): seen in water, on a screen, or in disguise. */
export const tinted = (piece: Art, tint: string, share: number): Art =>
  repaint(piece, (color) => {
    const blend = (i: number) => Math.round(channel(color, i) * (1 - share) + channel(tint, i) * share);
    return `#${many(3, (i) => blend(i).toString(16).padStart(2, '0'))}`;
  });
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
