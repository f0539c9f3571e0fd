/** Makes the sounds of a bundle: effects and music by name, and spoken lines. */
import { mkdir } from 'node:fs/promises';
import { hashOf, kept, write } from '../kept.ts';
import { near } from '../named.ts';
import { type EffectName, effectNames } from './effects/index.ts';
import { finished, isKnown, isMusic, ownName } from './make.ts';
import { mp3, secondsOf } from './mp3.ts';
import { type PieceName, pieceNames } from './music/index.ts';
import { SPEECH_RATE } from './speech/espeak.ts';
import { readable } from './speech/reading.ts';
import { speak } from './speech/speak.ts';
import { type Voice, voices } from './speech/voices.ts';
import { RATE } from './synth.ts';

export type { Voice };
export type SoundName = EffectName | PieceName;

/** An effect or piece by its name; or first the name that the game calls it by: `['bgm', '夜半']`. */
export type SoundEntry = SoundName | readonly [name: string, sound: SoundName];
/** Who says a line; what, where that is not the line's name; and in how many seconds it must be over. */
export type LineEntry = Voice | readonly [voice: Voice, say: string, within?: number];

interface SoundFile {
  /** The name by which the game asks for it: "sound/客官，你来了！". */
  path: string;
  /** In the folder; named by a hash, so that several bundles may share one. */
  file: string;
  seconds: number;
}

const sources = import.meta.glob<string>('./**/*.ts', { query: '?raw', import: 'default', eager: true });
const versionOf = (part: RegExp) => hashOf(Object.entries(sources).filter(([file]) => part.test(file)));
const SPEECH = versionOf(/speak|loudness|mp3|synth/);
const EFFECTS = versionOf(/effects|instruments|throat|make|loudness|mp3|synth/);
const MUSIC = versionOf(/music|instruments|make|loudness|mp3|synth/);
/** Thousands of bits a second. */
const KBIT = { speech: 24, effect: 40, music: 32 } as const;

/** Where an effect lies in its bundle. */
export function soundPath(entry: SoundEntry): string {
  const name = typeof entry === 'string' ? entry : entry[0];
  return name.includes('/') ? name : `sound/${name}`;
}

/** Where a line lies in its bundle; a name that begins with a slash is the whole path. */
export const linePath = (name: string): string => (name.startsWith('/') ? name.slice(1) : `sound/${name}`);

/** A line's entry in its long form. */
export const spelledOut = (name: string, entry: LineEntry): Exclude<LineEntry, Voice> =>
  typeof entry === 'string' ? [entry, name.slice(name.lastIndexOf('/') + 1)] : entry;

/** Makes sounds in a folder; without one they are only measured. What has been made before is not made again. */
export async function makeSounds(
  effects: readonly SoundEntry[],
  lines: Readonly<Record<string, LineEntry>>,
  outDir?: string,
): Promise<SoundFile[]> {
  if (outDir) await mkdir(outDir, { recursive: true });
  const files: SoundFile[] = [];
  const add = async (path: string, key: string, make: () => Promise<Uint8Array>) => {
    const file = `${key}.mp3`;
    const data = await kept(`sounds/${file}`, make);
    if (outDir) await write(`${outDir}/${file}`, data);
    files.push({ path, file, seconds: Math.round(secondsOf(data) * 1000) / 1000 });
  };
  for (const entry of effects) {
    const sound = typeof entry === 'string' ? entry : entry[1];
    if (!isKnown(sound))
      throw new Error(
        `there is no sound "${sound}"; near it are ${near(sound, [...effectNames, ...pieceNames]).join(', ')}`,
      );
    const music = isMusic(sound);
    const kbit = music ? KBIT.music : KBIT.effect;
    await add(soundPath(entry), hashOf(music ? MUSIC : EFFECTS, kbit, ownName(sound)), () =>
      mp3(finished(sound), { rate: RATE, kbit, loops: music }),
    );
  }
  for (const [name, entry] of Object.entries(lines)) {
    const [voice, say, within] = spelledOut(name, entry);
    if (!(voice in voices))
      throw new Error(`"${name}" is said by "${voice}"; there are ${Object.keys(voices).join(', ')}`);
    await add(linePath(name), hashOf(SPEECH, KBIT.speech, voices[voice], readable(say), within ?? 0), async () =>
      mp3(await speak(say, voice, within), { rate: SPEECH_RATE, kbit: KBIT.speech }),
    );
  }
  return files;
}
