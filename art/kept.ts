/** Files made once: they lie in .cache under a name that changes with all that they are made from. */
import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

const CACHE = join(import.meta.dirname, '../.cache/');

export const hashOf = (...from: unknown[]): string =>
  createHash('sha256').update(JSON.stringify(from)).digest('hex').slice(0, 16);

let drafts = 0;

/** Writes a file in one go: whoever reads it just then, in another process, gets all of the old or all of the new. */
export async function write(path: string, data: string | Uint8Array): Promise<void> {
  const draft = `${dirname(path)}.${process.pid}-${drafts++}`;
  try {
    await writeFile(draft, data);
    await replace(path, draft);
  } catch (error) {
    await rm(draft, { force: true }); // the disk is full, say
    throw error;
  }
}

/** Windows replaces no file that somebody is just reading: five seconds are enough for that. */
async function replace(path: string, draft: string, tries = 100): Promise<void> {
  try {
    await rename(draft, path);
  } catch (error) {
    const { code = '' } = error as NodeJS.ErrnoException;
    if (!tries || !['EPERM', 'EBUSY'].includes(code)) throw error;
    await wait(50);
    await replace(path, draft, tries - 1);
  }
}

/** The file of this name; made only when it is not there yet. Several may ask at the same time, in several processes. */
export async function kept(name: string, make: () => Promise<Uint8Array> | Uint8Array): Promise<Uint8Array> {
  const path = CACHE + name;
  const known = await readFile(path).catch(() => null);
  if (known) return known;
  const made = await make();
  try {
    await mkdir(dirname(path), { recursive: true });
    await write(path, made);
  } catch {
    // It can be made again: the folder may be somebody else's.
  }
  return made;
}
