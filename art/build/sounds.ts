import { makeSounds } from '#art/sound/index.ts';
import type { BundleFile } from '#engine';
import type { Contents } from './contents.ts';

/** Makes a bundle's effects, music and spoken lines in a folder. Without one only their lengths are told. */
export async function soundsOf({ sounds, lines }: Contents, folder?: string): Promise<BundleFile['sounds']> {
  const files = await makeSounds(sounds, lines, folder);
  return Object.fromEntries(files.map(({ path, file, seconds }) => [path, { file, seconds }]));
}
