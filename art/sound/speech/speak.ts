/** A line of Mandarin, spoken. */
import { LOUDNESS, levelled } from '../loudness.ts';
import { band, highpass, louder, lowpass, mix, RATE, room, type Sound, tone } from '../synth.ts';
import { espeak, SPEECH_RATE } from './espeak.ts';
import { readable } from './reading.ts';
import { type Voice, type VoiceLook, voices } from './voices.ts';

/** The synthesiser's words count at another rate. */
const hz = (pitch: number) => (pitch * RATE) / SPEECH_RATE;

/** Nobody understands what is said faster. */
const MOST_HASTE = 1.6;

/** A line that would last longer than `within` seconds is said faster, as far as it can be. */
export async function speak(line: string, voice: Voice, within = Number.POSITIVE_INFINITY): Promise<Sound> {
  const text = readable(line);
  if (!/[\p{L}\p{N}]/u.test(text)) return new Float32Array(SPEECH_RATE * 0.6); // "……" is a silence
  const say = await espeak();
  const { samples, sounds } = say(text, voice);
  if (/\(en\)/.test(sounds) && !/[a-z]/i.test(text.replace(/\[\[.*?\]\]/g, '')))
    throw new Error(`"${line}" would be read wrong (${sounds.trim()}): say it in other words, ['${voice}', '...']`);
  const { air }: VoiceLook = voices[voice];
  const usual = closed(samples);
  const haste = Math.min(MOST_HASTE, usual.length / SPEECH_RATE / within);
  const words = warm(haste > 1 ? closed(say(text, voice, haste).samples) : usual);
  return levelled(air ? AIRS[air](words) : words, SPEECH_RATE, LOUDNESS.speech);
}

/** Without the silence around it, and with short pauses within. */
function closed(sound: Sound): Sound {
  const block = Math.round(SPEECH_RATE * 0.01);
  const blocks = Array.from({ length: Math.ceil(sound.length / block) }, (_, i) =>
    sound.subarray(i * block, (i + 1) * block),
  );
  const loud = blocks.map((part) => part.some((x) => Math.abs(x) > 0.01));
  const [first, last] = [Math.max(0, loud.indexOf(true) - 3), loud.lastIndexOf(true) + 4];
  let pause = 0;
  const kept = blocks.slice(first, last + 1).filter((_, i) => {
    pause = loud[first + i] ? 0 : pause + 1;
    return pause <= 24;
  });
  const out = new Float32Array(kept.reduce((sum, part) => sum + part.length, 0));
  let at = 0;
  for (const part of kept) {
    out.set(part, at);
    at += part.length;
  }
  const fade = block;
  return out.map((x, i) => x * Math.min(1, i / fade, (out.length - i) / fade));
}

/** Takes the buzz off a machine's voice and gives it a chest. */
const warm = (sound: Sound): Sound => {
  const soft = lowpass(highpass(sound, hz(75)), hz(6200));
  return mix([0, soft, 1], [0, band(soft, hz(240), 1), 0.35], [0, band(soft, hz(3100), 1.2), -0.3]);
};

/** In a room that falls silent soon, since levels wait for a line to end. */
function echoing(sound: Sound, size: number, wet: number): Sound {
  const length = sound.length + Math.round(SPEECH_RATE * 0.5);
  return room(sound, size, wet)
    .slice(0, length)
    .map((x, i) => x * Math.min(1, (length - i) / (SPEECH_RATE * 0.5)));
}

const AIRS = {
  ghost: (sound: Sound) => echoing(sound, 0.75, 0.5),
  hall: (sound: Sound) => echoing(band(sound, hz(1500), 0.6), 0.5, 0.3),
  monster: (sound: Sound) => echoing(mix(sound, [0.012, lowpass(sound, hz(700)), 0.8]), 0.4, 0.25),
  robot: (sound: Sound) => {
    const ring = tone(hz(62), sound.length / RATE, { attack: 0, fall: 0 });
    return mix(
      [0, sound, 0.7],
      [
        0,
        louder(
          sound.map((x, i) => x * (ring[i] ?? 0)),
          1,
        ),
        0.7,
      ],
      [0.009, sound, 0.4],
    );
  },
};
