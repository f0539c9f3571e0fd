/** Places painted in the numbers of the scene: (0, 0) is its middle and y goes up, as for everything that stands in it. */
import { type Art, dark, mix, move, oval, put, type RoomStyle, room } from '#art/kit/index.ts';

/** Wider and higher than a scene, for tall phones and tablets. */
const CANVAS = { w: 2000, h: 2900 };

/** A piece by its middle; `turn` is clockwise. */
export const at = (piece: Art, x: number, y: number, width = piece.w, turn = 0, flip = false): string =>
  `<g transform="scale(1 -1)">${put(piece, x, -y, width, turn, flip)}</g>`;
/** A piece by its lower edge. */
export const on = (piece: Art, x: number, ground: number, width = piece.w, flip = false): string =>
  at(piece, x, ground + (width * piece.h) / piece.w / 2, width, 0, flip);
/** The shade on the floor below somebody or something. */
export const shade = (x: number, ground: number, width: number): string =>
  oval(x, ground + 20, width / 2, width / 9, dark(0.18));

/** A place of that size, of pieces and plain shapes, the hindmost first. A `rect` begins at its lower left corner here. */
export const sceneryOf = (w: number, h: number, shapes: readonly string[]): Art =>
  mix(w, h, move(`<g transform="scale(1 -1)">${shapes.join('')}</g>`, w / 2, h / 2));
/** One of the usual size. */
export const scenery = (...shapes: readonly string[]): Art => sceneryOf(CANVAS.w, CANVAS.h, shapes);
/** An empty room to begin one with; wall and floor meet at that height. */
export const walls = (floorLine: number, style: RoomStyle): string =>
  at(room({ ...CANVAS, edge: CANVAS.h / 2 - floorLine, ...style }), 0, 0);
