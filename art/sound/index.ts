/** The sounds of a bundle: effects and music by name, and spoken lines. Most of them are recorded, the other effects made here. */
import { createHash } from 'node:crypto';
import { mkdir } from 'node:fs/promises';
import { hashOf, kept, write } from '../kept.ts';
import { near } from '../named.ts';
import { type EffectName, effectNames, ownEffect } from './effects/index.ts';
import { finished } from './make.ts';
import { mp3, secondsOf } from './mp3.ts';
import { ownPiece, type PieceName, pieceNames } from './music/index.ts';
import { isSpoken, type Line, lineFile, READ_AS, recording } from './recordings.ts';
import { scoreFile, scores } from './scores.ts';
import { RATE, silence } from './synth.ts';
import { type Voice, voices } from './voices.ts';

export type { Voice };
export type SoundName = EffectName | PieceName;

/** An effect or piece by its name; or first the name that the game calls it by: `['bgm', '夜半']`. */
export type SoundEntry = SoundName | readonly [name: string, sound: SoundName];
/**
 * Who says a line; what, where that is not the line's name; and in how many seconds it must be over. What is said can tell how
 * it is read: `中[zhong4]！`.
 */
export type LineEntry = Voice | readonly [voice: Voice, say: string, within?: number];

interface SoundFile {
  /** The name by which the game asks for it: "sound/客官，你来了！". */
  path: string;
  /** In the folder; named by a hash, so that several bundles may share one. */
  file: string;
  seconds: number;
  /** It has no recording yet, and is a silence for so long. */
  missing?: boolean;
}

const names: readonly string[] = [...effectNames, ...pieceNames];
/** Changes with the code that makes effects. */
const MAKERS = hashOf(
  import.meta.glob(['./effects/*.ts', './{loudness,make,mp3,struck,synth,throat}.ts'], {
    query: '?raw',
    import: 'default',
    eager: true,
  }),
);

/** Where an effect lies in its bundle. */
export function soundPath(entry: SoundEntry): string {
  const name = typeof entry === 'string' ? entry : entry[0];
  return name.includes('/') ? name : `sound/${name}`;
}

/** Where a line lies in its bundle; a name that begins with a slash is the whole path. */
export const linePath = (name: string): string => (name.startsWith('/') ? name.slice(1) : `sound/${name}`);

/** A line's entry in its long form. */
export function spelledOut(name: string, entry: LineEntry): Line {
  const [voice, say, within] = typeof entry === 'string' ? [entry, name.slice(name.lastIndexOf('/') + 1)] : entry;
  return { voice, say, within };
}

/** What a line says, as it is written where a player reads it. */
export const wordsOf = (name: string, entry: LineEntry): string => spelledOut(name, entry).say.replace(READ_AS, '');

/** Puts sounds into a folder; without one they are only measured. */
export async function makeSounds(
  effects: readonly SoundEntry[],
  lines: Readonly<Record<string, LineEntry>>,
  outDir?: string,
): Promise<SoundFile[]> {
  if (outDir) await mkdir(outDir, { recursive: true });
  const files: SoundFile[] = [];
  const add = async (path: string, data: Uint8Array, missing = false) => {
    const seconds = Math.round(secondsOf(data) * 1000) / 1000;
    const file = `${createHash('sha256').update(data).digest('hex').slice(0, 16)}.mp3`;
    if (outDir) await write(`${outDir}/${file}`, data);
    files.push({ path, file, seconds, ...(missing && { missing }) });
  };
  for (const entry of effects) await add(soundPath(entry), await soundOf(typeof entry === 'string' ? entry : entry[1]));
  for (const [name, entry] of Object.entries(lines)) {
    const line = spelledOut(name, entry);
    if (!(line.voice in voices))
      throw new Error(`"${name}" is said by "${line.voice}"; there are ${Object.keys(voices).join(', ')}`);
    const spoken = isSpoken(line) ? await recording(lineFile(line)) : undefined;
    await add(linePath(name), spoken ?? (await silenceFor(line)), !spoken && isSpoken(line));
  }
  return files;
}

/** An effect or a piece of music. */
async function soundOf(sound: SoundName): Promise<Uint8Array> {
  if (!names.includes(sound))
    throw new Error(`there is no sound "${sound}"; near it are ${near(sound, names).join(', ')}`);
  const own = ownPiece(ownEffect(sound));
  if (!(own in scores)) return kept(`sounds/${hashOf(MAKERS, own)}.mp3`, () => mp3(finished(own), { rate: RATE }));
  const played = await recording(scoreFile(own));
  if (!played) throw new Error(`"${own}" has no recording: npm run record makes it`);
  return played;
}

/** As long as it takes to say the line, more or less. */
function silenceFor({ say, within = Number.POSITIVE_INFINITY }: Line): Promise<Uint8Array> {
  const letters = say.match(/[\p{L}\p{N}]/gu)?.length ?? 0;
  return mp3(silence(Math.min(within, 0.5 + 0.2 * letters)), { rate: RATE });
}
