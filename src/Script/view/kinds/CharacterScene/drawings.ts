import { type Art, art, C, line, move, oval, path, SQUARE, strokesOf, written } from '#art/kit/index.ts';

/** A piece of a character: its picture, and where its middle lies from that of the whole, y up. */
export interface Piece extends Art {
  dx: number;
  dy: number;
}

/** Some strokes, counted from 1, of a character that is written so large; all where none are named. */
export function brushed(character: string, size: number, color: string = C.ink, only?: readonly number[]): Piece {
  const boxes = strokesOf(character).flatMap(({ box }, i) => (!only || only.includes(i + 1) ? box : []));
  const k = size / SQUARE;
  const [left, top] = [Math.min(...boxes.map(({ x }) => x)) * k, Math.min(...boxes.map(({ y }) => y)) * k];
  const right = Math.max(...boxes.map(({ x, w }) => x + w)) * k;
  const bottom = Math.max(...boxes.map(({ y, h }) => y + h)) * k;
  const strokes = `<g transform="scale(${k})">${written(character, color, only).svg}</g>`;
  return {
    ...art(Math.ceil(right - left), Math.ceil(bottom - top), move(strokes, -left, -top)),
    dx: (left + right - size) / 2,
    dy: (size - top - bottom) / 2,
  };
}

/** The numbers of the strokes from one to another. */
export const strokes = (first: number, last: number): number[] =>
  Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** Something is wanted here. */
export const dashedRing = art(
  140,
  140,
  oval(70, 70, 64, 64, 'rgba(255,255,255,0.45)', { stroke: C.red, 'stroke-width': 6, 'stroke-dasharray': '14 11' }),
);

/** Of a speech bubble. */
export const tailToRight = art(44, 50, path('M0 4Q20 14 44 0Q32 34 0 46z', C.white));

const CHEVRONS = 'M12 12L34 34L12 56M44 12L66 34L44 56';
/** This way; it points to the right. */
export const chevrons = art(78, 68, line(CHEVRONS, C.white, 18) + line(CHEVRONS, C.red, 9));
