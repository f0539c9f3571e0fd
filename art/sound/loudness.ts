/** Makes all sounds equally loud to the ear. */
import type { Sound } from './synth.ts';

const decibels = (power: number) => 10 * Math.log10(power + 1e-12);

const LOWEST = 200;

/** How loud a sound from a phone is to the ear (after ITU-R BS.1770), judged by its loudest fifths of a second. */
export function loudness(sound: Sound, rate: number): number {
  const heard = weighted(sound, rate);
  const size = Math.round(rate * 0.2);
  const powers: number[] = [];
  for (let start = 0; start === 0 || start + size / 2 < heard.length; start += Math.round(size / 4)) {
    let sum = 0;
    for (let i = start; i < Math.min(start + size, heard.length); i++) sum += heard[i]! ** 2;
    powers.push(sum / size);
  }
  const loudest = Math.max(...powers);
  const counted = powers.filter((power) => power > loudest / 6);
  return -0.691 + decibels(counted.reduce((a, b) => a + b) / counted.length);
}

/** Brings a sound to a loudness. High peaks are bent, not cut; a short knock stays softer than its peak would bear. */
export function levelled(sound: Sound, rate: number, target: number): Sound {
  const peak = sound.reduce((most, x) => Math.max(most, Math.abs(x)), 1e-6);
  const gain = Math.min(10 ** ((target - loudness(sound, rate)) / 20), HIGHEST / peak);
  return sound.map((x) => bent(x * gain));
}
const HIGHEST = 1.25;
const KNEE = 0.55;
const TOP = 0.85;
const bent = (x: number) => {
  const over = Math.abs(x) - KNEE;
  return over <= 0 ? x : Math.sign(x) * (KNEE + (TOP - KNEE) * Math.tanh(over / (TOP - KNEE)));
};

/** The ear hears high sounds better than low ones, and a phone plays hardly any low ones. */
function weighted(sound: Sound, rate: number): Sound {
  const shelf = (() => {
    const k = Math.tan((Math.PI * 1681.97) / rate);
    const [v, q] = [10 ** (3.99984 / 20), 0.707175];
    const vb = v ** 0.499667;
    const a0 = 1 + k / q + k * k;
    const b = [(v + (vb * k) / q + k * k) / a0, (2 * (k * k - v)) / a0, (v - (vb * k) / q + k * k) / a0] as const;
    return [b, [(2 * (k * k - 1)) / a0, (1 - k / q + k * k) / a0]] as const;
  })();
  const cut = (() => {
    const k = Math.tan((Math.PI * LOWEST) / rate);
    const a0 = 1 + k / 0.500327 + k * k;
    return [[1, -2, 1], [(2 * (k * k - 1)) / a0, (1 - k / 0.500327 + k * k) / a0]] as const; // biome-ignore format: one line
  })();
  return filtered(filtered(sound, ...shelf), ...cut);
}
function filtered(sound: Sound, b: readonly [number, number, number], a: readonly [number, number]): Sound {
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  return sound.map((x) => {
    const y = b[0] * x + b[1] * x1 + b[2] * x2 - a[0] * y1 - a[1] * y2;
    [x2, x1, y2, y1] = [x1, x, y1, y];
    return y;
  });
}
