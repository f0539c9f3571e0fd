/** What music is played on, and what rings when it is struck. */
import {
  band,
  type Curve,
  louder,
  lowpass,
  mix,
  noise,
  RATE,
  random,
  type Sound,
  shaped,
  silence,
  tone,
  valueAt,
} from './synth.ts';

interface StringOptions {
  /** Seconds until it has died away. */
  ring?: number;
  /** How bright the pluck is, from 0 to 1. */
  bright?: number;
  /** The finger slides: shares of the pitch over time. */
  bend?: Curve;
}
/** A plucked string, as on a zither. */
export function string(pitch: number, { ring = 1.6, bright = 0.5, bend = 1 }: StringOptions = {}): Sound {
  const period = RATE / pitch;
  const pluck = lowpass(
    silence(period / RATE).map(() => random(-1, 1)),
    800 + bright * 6000 + pitch,
  );
  const sound = silence(ring);
  for (let i = 0; i < pluck.length; i++) {
    sound[i]! += pluck[i]!;
    sound[i + Math.round(period * 0.17)]! -= pluck[i]! * 0.9; // where the finger plucks, some harmonics are missing
  }
  const loss = 10 ** (-2.2 / (pitch * ring));
  const dull = 0.5 - 0.3 * bright;
  let before = 0;
  for (let i = 0; i < sound.length; i++) {
    const place = i - period / valueAt(bend, i / sound.length) + dull;
    if (place < 1) continue;
    const at = Math.floor(place);
    const x = between(sound[at - 1]!, sound[at]!, sound[at + 1]!, sound[at + 2]!, place - at);
    sound[i]! += loss * (x * (1 - dull) + before * dull);
    before = x;
  }
  return shaped(sound, { attack: 0.001, fall: 0.7 });
}
/** A smooth curve through four samples, read between the middle two. */
const between = (a: number, b: number, c: number, d: number, t: number) =>
  b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));

/** A bamboo flute. */
export function flute(pitch: number, time: number): Sound {
  const long = time + 0.08;
  const bend = [0.985, 1, 1, 1, 1, 1, 1, 1];
  const trembles = time > 0.35 ? 0.006 : 0;
  const part = (harmonic: number, gain: number) =>
    louder(
      tone(
        bend.map((b) => b * pitch * harmonic),
        long,
        { attack: 0.05, fall: 0.4, vibrato: [5.2, trembles] },
      ),
      gain,
    );
  const breath = noise(pitch * 2, long, { ring: 5, attack: 0.03, fall: 1, gain: 0.5 });
  return mix(part(1, 0.8), part(2, 0.26), part(3, 0.1), part(4, 0.03), [0, breath, 0.25]);
}

/** A fiddle that sings and sobs. `pitch` may slide. */
export function fiddle(pitch: Curve, time: number, { vibrato = 0.008 } = {}): Sound {
  const bowed = tone(pitch, time, { wave: 'saw', attack: 0.07, fall: 0.3, vibrato: [5.8, vibrato] });
  return mix([0, lowpass(bowed, 1600), 0.5], [0, band(bowed, 850, 2.5), 0.7], [0, band(bowed, 2300, 3), 0.3]);
}

/** Rings when struck: [pitch, loudness, how long it rings] of its partials, as shares of the first. */
const MATERIALS = {
  bar: [[1, 1, 1], [3.98, 0.35, 0.3], [9.9, 0.1, 0.12]],
  wood: [[1, 1, 1], [1.73, 0.6, 0.7], [2.94, 0.4, 0.5], [4.6, 0.2, 0.3]],
  bell: [[0.5, 0.2, 1.2], [1, 1, 1], [2.01, 0.5, 0.7], [2.76, 0.35, 0.5], [5.4, 0.18, 0.3], [8.9, 0.06, 0.15]],
  metal: [[1, 0.8, 1], [1.47, 0.7, 0.9], [2.09, 0.7, 0.8], [2.56, 0.5, 0.7], [3.39, 0.4, 0.5], [4.93, 0.3, 0.35]],
  glass: [[1, 1, 1], [2.32, 0.5, 0.7], [4.25, 0.25, 0.4], [6.63, 0.12, 0.25]],
  clay: [[1, 1, 0.6], [1.58, 0.8, 0.5], [2.41, 0.6, 0.4], [3.7, 0.3, 0.25]],
  skin: [[1, 1, 1], [1.59, 0.5, 0.5], [2.14, 0.3, 0.35], [2.65, 0.2, 0.3]],
} as const; // biome-ignore format: a table
export type Material = keyof typeof MATERIALS;

/** Something struck: the first partial's pitch and how long it rings. */
export function struck(material: Material, pitch: number, time: number, slide = 1): Sound {
  const partials = MATERIALS[material].map(([share, gain, ring]) => {
    const high = pitch * share;
    if (high > RATE * 0.42) return silence(0.01);
    const sound = tone([high * slide, high, high], time * ring, { attack: 0.0015, fall: 6 });
    return louder(sound, gain);
  });
  return mix(...partials, [0, noise(Math.min(pitch * 3, 6000), 0.012, { fall: 4 }), 0.35]);
}

/** A drum with a soft skin. */
export const drum = (pitch = 95, time = 0.45): Sound =>
  mix(struck('skin', pitch, time, 1.6), [0, noise(520, 0.09, { ring: 0.8, fall: 6 }), 2.5]);
/** The small gong of the opera, whose pitch rises (or falls, for the large one). */
export const gong = (pitch = 620, time = 0.9, slide = 0.86): Sound =>
  mix(struck('metal', pitch, time, slide), [0, struck('metal', pitch * 1.013, time * 0.8, slide), 0.5]);
export const cymbal = (time = 0.6): Sound =>
  mix(noise(7500, time, { ring: 0.6, fall: 6 }), [0, struck('metal', 2900, time * 0.6), 0.12]);
export const block = (pitch = 820): Sound => struck('wood', pitch, 0.11, 1.06);
export const shaker = (strength = 1): Sound =>
  louder(noise(6200, 0.07, { ring: 1.2, attack: 0.012, fall: 4 }), strength);
export const clap = (): Sound =>
  mix(...[0, 0.011, 0.021].map((at) => [at, noise(1500, at ? 0.09 : 0.02, { ring: 1.3, fall: 6 })] as const));

/** The five-note scale from C: gong, shang, jue, zhi, yu. 0 is middle C, 5 the C above. */
export const step = (n: number): number => 261.63 * 2 ** ([0, 2, 4, 7, 9][((n % 5) + 5) % 5]! / 12 + Math.floor(n / 5));
