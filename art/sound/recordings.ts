/** Recordings: made once by `npm run record`, and only copied by the build. */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { hashOf } from '../kept.ts';
import { secondsOf } from './mp3.ts';
import type { Voice } from './voices.ts';

export const RECORDINGS = join(import.meta.dirname, 'recordings/');

/** What is said by whom, and in how many seconds it must be over. */
export interface Line {
  voice: Voice;
  say: string;
  within?: number | undefined;
}

/** Does it say anything? "……" is a silence. */
export const isSpoken = ({ say }: Line): boolean => /[\p{L}\p{N}]/u.test(say);

/** How a character or a foreign word is read can stand behind it: `中[zhong4]！`, `OK[ou1 kei4]`. */
export const READ_AS = /\[([a-z]+[1-5](?: [a-z]+[1-5])*)\]/g;

/** File systems take names of so many bytes, ".mp3" aside. */
const LONGEST = 251;

/** A line's recording: "ghost/客官，你来了！.mp3". Signs that file systems refuse are written wide, and of a long line only its beginning. */
export function lineFile({ voice, say, within }: Line): string {
  const wide = (sign: string) => String.fromCharCode(sign.charCodeAt(0) + 0xfee0);
  const text = say.replace(/\s+/g, '').replace(/[\\/:*?"<>|]/g, wide);
  const name = `${text}${within ? ` ${within}s` : ''}`;
  const short = () => `${[...name].slice(0, 60).join('')} ${hashOf(name).slice(0, 8)}`;
  return `${voice}/${Buffer.byteLength(name) > LONGEST ? short() : name}.mp3`;
}

/** A recording by its file, if there is one. */
export async function recording(file: string): Promise<Uint8Array | undefined> {
  const data = await readFile(RECORDINGS + file).catch((error: NodeJS.ErrnoException) => {
    if (error.code === 'ENOENT') return undefined;
    throw error;
  });
  if (data && !secondsOf(data))
    throw new Error(
      `art/sound/recordings/${file} is no MP3: put one in its place, or delete it and run npm run record`,
    );
  return data;
}
