import { platform } from '#platform';
import type { FontName } from '../components/text-measure.ts';

/** Pixels in which text is painted for a design unit; the display sets it to what its screen shows. */
export const sharpness = { value: 2 };

/** From the middle of a line down to where its letters stand, as a share of their size. */
const FOOT = 0.37;
/** Room around the letters for what reaches beyond their box, as a share of their size. */
const REACH = 0.3;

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

/** Letters of one font file. */
interface Piece extends Run {
  font: string;
}

let ruler: CanvasRenderingContext2D | undefined;
const css = (color: number): string => `#${color.toString(16).padStart(6, '0')}`;

/** A run as pieces, whose `x` is their left side, and its width. */
function measure(run: Run, { font, bold, align = 'left' }: Look): { pieces: Piece[]; width: number } {
  ruler ??= platform.canvas(1, 1).getContext('2d') as CanvasRenderingContext2D;
  const pieces: Piece[] = [];
  let width = 0;
  for (const [text, family] of platform.splitByFont(run.text, font)) {
    const piece = { ...run, text, x: run.x + width, font: `${bold ? 'bold ' : ''}${run.size}px ${family}` };
    ruler.font = piece.font;
    width += ruler.measureText(text).width;
    pieces.push(piece);
  }
  for (const piece of pieces) piece.x -= width * { left: 0, center: 0.5, right: 1 }[align];
  return { pieces, width };
}

/** Paints text on a canvas of its own, just large enough; null when there is nothing to see. */
export function paintLetters(runs: readonly Run[], look: Look): Painted | null {
  const { outline = 0, outlineColor = 0 } = look;
  const all: Piece[] = [];
  let [left, top, right, low] = [Infinity, Infinity, -Infinity, -Infinity];
  for (const run of runs) {
    const { pieces, width } = measure(run, look);
    if (width === 0) continue;
    all.push(...pieces);
    const { x, y, size } = pieces[0] as Piece;
    const room = size * REACH + outline;
    left = Math.min(left, x - room);
    right = Math.max(right, x + width + room);
    top = Math.min(top, y - size / 2 - room);
    low = Math.max(low, y + size / 2 + room);
  }
  if (left > right) return null;

  const canvas = platform.canvas(Math.ceil((right - left) * sharpness.value), Math.ceil((low - top) * sharpness.value));
  const c = canvas.getContext('2d') as CanvasRenderingContext2D;
  c.scale(sharpness.value, sharpness.value);
  c.translate(-left, -top);
  c.lineJoin = 'round';
  c.lineWidth = outline * 2;
  c.strokeStyle = css(outlineColor);
  const each = (draw: (text: string, x: number, y: number) => void): void => {
    for (const { text, x, y, size, color, font } of all) {
      c.font = font;
      c.fillStyle = css(color);
      draw.call(c, text, x, y + size * FOOT);
    }
  };
  if (outline > 0) each(c.strokeText); // all outlines first, so that none covers a letter
  each(c.fillText);
  return { canvas, left, top };
}
