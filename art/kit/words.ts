/** Words as art, drawn as shapes: titles, signs, couplets, blackboards. Whatever draws them needs no font. */

import { createRequire } from 'node:module';
import { named } from '#art/named.ts';
import { type Art, art, C, path, put, readable, short } from './svg.ts';

interface Font {
  unitsPerEm: number;
  hasGlyphForCodePoint(code: number): boolean;
  layout(text: string): {
    glyphs: { advanceWidth: number; path: { scale(x: number, y: number): { toSVG(): string } } }[];
  };
}
const require = createRequire(import.meta.url);
const open = (file: string): Font => require('fontkit').openSync(require.resolve(`@expo-google-fonts/${file}.ttf`));

const FILES = {
  title: 'zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular',
  text: 'noto-sans-sc/700Bold/NotoSansSC_700Bold',
  brush: 'ma-shan-zheng/400Regular/MaShanZheng_400Regular',
  digits: 'fredoka/600SemiBold/Fredoka_600SemiBold',
};
export type FontName = keyof typeof FILES;
const opened: Partial<Record<FontName, Font>> = {};
const font = (name: FontName) => (opened[name] ??= open(named('font', FILES, name)));

/** The first font of the chain that has the character; the title font's digits look like Chinese characters. */
function fontFor(character: string, wanted: FontName): Font {
  const chain: FontName[] = wanted === 'title' && /[0-9]/.test(character) ? ['digits'] : [wanted, 'text', 'digits'];
  const found = chain.map(font).find((f) => f.hasGlyphForCodePoint(character.codePointAt(0)!));
  if (!found) throw new Error(`no font draws "${character}"`);
  return found;
}

export interface WordStyle {
  color?: string;
  size?: number;
  font?: FontName;
  /** One character below the other, as on a couplet. */
  vertical?: boolean;
  /** Thickens the strokes, in hundredths of the size. */
  weight?: number;
  /** An edge around the letters: its colour, and its width in hundredths of the size. */
  edge?: [color: string, width: number];
  /** Between lines, as a part of the size. */
  gap?: number;
}
/** Text in one of the game's fonts; "\n" begins a line, lines are centred. Its box fits the text. */
export function word(text: string, style: WordStyle = {}): Art {
  const { color = C.ink, size = 100, font: name = 'title', vertical = false, weight = 1, edge, gap = 0.12 } = style;
  const lines = vertical ? [...text] : text.split('\n');
  const drawn = lines.map((line) => {
    let x = 0;
    const letters = [...line].map((character) => {
      const from = fontFor(character, name);
      const scale = size / from.unitsPerEm;
      const [glyph] = from.layout(character).glyphs;
      const left = x;
      x += glyph!.advanceWidth * scale;
      return {
        left,
        d: glyph!.path
          .scale(scale, -scale)
          .toSVG()
          .replace(/-?\d+\.\d+/g, (n) => String(Number(Number(n).toFixed(1)))),
      };
    });
    return { letters, width: x };
  });
  const w = Math.max(...drawn.map((line) => line.width), 1);
  const h = size * (lines.length + (lines.length - 1) * gap);
  const shapes = (paint: string, stroke: number) =>
    drawn
      .flatMap(({ letters, width }, row) =>
        letters.map(({ left, d }) =>
          path(d, paint, {
            transform: `translate(${short((w - width) / 2 + left)} ${short(size * (0.86 + row * (1 + gap)))})`,
            ...(stroke && { stroke: paint, 'stroke-width': short((size * stroke) / 100), 'stroke-linejoin': 'round' }),
          }),
        ),
      )
      .join('');
  const drawing = (edge ? shapes(edge[0], weight + edge[1] * 2) : '') + shapes(color, weight);
  return art(
    w,
    h,
    drawing.replace('<path', () => `<path${readable(text, w, h, size)}`),
  );
}

type PrintStyle = Omit<WordStyle, 'size' | 'color'>;
/** Plain print. */
export const print = (text: string, size: number, color: string = C.ink, style: PrintStyle = {}): Art =>
  word(text, { font: 'text', ...style, size, color });
/** The same around that point of a drawing. */
export const letters = (text: string, x: number, y: number, size: number, color?: string, style?: PrintStyle): string =>
  put(print(text, size, color, { gap: 0.35, ...style }), x, y);
