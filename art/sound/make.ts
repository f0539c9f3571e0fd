/** Computed effects as they are heard: ready, equally loud. */
import { effect } from './effects/index.ts';
import { LOUDNESS, levelled } from './loudness.ts';
import { highpass, lowpass, mix, RATE, type Sound } from './synth.ts';

export function finished(name: string): Sound {
  const { sound, less } = effect(name);
  return levelled(trimmed(forPhones(highpass(sound, 45))), RATE, LOUDNESS.effect - less);
}

/** A phone's speaker plays nothing deep, but the ear guesses it from what lies above. */
export function forPhones(sound: Sound): Sound {
  const deep = lowpass(sound, 210);
  const peak = deep.reduce((most, x) => Math.max(most, Math.abs(x)), 1e-6);
  const above = deep.map((x) => peak * (Math.tanh((3.5 * x) / peak + 0.4) - Math.tanh(0.4)));
  return mix([0, sound, 1], [0, highpass(above, 260), 0.9]);
}

/** Without the silence at its end; it dies away instead. */
function trimmed(sound: Sound): Sound {
  const floor = sound.reduce((most, x) => Math.max(most, Math.abs(x)), 0) / 500;
  const end = Math.min(sound.findLastIndex((x) => Math.abs(x) > floor) + 1, sound.length);
  const fade = Math.min(RATE * 0.03, end);
  return sound.slice(0, end).map((x, i) => x * Math.min(1, (end - i) / fade));
}
