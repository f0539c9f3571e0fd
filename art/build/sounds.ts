import { makeSounds, type SoundFile } from '#art/sound/index.ts';
import type { Contents } from './contents.ts';

/**
 * Makes a bundle's effects, music and spoken lines in a folder. One that cannot be made is told, so that the rest can be
 * played meanwhile; `strict` stops there.
 */
export async function soundsOf({ name, sounds, lines }: Contents, folder: string, strict = false) {
  const files: SoundFile[] = [];
  const single = [
    ...sounds.map((entry) => () => makeSounds([entry], {}, folder)),
    ...Object.entries(lines).map(
      ([line, voice]) =>
        () =>
          makeSounds([], { [line]: voice }, folder),
    ),
  ];
  for (const make of single) {
    try {
      files.push(...(await make()));
    } catch (error) {
      if (strict) throw error;
      console.error(`${name}: ${error instanceof Error ? error.message : error}`);
    }
  }
  return Object.fromEntries(files.map(({ path, file, seconds }) => [path, { file, seconds }]));
}
