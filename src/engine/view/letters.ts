import type { FontName } from '../components/text-measure.ts';

/** Pixels in which text is painted for a design unit; the page sets it to what its screen shows. */
export const sharpness = { value: 2 };

/** From the middle of a line down to where its letters stand, as a share of their size. */
const FOOT = 0.37;
/** Room around the letters for what reaches beyond their box, as a share of their size. */
const REACH = 0.3;

/** The CSS of a font. What it lacks, "text" draws. */
export const fontOf = (font: FontName, size: number, bold = false): string =>
  `${bold ? 'bold ' : ''}${size}px ${font}, text, sans-serif`;

/** Letters of one size and colour: `x` is the side at which they are aligned, `y` the middle of their line, downwards. */
export interface Run {
  text: string;
  x: number;
  y: number;
  size: number;
  color: number;
}
export interface Look {
  font: FontName;
  bold?: boolean;
  align?: 'left' | 'center' | 'right';
  outline?: number;
  outlineColor?: number;
}
export interface Painted {
  canvas: HTMLCanvasElement;
  /** Where its left upper corner lies in the runs' coordinates. */
  left: number;
  top: number;
}

const ruler = document.createElement('canvas').getContext('2d') as CanvasRenderingContext2D;
const css = (color: number): string => `#${color.toString(16).padStart(6, '0')}`;

/** Paints text on a canvas of its own, just large enough; null when there is nothing to see. */
export function paintLetters(runs: readonly Run[], look: Look): Painted | null {
  const { font, bold, align = 'left', outline = 0, outlineColor = 0 } = look;
  const share = { left: 0, center: 0.5, right: 1 }[align];
  let [left, top, right, low] = [Infinity, Infinity, -Infinity, -Infinity];
  for (const { text, x, y, size } of runs) {
    ruler.font = fontOf(font, size, bold);
    const { width } = ruler.measureText(text);
    if (width === 0) continue;
    const room = size * REACH + outline;
    left = Math.min(left, x - width * share - room);
    right = Math.max(right, x + width * (1 - share) + room);
    top = Math.min(top, y - size / 2 - room);
    low = Math.max(low, y + size / 2 + room);
  }
  if (left > right) return null;

  const canvas = document.createElement('canvas');
  canvas.width = Math.ceil((right - left) * sharpness.value);
  canvas.height = Math.ceil((low - top) * sharpness.value);
  const c = canvas.getContext('2d') as CanvasRenderingContext2D;
  c.scale(sharpness.value, sharpness.value);
  c.translate(-left, -top);
  c.textAlign = align;
  c.lineJoin = 'round';
  c.lineWidth = outline * 2;
  c.strokeStyle = css(outlineColor);
  const each = (draw: (text: string, x: number, y: number) => void): void => {
    for (const { text, x, y, size, color } of runs) {
      c.font = fontOf(font, size, bold);
      c.fillStyle = css(color);
      draw.call(c, text, x, y + size * FOOT);
    }
  };
  if (outline > 0) each(c.strokeText); // all outlines first, so that none covers a letter
  each(c.fillText);
  return { canvas, left, top };
}
