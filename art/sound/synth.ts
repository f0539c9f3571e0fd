/** The small words that every sound is said with. A sound is a list of samples from -1 to 1, RATE of them a second. */
export const RATE = 32000;
export type Sound = Float32Array;

/** A value, or values spread evenly over the sound's time. */
export type Curve = number | readonly number[];
/** A sound laid over others: from when on, and how loud. */
export type Part = Sound | readonly [at: number, sound: Sound, gain?: number];

export const samples = (seconds: number): number => Math.round(seconds * RATE);
export const silence = (seconds: number): Sound => new Float32Array(samples(seconds));

let seed = 1;
/** Chance that comes out the same at every build. */
export const random = (from = 0, to = 1): number => {
  seed = (seed * 48271) % 2147483647;
  return from + (seed / 2147483647) * (to - from);
};
export const shuffleChance = (name: string): void => {
  seed = [...name].reduce((hash, c) => (hash * 31 + c.codePointAt(0)!) % 2147483647, 7) + 1;
};

/** The curve's value at a share of the time from 0 to 1. */
export function valueAt(curve: Curve, share: number): number {
  if (typeof curve === 'number') return curve;
  const place = Math.min(Math.max(share, 0), 1) * (curve.length - 1);
  const i = Math.min(Math.floor(place), curve.length - 2);
  return curve[i]! + (curve[i + 1]! - curve[i]!) * (place - i);
}

export interface Shape {
  /** Loudness over time. */
  gain?: Curve;
  /** Seconds until it is at full strength. */
  attack?: number;
  /** How steeply it dies away: 0 stays, 3 is gone at the end, 8 is a knock. */
  fall?: number;
}

/** Gives a sound its beginning and end; nothing ever starts or stops with a click. */
export function shaped(sound: Sound, { gain = 1, attack = 0.004, fall = 4 }: Shape): Sound {
  const time = sound.length / RATE;
  const end = Math.min(0.02, time / 4);
  return sound.map((x, i) => {
    const t = i / RATE;
    const start = t < attack ? 0.5 - 0.5 * Math.cos((Math.PI * t) / attack) : 1;
    return x * start * Math.exp((-t / time) * fall) * Math.min(1, (time - t) / end) * valueAt(gain, t / time);
  });
}

type Wave = 'sine' | 'triangle' | 'saw' | 'square';
interface ToneOptions extends Shape {
  wave?: Wave;
  /** Times a second, and by what share of the pitch. */
  vibrato?: readonly [rate: number, depth: number];
}

/** A tone without harmonics of its own above what can be played, so that high ones do not grate. */
export function tone(pitch: Curve, time: number, options: ToneOptions = {}): Sound {
  const { wave = 'sine', vibrato: [rate, depth] = [0, 0] } = options;
  const sound = silence(time);
  let phase = 0;
  for (let i = 0; i < sound.length; i++) {
    const t = i / RATE;
    const step = (valueAt(pitch, t / time) * (1 + depth * Math.sin(t * rate * 2 * Math.PI))) / RATE;
    sound[i] = WAVES[wave](phase, step);
    phase = (phase + step) % 1;
  }
  return shaped(sound, options);
}

const WAVES: Record<Wave, (phase: number, step: number) => number> = {
  sine: (phase) => Math.sin(phase * 2 * Math.PI),
  triangle: (phase) => 1 - 4 * Math.abs(phase - 0.5),
  saw: (phase, step) => 2 * phase - 1 - rounded(phase, step),
  square: (phase, step) => (phase < 0.5 ? 0.7 : -0.7) + 0.7 * (rounded(phase, step) - rounded((phase + 0.5) % 1, step)),
};
/** What rounds the corner of a jump. */
function rounded(phase: number, step: number): number {
  if (phase < step) return -((phase / step - 1) ** 2);
  return phase > 1 - step ? ((phase - 1) / step + 1) ** 2 : 0;
}

/** Noise around a pitch. The higher `ring`, the more it whistles. */
export const noise = (pitch: Curve, time: number, options: Shape & { ring?: number } = {}): Sound =>
  shaped(
    band(
      silence(time).map(() => random(-1, 1)),
      pitch,
      options.ring ?? 1,
    ),
    options,
  );

type Pass = 'low' | 'high' | 'band';
function pass(kind: Pass, sound: Sound, pitch: Curve, ring: number): Sound {
  let [a, b, g] = [0, 0, 0];
  return sound.map((x, i) => {
    if (i % 16 === 0) g = Math.tan((Math.PI * Math.min(valueAt(pitch, i / sound.length), RATE * 0.45)) / RATE);
    const middle = (a + g * (x - b)) / (1 + g * (g + 1 / ring));
    const low = b + g * middle;
    a = 2 * middle - a;
    b = 2 * low - b;
    return kind === 'low' ? low : kind === 'band' ? middle / ring : x - middle / ring - low;
  });
}
export const lowpass = (sound: Sound, pitch: Curve, ring = 0.7): Sound => pass('low', sound, pitch, ring);
export const highpass = (sound: Sound, pitch: Curve, ring = 0.7): Sound => pass('high', sound, pitch, ring);
/** Lets through what is near the pitch. */
export const band = (sound: Sound, pitch: Curve, ring = 4): Sound => pass('band', sound, pitch, ring);

/** Lays sounds over one another. With `loop` seconds, what rings on past the end is heard at the beginning. */
export function mix(...parts: readonly Part[]): Sound {
  const placed = parts.map(placing);
  const sound = new Float32Array(Math.max(...placed.map(([at, s]) => samples(at) + s.length)));
  for (const [at, s, gain] of placed) add(sound, samples(at), s, gain);
  return sound;
}
export function loop(seconds: number, parts: readonly Part[]): Sound {
  const sound = silence(seconds);
  for (const [at, s, gain] of parts.map(placing)) add(sound, samples(at), s, gain);
  return sound;
}
const placing = (part: Part) =>
  part instanceof Float32Array ? ([0, part, 1] as const) : ([part[0], part[1], part[2] ?? 1] as const);
function add(to: Sound, start: number, sound: Sound, gain: number): void {
  for (let i = 0, at = start % to.length; i < sound.length; i++, at++) {
    if (at === to.length) at = 0;
    to[at]! += sound[i]! * gain;
  }
}

/** The same thing again and again; `make` is told which time it is. */
export const times = (n: number, every: number, make: (i: number) => Sound, start = 0): Part[] =>
  Array.from({ length: n }, (_, i) => [start + i * every, make(i)]);
/** Many small sounds at odd moments. */
export const strewn = (n: number, time: number, make: (i: number) => Sound, start = 0): Part[] =>
  Array.from({ length: n }, (_, i) => [start + random(0, time), make(i), random(0.3, 1)]);

export const louder = (sound: Sound, gain: Curve): Sound => sound.map((x, i) => x * valueAt(gain, i / sound.length));

/** Puts a sound into a room: 0.3 is a chamber, 1 a cave. */
export function room(sound: Sound, size = 0.3, wet = 0.25): Sound {
  const long = new Float32Array(sound.length + samples(0.3 + 1.6 * size));
  long.set(sound);
  return echoes(long, size, wet);
}
/** The same for a loop, which rings on into its own beginning. */
export function roomAround(sound: Sound, size = 0.3, wet = 0.25): Sound {
  const twice = new Float32Array(sound.length * 2);
  twice.set(sound);
  twice.set(sound, sound.length);
  return echoes(twice, size, wet).slice(sound.length);
}
function echoes(dry: Sound, size: number, wet: number): Sound {
  const input = highpass(dry, 180);
  const sum = new Float32Array(dry.length);
  for (const [i, delay] of [0.0297, 0.0341, 0.0371, 0.0411, 0.0437, 0.0483].entries()) {
    const line = new Float32Array(samples(delay * (0.7 + size * 0.9)));
    const feedback = 0.66 + 0.24 * size - i * 0.006;
    let dull = 0;
    for (let n = 0, at = 0; n < input.length; n++, at = (at + 1) % line.length) {
      const out = line[at]!;
      dull += (out - dull) * 0.45;
      line[at] = input[n]! + dull * feedback;
      sum[n]! += out / 6;
    }
  }
  for (const delay of [0.0051, 0.0126, 0.0017]) {
    const line = new Float32Array(samples(delay));
    for (let n = 0, at = 0; n < sum.length; n++, at = (at + 1) % line.length) {
      const out = line[at]! - 0.6 * sum[n]!;
      line[at] = sum[n]! + 0.6 * out;
      sum[n] = out;
    }
  }
  return dry.map((x, i) => x * (1 - wet * 0.4) + sum[i]! * wet * 2.2);
}
