import type { LineLengths } from '#art/prefab/index.ts';
import { linePath, makeSounds } from '#art/sound/index.ts';
import type { BundleFile } from '#engine';
import type { Contents } from './contents.ts';

/**
 * Puts a bundle's effects, music and spoken lines into a folder; without one only their lengths are told. A line without a
 * recording is a silence, but nothing to release.
 */
export async function soundsOf(
  { name, sounds, lines, deferred }: Contents,
  folder?: string,
  release = false,
): Promise<BundleFile['sounds']> {
  const files = await makeSounds(sounds, lines, folder);
  const missing = files.flatMap(({ path, missing }) => (missing ? `"${path.replace('sound/', '')}"` : []));
  if (missing.length) {
    const complaint = `no recording of ${missing.join(', ')}: npm run record -- ${name.replace('level', '')}`;
    if (release) throw new Error(complaint);
    console.warn(complaint);
  }
  const { soundsFrom = files.length } = deferred;
  return Object.fromEntries(
    files.map(({ path, file, seconds }, i) => [path, { file, seconds, ...(i >= soundsFrom && { deferred: true }) }]),
  );
}

/** Does a bundle that was built earlier sound as it would now? */
export async function isUpToDate({ sounds, lines }: Contents, built: BundleFile): Promise<boolean> {
  const files = await makeSounds(sounds, lines);
  return files.every(({ path, file, seconds }) => {
    const there = built.sounds[path];
    return there?.file === file && there.seconds === seconds;
  });
}

/** A bundle's data files, with the lengths of its lines where they ask for them. */
export function timedJson({ json, lines }: Contents, sounds: BundleFile['sounds']): BundleFile['json'] {
  const lengths = ({ atLeast }: LineLengths['$lineLengths']) =>
    Object.keys(lines).map((line) => [line, Math.max(atLeast, sounds[linePath(line)]?.seconds ?? 0)]);
  return JSON.parse(JSON.stringify(json), (_, value) =>
    value?.$lineLengths ? Object.fromEntries(lengths(value.$lineLengths)) : value,
  );
}
