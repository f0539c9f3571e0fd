/** a c x / b d y, as in a 2D canvas. */
export type Matrix = [a: number, b: number, c: number, d: number, x: number, y: number];

const RADIANS = Math.PI / 180;

/** Makes `to` the way from a thing's own coordinates to those in which it lies so, in degrees. */
export function place(to: Matrix, x: number, y: number, skX: number, skY: number, scX: number, scY: number): Matrix {
  to[0] = Math.cos(skY * RADIANS) * scX;
  to[1] = Math.sin(skY * RADIANS) * scX;
  to[2] = -Math.sin(skX * RADIANS) * scY;
  to[3] = Math.cos(skX * RADIANS) * scY;
  to[4] = x;
  to[5] = y;
  return to;
}

/** First `q`, then `p`; written into `to`. */
export function multiply(p: Matrix, q: Matrix, to: Matrix = [1, 0, 0, 1, 0, 0]): Matrix {
  const [a, b, c, d, x, y] = q;
  to[0] = p[0] * a + p[2] * b;
  to[1] = p[1] * a + p[3] * b;
  to[2] = p[0] * c + p[2] * d;
  to[3] = p[1] * c + p[3] * d;
  to[4] = p[0] * x + p[2] * y + p[4];
  to[5] = p[1] * x + p[3] * y + p[5];
  return to;
}
