/** Cries, laughs and animals: a buzz shaped by a mouth. */
import {
  band,
  type Curve,
  louder,
  mix,
  noise,
  type Part,
  random,
  type Shape,
  type Sound,
  shaped,
  tone,
  valueAt,
} from './synth.ts';

/** The mouth's three strongest pitches for each vowel of a grown-up. */
const VOWELS = {
  a: [820, 1250, 2700], e: [520, 1850, 2550], i: [300, 2250, 3000], o: [480, 850, 2700], u: [330, 720, 2500],
  m: [260, 1050, 2200], n: [280, 1500, 2500], r: [430, 1150, 1650],
} as const; // biome-ignore format: a table
type Vowel = keyof typeof VOWELS;

interface ThroatOptions extends Shape {
  /** The mouth: 1 is a man's, 1.15 a woman's, 1.4 a child's, 0.7 a bear's. */
  size?: number;
  /** How much air is in it, from 0 to 1. */
  breath?: number;
  /** How hoarse it is, from 0 to 1. */
  rough?: number;
  vibrato?: readonly [rate: number, depth: number];
}

/** Says vowels in one breath: `throat('aou', [300, 200], 0.5)`. */
export function throat(vowels: string, pitch: Curve, time: number, options: ThroatOptions = {}): Sound {
  const { size = 1, breath = 0.15, rough = 0, vibrato = [5.5, 0.01], attack = 0.03, fall = 0.8, gain = 1 } = options;
  const shaking = rough
    ? Array.from({ length: Math.ceil(time * 60) + 2 }, () => 1 + random(-0.16, 0.16) * rough)
    : [1, 1];
  const pitches = shaking.map((shake, i) => shake * valueAt(pitch, i / (shaking.length - 1)));
  const buzz = tone(rough ? pitches : pitch, time, { wave: 'saw', attack, fall, gain, vibrato });
  const air = noise(2600, time, { ring: 0.4, attack, fall, gain });
  const source = mix([0, buzz, 1 - breath * 0.6], [0, air, breath * 1.6]);
  const mouth = [...vowels].map((vowel) => VOWELS[vowel as Vowel]);
  const formant = (i: 0 | 1 | 2): Curve => {
    const curve = mouth.map((pitches) => pitches[i] * size);
    return curve.length > 1 ? curve : curve[0]!;
  };
  return mix(
    [0, band(source, formant(0), 5), 1],
    [0, band(source, formant(1), 8), 0.7],
    [0, band(source, formant(2), 9), 0.35],
  );
}

/** Ha ha ha: falls and gets weaker, as laughs do. */
export function laugh(
  pitch: number,
  { n = 5, every = 0.19, vowel = 'a', ...mouth }: ThroatOptions & { n?: number; every?: number; vowel?: string } = {},
): Sound {
  const has = Array.from({ length: n }, (_, i): Part => {
    const high = pitch * (1 + (i === 0 ? 0.12 : 0) - (i / n) * 0.22 + random(-0.03, 0.03));
    const ha = mix(
      [0, throat(vowel, 100, 0.07, { breath: 1, ...mouth }), 0.5],
      [0.035, throat(vowel, [high * 1.08, high, high * 0.86], every * 0.8, { breath: 0.25, fall: 1.5, ...mouth })],
    );
    return [i * every, ha, 1 - (0.45 * i) / n];
  });
  return mix(...has);
}

/** Breath drawn in or let out. */
export const breath = (time: number, pitches: Curve = [900, 1500, 800], gain: Curve = [0.2, 1, 0]): Sound =>
  louder(shaped(noise(pitches, time, { ring: 1.6, fall: 0, attack: time / 4 }), { fall: 0 }), gain);
