/**
 * How wide text is, without a browser. Widths are those of the fonts' Latin letters, digits and signs; every Chinese
 * character is as wide as the next.
 */

/** 'title': round and playful; 'text': plain; 'brush': written; 'digits': for counters. */
export type FontName = 'title' | 'text' | 'brush' | 'digits';

/** What a piece of text looks like, as far as its width goes. */
export interface Letters {
  font: FontName;
  size: number;
  bold?: boolean;
}

/** A character, or a picture in the text, and its width. */
export interface Glyph {
  readonly char: string;
  readonly width: number;
}

/** From one line to the next, as a share of the font size. */
export const LINE = 1.3;

/** Hundredths of the font size: a Chinese character, then the signs of the keyboard from the space to ~ in code order. */
const WIDTHS: Record<FontName, { wide: number; narrow: readonly number[] }> = {
  title: widths(
    92,
    `25 24 36 76 46 81 71 19 37 37 49 52 23 42 21 51 58 39 59 58 55 51 53 54 55 53 23 22 54 46 54 49 83 71 63 66 68 62 63
    71 68 22 54 59 56 82 70 73 60 80 62 55 66 70 73 96 69 64 58 34 51 34 50 80 37 57 57 51 58 54 39 56 55 23 24 50 29 81
    56 56 56 56 42 46 39 55 55 76 51 54 54 37 21 37 55`,
  ),
  text: widths(
    100,
    `23 34 52 57 57 94 71 30 36 36 48 57 30 36 30 39 57 57 57 57 57 57 57 57 57 57 30 30 57 57 57 49 97 62 67 65 70 60 57
    70 74 31 55 66 56 83 73 75 65 75 66 61 61 73 59 89 60 55 61 36 39 36 57 56 62 58 63 52 63 57 35 58 62 29 29 58 30 94
    62 62 63 63 41 48 40 62 55 83 53 54 49 36 28 36 57`,
  ),
  brush: widths(
    100,
    `21 25 25 46 35 60 52 13 34 34 29 40 19 35 18 49 40 21 38 36 44 38 41 34 37 37 23 23 40 40 40 31 58 60 48 38 49 45 50
    44 47 29 38 53 40 72 60 43 42 42 46 42 38 56 48 61 47 52 44 35 54 35 50 52 40 42 33 28 38 34 37 35 35 24 18 34 24 52
    35 28 33 34 31 32 27 34 28 41 30 38 30 45 25 45 40`,
  ),
  digits: widths(
    100,
    `25 24 36 76 46 81 71 19 37 37 49 52 23 42 21 51 58 39 59 58 55 51 53 54 55 53 23 22 54 46 54 49 83 71 63 66 68 62 63
    71 68 22 54 59 56 82 70 73 60 80 62 55 66 70 73 96 69 64 58 34 51 34 50 80 37 57 57 51 58 54 39 56 55 23 24 50 29 81
    56 56 56 56 42 46 39 55 55 76 51 54 54 37 21 37 55`,
  ),
};
function widths(wide: number, narrow: string): { wide: number; narrow: readonly number[] } {
  return { wide, narrow: narrow.split(/\s+/).map(Number) };
}
const BOLD = 1.04;

/** The width of one character. */
export function charWidth(char: string, { font, size, bold }: Letters): number {
  const code = char.codePointAt(0) ?? 0;
  if (code < 32 || code === 0x200d || code === 0xfe0f) return 0; // a line break, or what only joins or changes others
  const { wide, narrow } = WIDTHS[font];
  const hundredths = code < 127 ? (narrow[code - 32] ?? 0) * (bold ? BOLD : 1) : wide;
  return (hundredths * size) / 100;
}

/** How wide these glyphs are together; spaces at the end do not count. */
export function widthOf(glyphs: readonly Glyph[], from = 0, to = glyphs.length): number {
  let end = to;
  while (end > from && /\s/.test((glyphs[end - 1] as Glyph).char)) end--;
  let sum = 0;
  for (let i = from; i < end; i++) sum += (glyphs[i] as Glyph).width;
  return sum;
}
