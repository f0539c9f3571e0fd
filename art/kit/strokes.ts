/** Characters stroke by stroke, as a brush writes them. */
import { createRequire } from 'node:module';
import { type Art, art, C, path } from './svg.ts';

/** A character's square, and how far below its upper edge the library has y = 0; there y goes up. */
export const SQUARE = 1024;
const BASELINE = 900;
/** The brush is so much fatter than the library's: a thumb must hit its strokes. */
const WEIGHT = 16;

/** One stroke in its character's square, y down. */
export interface Stroke {
  /** Its outline as an SVG path, and the box around it. */
  outline: string;
  box: { x: number; y: number; w: number; h: number };
  /** The way of the brush. */
  way: readonly { x: number; y: number }[];
}

/** The strokes of a character, in the order of writing. */
export function strokesOf(character: string): Stroke[] {
  const { strokes, medians } = lookUp(character);
  return strokes.map((upwards, i) => {
    const points: [number, number][] = [];
    const outline = upwards.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x, y) => {
      points.push([Number(x), BASELINE - y]);
      return `${x} ${BASELINE - y}`;
    });
    const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
    const [x, y] = [Math.min(...xs) - WEIGHT, Math.min(...ys) - WEIGHT];
    const box = { x, y, w: Math.max(...xs) + WEIGHT - x, h: Math.max(...ys) + WEIGHT - y };
    return { outline, box, way: (medians[i] ?? []).map(([x, y]) => ({ x, y: BASELINE - y })) };
  });
}
function lookUp(character: string): { strokes: string[]; medians: [number, number][][] } {
  try {
    return createRequire(import.meta.url)(`hanzi-writer-data/${character}.json`);
  } catch {
    throw new Error(`the strokes of "${character}" are not known`);
  }
}

const inked = ({ outline }: Stroke, color: string): string =>
  path(outline, color, { stroke: color, 'stroke-width': WEIGHT, 'stroke-linejoin': 'round' });

/** A stroke alone, in its own box. */
export const strokeArt = (stroke: Stroke, color: string): Art =>
  art(
    stroke.box.w,
    stroke.box.h,
    `<g transform="translate(${-stroke.box.x} ${-stroke.box.y})">${inked(stroke, color)}</g>`,
  );

/** A character in its square, or only some of its strokes, counted from 1. */
export const written = (character: string, color: string = C.ink, only?: readonly number[]): Art =>
  art(
    SQUARE,
    SQUARE,
    strokesOf(character)
      .filter((_, i) => !only || only.includes(i + 1))
      .map((stroke) => inked(stroke, color))
      .join(''),
  );
