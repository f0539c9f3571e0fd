/** Takes the share of the time passed, 0 to 1, and gives the share of the way gone (back overshoots). */
export type Easing = (k: number) => number;

const out =
  (f: Easing): Easing =>
  (k) =>
    1 - f(1 - k);
const inOut =
  (f: Easing): Easing =>
  (k) =>
    k < 0.5 ? f(k * 2) / 2 : 1 - f(2 - k * 2) / 2;

export const linear: Easing = (k) => k;
export const sineIn: Easing = (k) => 1 - Math.cos((k * Math.PI) / 2);
export const quadIn: Easing = (k) => k * k;
export const quartIn: Easing = (k) => k ** 4;
export const expoIn: Easing = (k) => (k <= 0 ? 0 : 2 ** (10 * (k - 1)));
export const backIn: Easing = (k) => k * k * (2.70158 * k - 1.70158);

export const sineOut = out(sineIn);
export const quadOut = out(quadIn);
export const backOut = out(backIn);

export const quadInOut = inOut(quadIn);
export const backInOut = inOut(backIn);

/** Slow start: the share of the time to the power of `rate`. */
export const powerIn =
  (rate: number): Easing =>
  (k) =>
    k ** rate;
export const powerInOut = (rate: number): Easing => inOut(powerIn(rate));
