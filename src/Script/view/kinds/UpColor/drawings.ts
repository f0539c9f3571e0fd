import { type Art, art, C, fit, hexOf, mix, rect, repaint, rgbOf, word } from '#art/kit/index.ts';

/** Everything in one colour, from its darkest to its lightest. */
export const inOne =
  (dark: readonly number[], light: readonly number[]) =>
  (piece: Art): Art =>
    repaint(piece, (color) => {
      const [r = 0, g = 0, b = 0] = rgbOf(color);
      const k = (r * 0.3 + g * 0.59 + b * 0.11) / 255;
      return hexOf(dark.map((low, i) => low + ((light[i] ?? 0) - low) * k));
    });
export const grey = inOne([92, 88, 104], [250, 249, 252]);
/** The grey of the night. */
export const dusky = inOne([34, 32, 46], [196, 194, 210]);

/** Where a character is missing. */
export const gap = art(
  40,
  40,
  rect(3, 3, 34, 34, '#fff3cf', 6, { stroke: C.red, 'stroke-width': 3, 'stroke-dasharray': '6 4' }),
);

/** What the tray's characters lie on. It goes on beyond its box, but for the upper edge. */
export const trayCloth = (color: string, hem: string): Art =>
  art(750, 460, rect(0, 4, 750, 456, color) + rect(0, 4, 750, 8, hem));

/** The answer picture: what to take, and where to, step by step. */
export function steps(...rows: readonly (readonly [take: string, to: string])[]): Art {
  const h = 470 / rows.length;
  const written = (words: string, color: string, x: number, y: number, room: number): string => {
    const letters = word(words, { font: 'text', size: 30, color });
    return fit(letters, x, y, Math.min(letters.w, room), h - 4);
  };
  const row = ([take, to]: (typeof rows)[number], i: number): string => {
    const y = (i + 0.5) * h;
    const stripe = i % 2 ? '' : rect(0, i * h, 556, h, '#fff3cf', 8);
    return (
      stripe + written(take, C.red, 128, y, 240) + written('→', C.ink, 272, y, 40) + written(to, C.ink, 424, y, 250)
    );
  };
  return mix(556, 470, ...rows.map(row));
}
