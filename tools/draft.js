/** Things are made aside, and come into their place whole. Plain JavaScript: the set-up needs it before any package. */
import { existsSync, mkdirSync, readdirSync, rmSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { hasEnded } from './has-ended.js';

/** Where something is made before it gets this name: a place for each run. What killed ones have left there goes. */
export function draftOf(path) {
  mkdirSync(dirname(path), { recursive: true });
  sweep(path);
  return `${path}.${process.pid}`;
}

/** Removes what this run and killed ones have left on the way to this name. */
export function sweep(path) {
  const [folder, start] = [dirname(path), `${basename(path)}.`];
  const drafts = existsSync(folder) ? readdirSync(folder).filter((name) => name.startsWith(start)) : [];
  for (const name of drafts) {
    const id = Number(name.slice(start.length));
    if (id !== process.pid && !hasEnded(id)) continue;
    try {
      rmSync(join(folder, name), { recursive: true, force: true });
    } catch {
      // It is another user's, or somebody reads in it.
    }
  }
}
