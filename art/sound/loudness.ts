/** Makes all sounds equally loud to the ear. */
import type { Sound } from './synth.ts';

/** What each kind is brought to, in decibels below the loudest there is: music lies under everything else. */
export const LOUDNESS = { effect: -17, music: -27, speech: -16 };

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

/** Brings a sound to a loudness. Peaks that would go too high are turned down for a moment, as a sound engineer does. */
export function levelled(sound: Sound, rate: number, target: number): Sound {
  let gain = 10 ** ((target - loudness(sound, rate)) / 20);
  let out = limited(sound, rate, gain);
  for (let again = 0; again < 8; again++) {
    const less = target - loudness(out, rate);
    if (less < 0.3) break;
    gain *= 10 ** ((less * 1.5) / 20);
    out = limited(sound, rate, gain);
  }
  return out;
}

const TOP = 0.85;
/** It turns down so many seconds before a peak, and up again after it as slowly as nobody hears. */
const [BEFORE, AFTER] = [0.002, 0.05];

function limited(sound: Sound, rate: number, gain: number): Sound {
  const ahead = Math.round(rate * BEFORE);
  const back = 1 - Math.exp(-1 / (rate * AFTER));
  const allowed = sound.map((x) => Math.min(1, TOP / Math.max(Math.abs(x * gain), 1e-9)));
  // from the end to the beginning: down in a straight line towards each peak
  for (let i = sound.length - 2; i >= 0; i--) allowed[i] = Math.min(allowed[i]!, allowed[i + 1]! + 1 / ahead);
  let turned = 1;
  return sound.map((x, i) => {
    turned = Math.min(allowed[i]!, turned + (1 - turned) * back);
    return x * gain * turned;
  });
}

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
function filtered(sound: Sound, [b0, b1, b2]: Three, [a1, a2]: readonly [number, number]): Sound {
  const out = new Float32Array(sound.length);
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  for (let i = 0; i < sound.length; i++) {
    const x = sound[i]!;
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    x2 = x1;
    x1 = x;
    y2 = y1;
    y1 = y;
    out[i] = y;
  }
  return out;
}
type Three = readonly [number, number, number];
