import { execFile } from 'node:child_process';
import { promisify } from 'node:util';

/** Builds some bundles as they are released, each into a folder below `out`. Throws with what the build has to say. */
export async function buildBundles(out: string, names: readonly string[]): Promise<void> {
  await promisify(execFile)(process.execPath, [
    'tools/run.js',
    'art/build/main.ts',
    '--release',
    '--out',
    out,
    ...names,
  ]);
}
