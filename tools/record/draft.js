/** Things are made aside, and come into their place whole. */
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { hasEnded } from '../has-ended.js';

/** Where something is made before it gets this name: a place for each run. What killed ones have left there goes. */
export function draftOf(path) {
  const [folder, start] = [dirname(path), `${basename(path)}.`];
  mkdirSync(folder, { recursive: true });
  for (const name of readdirSync(folder).filter((name) => name.startsWith(start))) {
    const id = Number(name.slice(start.length));
    if (id !== process.pid && !hasEnded(id)) continue;
    try {
      rmSync(join(folder, name), { recursive: true, force: true });
    } catch {
      // It is another user's, or somebody reads in it.
    }
  }
  return `${path}.${process.pid}`;
}
