import type { LineLengths } from '#art/prefab/index.ts';
import { linePath, makeSounds } from '#art/sound/index.ts';
import type { BundleFile } from '#engine';
import type { Contents } from './contents.ts';

/** Makes a bundle's effects, music and spoken lines in a folder. Without one only their lengths are told. */
export async function soundsOf({ sounds, lines, deferred }: Contents, folder?: string): Promise<BundleFile['sounds']> {
  const files = await makeSounds(sounds, lines, folder);
  const when = deferred.sounds && { deferred: true };
  return Object.fromEntries(files.map(({ path, file, seconds }) => [path, { file, seconds, ...when }]));
}

/** A bundle's data files, with the lengths of its lines where they ask for them. */
export function timedJson({ json, lines }: Contents, sounds: BundleFile['sounds']): BundleFile['json'] {
  const lengths = ({ atLeast }: LineLengths['$lineLengths']) =>
    Object.keys(lines).map((line) => [line, Math.max(atLeast, sounds[linePath(line)]?.seconds ?? 0)]);
  return JSON.parse(JSON.stringify(json), (_, value) =>
    value?.$lineLengths ? Object.fromEntries(lengths(value.$lineLengths)) : value,
  );
}
