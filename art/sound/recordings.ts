/** Recordings: made once by `npm run record`, and only copied by the build. */
import { readFile } from 'node:fs/promises';
import type { Voice } from './voices.ts';

export const RECORDINGS = new URL('./recordings/', import.meta.url).pathname;

/** What is said by whom, and in how many seconds it must be over. */
export interface Line {
  voice: Voice;
  say: string;
  within?: number | undefined;
}

/** Does it say anything? "……" is a silence. */
export const isSpoken = ({ say }: Line): boolean => /[\p{L}\p{N}]/u.test(say);

/** A line's recording: "ghost/客官，你来了！.mp3". Signs that file systems refuse are written wide. */
export function lineFile({ voice, say, within }: Line): string {
  const wide = (sign: string) => String.fromCharCode(sign.charCodeAt(0) + 0xfee0);
  const text = say.replace(/\s+/g, '').replace(/[\\/:*?"<>|]/g, wide);
  return `${voice}/${text}${within ? ` ${within}s` : ''}.mp3`;
}

/** A recording by its file, if there is one. */
export const recording = (file: string): Promise<Uint8Array | undefined> =>
  readFile(RECORDINGS + file).catch((error: NodeJS.ErrnoException) => {
    if (error.code === 'ENOENT') return undefined;
    throw error;
  });
