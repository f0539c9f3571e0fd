/** Says a line as somebody of the cast. */
import { LOUDNESS, levelled } from '../../art/sound/loudness.ts';
import { band, louder, lowpass, mix, room, type Sound, RATE as SYNTH, tone } from '../../art/sound/synth.ts';
import type { VoiceSettings } from './cast.ts';
import { type Model, RATE } from './Model.ts';

/** The synthesiser's words count at another rate. */
const hz = (pitch: number) => (pitch * SYNTH) / RATE;

/** Times the model's own pace: nobody understands what is said faster, whoever says it. */
const FASTEST = 1.6;

/** How it is said this time. */
export interface Manner extends VoiceSettings {
  words: readonly string[][];
}

/** In `within` seconds, but for the last of an echo, as far as it can still be understood. */
export async function speak(
  model: Model,
  { words, mix, pitch = 1, speed = 1, air }: Manner,
  within = Number.POSITIVE_INFINITY,
): Promise<Sound> {
  let sound: Sound;
  let haste: number;
  let needed = 1;
  do {
    haste = needed;
    const said = played(await model.say(words, mix, (speed * haste) / pitch), pitch);
    sound = closed(said, CALM);
    if (sound.length > within * RATE) sound = closed(said, HASTY);
    needed = Math.min(FASTEST / speed, (haste * sound.length) / RATE / within);
  } while (needed >= haste * 1.02);
  const left = within - sound.length / RATE;
  return levelled(air ? AIRS[air](sound, left) : sound, RATE, LOUDNESS.speech);
}

/** So many times as fast, and as much higher. */
function played(sound: Sound, pitch: number): Sound {
  if (pitch === 1) return sound;
  const reach = 12 * Math.max(1, pitch);
  return Float32Array.from({ length: Math.floor(sound.length / pitch) }, (_, i) => {
    const at = i * pitch;
    let sum = 0;
    for (let n = Math.ceil(at - reach); n <= at + reach; n++) {
      const x = Math.PI * (n - at);
      const window = 0.5 + 0.5 * Math.cos(x / reach);
      sum += (sound[n] ?? 0) * window * (x ? Math.sin(x / Math.max(1, pitch)) / x : 1 / Math.max(1, pitch));
    }
    return sum;
  });
}

/** Hundredths of a second that are left of the silence before, after and within a line. */
interface Silence {
  before: number;
  after: number;
  within: number;
}
/** A voice that stops dead sounds like a machine. */
const CALM: Silence = { before: 6, after: 22, within: 40 };
const HASTY: Silence = { before: 3, after: 6, within: 6 };

function closed(sound: Sound, { before, after, within }: Silence): Sound {
  const block = RATE / 100;
  const floor = sound.reduce((most, x) => Math.max(most, Math.abs(x)), 0) / 200;
  const blocks = Array.from({ length: Math.ceil(sound.length / block) }, (_, i) =>
    sound.subarray(i * block, (i + 1) * block),
  );
  const loud = blocks.map((part) => part.some((x) => Math.abs(x) > floor));
  const [first, last] = [loud.indexOf(true), loud.lastIndexOf(true)];
  let pause = 0;
  const kept = blocks.filter((_, i) => {
    pause = loud[i] ? 0 : pause + 1;
    return i < first ? i >= first - before : i > last ? i <= last + after : pause <= within;
  });
  const out = Float32Array.from(kept.flatMap((part) => [...part]));
  return out.map((x, i) => x * Math.min(1, i / block, (out.length - i) / block));
}

/** Seconds: levels wait for a line to end, and an echo that is cut off is heard. */
const [SHORTEST_ECHO, LONGEST_ECHO] = [0.1, 0.5];

/** In a room that falls silent in the seconds that are left. */
function echoing(sound: Sound, size: number, wet: number, left: number): Sound {
  const echo = Math.min(LONGEST_ECHO, Math.max(SHORTEST_ECHO, left));
  const length = sound.length + Math.round(RATE * echo);
  return room(sound, size, wet)
    .slice(0, length)
    .map((x, i) => x * Math.min(1, (length - i) / (RATE * echo)));
}

const AIRS = {
  ghost: (sound: Sound, left: number) => echoing(sound, 0.75, 0.3, left),
  hall: (sound: Sound, left: number) => echoing(band(sound, hz(1500), 0.6), 0.5, 0.2, left),
  monster: (sound: Sound, left: number) => echoing(mix(sound, [0.012, lowpass(sound, hz(700)), 0.6]), 0.4, 0.15, left),
  robot: (sound: Sound) => {
    const ring = tone(hz(62), sound.length / SYNTH, { attack: 0, fall: 0 });
    const rung = sound.map((x, i) => x * (ring[i] ?? 0));
    return mix([0, sound, 0.8], [0, louder(rung, 1), 0.5], [0.009, sound, 0.4]);
  },
};
