import type { Picture } from '../assets/assets.ts';
import { Component } from '../core/component.ts';
import { defineProperties } from '../core/properties.ts';
import { lineStarts } from './line-breaks.ts';
import { charWidth, type FontName, type Glyph, LINE, widthOf } from './text-measure.ts';

/** Characters of one look that stand side by side, or a picture, and where they lie in the text. */
export interface RichPart {
  /** Its left edge, from that of the text. */
  x: number;
  /** The middle of its line, downwards from the top of the text. */
  y: number;
  width: number;
  text: string;
  size: number;
  /** Without one, the node's own. */
  color?: number;
  /** Stands in place of the text, as high as its size. */
  picture?: Picture;
}

interface RichGlyph extends Glyph {
  size: number;
  color?: number;
  picture?: Picture;
}

const TOKEN = /<(\/?)(color|size|br|img)\b([^<>]*)>|./gsu;

/** Text in several looks: `<color=#f00>red</color> <size=30>small</size> <br/> <img src=name/>`; `</c>` is short for `</color>`. The node takes its size. */
export class RichText extends Component {
  declare text: string;
  declare fontSize: number;
  declare font: FontName;
  declare align: 'left' | 'center' | 'right';
  /** Lines are broken at this width; 0 leaves them. */
  declare maxWidth: number;
  /** From one line to the next; 0 takes what suits the largest letters of each line. */
  declare lineHeight: number;
  /** What `<img src=name/>` shows. */
  declare pictures: Readonly<Record<string, Picture>>;

  /** What is to be drawn. */
  parts: readonly RichPart[] = [];

  override onChange(): void {
    const glyphs = this.read();
    const starts = lineStarts(glyphs, this.maxWidth || Number.POSITIVE_INFINITY);
    const lines = starts.map((from, i) => glyphs.slice(from, starts[i + 1]));
    const width = Math.max(...lines.map((line) => widthOf(line)));
    const parts: RichPart[] = [];
    let top = 0;
    for (const line of lines) {
      const largest = line.length ? Math.max(...line.map((g) => g.size)) : this.fontSize;
      const height = this.lineHeight || largest * LINE;
      const indent = (width - widthOf(line)) * { left: 0, center: 0.5, right: 1 }[this.align];
      parts.push(...joined(line, indent, top + height / 2));
      top += height;
    }
    this.parts = parts;
    this.node.setSize(width, top);
  }

  private read(): RichGlyph[] {
    const glyphs: RichGlyph[] = [];
    // What holds now comes first, then what it stands in.
    const colors: number[] = [];
    const sizes: number[] = [];
    for (const [char, end, tag, rest = ''] of this.text.replace(/<\/c>/g, '</color>').matchAll(TOKEN)) {
      const value = rest.replace(/^\s*(src)?\s*=|["'/\s]/g, '');
      const size = sizes[0] ?? this.fontSize;
      if (!tag) glyphs.push({ char, width: charWidth(char, { font: this.font, size }), size, color: colors[0] });
      else if (tag === 'br') glyphs.push({ char: '\n', width: 0, size });
      else if (tag === 'img') glyphs.push(...this.inline(value, size));
      else if (end) (tag === 'color' ? colors : sizes).shift();
      else if (tag === 'color') colors.unshift(hex(value));
      else sizes.unshift(Number(value) || size);
    }
    return glyphs;
  }

  /** A picture in the text; lines break around it as around a Chinese character. */
  private inline(name: string, size: number): RichGlyph[] {
    const picture = this.pictures[name];
    return picture ? [{ char: '图', width: (size * picture.full[0]) / picture.full[1], size, picture }] : [];
  }
}
defineProperties(RichText, {
  text: '',
  fontSize: 40,
  font: 'text',
  align: 'left',
  maxWidth: 0,
  lineHeight: 0,
  pictures: {},
});

/** #f80 or #ff8800. */
function hex(color: string): number {
  const digits = color.replace('#', '');
  return Number.parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits.slice(0, 6), 16) || 0;
}

/** Glyphs of one line, those of one look in one part. */
function joined(line: readonly RichGlyph[], left: number, y: number): RichPart[] {
  const parts: RichPart[] = [];
  let x = left;
  for (const { char, width, size, color, picture } of line) {
    const last = parts[parts.length - 1];
    if (char === '\n') continue;
    if (last && !picture && !last.picture && last.size === size && last.color === color) {
      last.text += char;
      last.width += width;
    } else parts.push({ x, y, width, text: picture ? '' : char, size, color, picture });
    x += width;
  }
  return parts;
}
