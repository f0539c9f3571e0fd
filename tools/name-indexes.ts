import { readdir, readFile, rename, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { hashOf } from '../art/kept.ts';
import { INDEX } from '../src/engine/assets/format.ts';

/**
 * Names the index of each bundle in a folder after its contents, as all other files are: whoever still plays an old version
 * never gets a new index. Gives the names by bundle.
 */
export async function nameIndexes(bundles: string): Promise<Record<string, string>> {
  const names: Record<string, string> = {};
  for (const bundle of (await readdir(bundles)).sort()) {
    const folder = join(bundles, bundle);
    names[bundle] = `${hashOf(await readFile(join(folder, INDEX), 'utf8')).slice(0, 10)}.json`;
    await rename(join(folder, INDEX), join(folder, names[bundle]));
    await rm(join(folder, '.stamp'), { force: true }); // only its builder reads it
  }
  return names;
}
