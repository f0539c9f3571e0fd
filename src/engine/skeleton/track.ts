import type { Tween } from './data.ts';

interface Key {
  readonly start: number;
  readonly length: number;
  readonly from: readonly number[];
  readonly to: readonly number[];
  /** Null: the values wait for the next key. */
  readonly ease: ((k: number) => number) | null;
}

/** Numbers that change over the time of a clip. */
export class Track<Frame extends Tween = Tween> {
  private readonly keys: readonly Key[];

  /** Reads the frames of one timeline; `numbers` gives those of a frame. */
  constructor(frames: readonly Frame[], numbers: (frame: Frame, i: number) => readonly number[]) {
    const values = frames.map(numbers);
    let start = 0;
    this.keys = frames.map(({ duration = 1, tweenEasing, curve }, i) => {
      const from = values[i] ?? [];
      const ease = curve ? easingOf(curve) : typeof tweenEasing === 'number' ? (k: number) => k : null;
      const key = { start, length: duration, from, to: values[i + 1] ?? from, ease };
      start += duration;
      return key;
    });
  }

  /** Puts the numbers at that time into `out`. */
  read(time: number, out: number[]): void {
    const { keys } = this;
    let i = keys.length - 1;
    while (i > 0 && (keys[i] as Key).start > time) i--;
    const { start, length, from, to, ease } = keys[i] as Key;
    const k = ease && length > 0 ? ease(Math.min(1, (time - start) / length)) : 0;
    for (let n = 0; n < from.length; n++) {
      const a = from[n] as number;
      out[n] = a + ((to[n] as number) - a) * k;
    }
  }
}

/** By the numbers of their curves. Most bones move alike, so each remembers its last answer for the next bone. */
const easings: Record<string, (x: number) => number> = {};

function easingOf(curve: readonly number[]): (x: number) => number {
  let [lastX, lastY] = [0, 0];
  return (easings[curve.join()] ??= (x) => {
    if (x !== lastX) lastY = onCurve(curve, x);
    lastX = x;
    return lastY;
  });
}

/** y at x on a curve (see `Tween`). */
function onCurve(c: readonly number[], x: number): number {
  const at = (i: number, end = 1): number => c[i] ?? end;
  let [x0, y0, i] = [0, 0, 0];
  while (i + 6 < c.length && at(i + 4) < x) {
    [x0, y0] = [at(i + 4), at(i + 5)];
    i += 6;
  }
  const bend = (t: number, a: number, b: number, c: number, d: number): number =>
    (1 - t) ** 3 * a + 3 * (1 - t) ** 2 * t * b + 3 * (1 - t) * t * t * c + t ** 3 * d;
  let [low, high] = [0, 1];
  for (let n = 0; n < 16; n++) {
    const middle = (low + high) / 2;
    if (bend(middle, x0, at(i), at(i + 2), at(i + 4)) < x) low = middle;
    else high = middle;
  }
  return bend(low, y0, at(i + 1), at(i + 3), at(i + 5));
}
