/** What rings when it is struck. */
import { louder, mix, noise, RATE, type Sound, silence, tone } from './synth.ts';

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
export const block = (pitch = 820): Sound => struck('wood', pitch, 0.11, 1.06);
export const shaker = (strength = 1): Sound =>
  louder(noise(6200, 0.07, { ring: 1.2, attack: 0.012, fall: 4 }), strength);
