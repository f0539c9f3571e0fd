import { mkdir, readdir, rm } from 'node:fs/promises';
import { basename, dirname, join } from 'node:path';

/** Where something is made before it gets this name, so that two runs at once don't meet there. What a killed one has left goes. */
export async function draftOf(path: string): Promise<string> {
  const [folder, start] = [dirname(path), `${basename(path)}.`];
  await mkdir(folder, { recursive: true });
  for (const name of await readdir(folder))
    if (name.startsWith(start) && hasEnded(Number(name.slice(start.length))))
      await rm(join(folder, name), { recursive: true, force: true });
  return `${path}.${process.pid}`;
}

function hasEnded(id: number): boolean {
  try {
    return !process.kill(id, 0);
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'ESRCH';
  }
}
