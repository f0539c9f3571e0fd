import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { SHARED } from './contents.ts';

const LEVELS = join(import.meta.dirname, '../../src/Script/view/levels/');
/** From here on, a character lies in the shared bundle and no longer in each level's. */
const MANY = 3;
/** But no more than these lie there, the most written: the first level that is played waits for them. */
const MOST = 1500;

/** The scripts of the shell, and those that levels share. */
const scripts = import.meta.glob<string>(
  ['/src/Script/{control,data,view}/**/*.ts', '!/src/Script/view/levels/level*/**', '!**/prefab.ts', '!**/*.test.ts'],
  { eager: true, query: '?raw', import: 'default' },
);
const ofLevels = (file: string): boolean => /\/view\/(base|kinds)\//.test(file);
/** What only the log hears needs no letters. */
const LOG = /\b(?:console\.\w+|logged|trace)\(.*/g;
/** Whatever stands in quotes or in a line and is not written in the simplest characters alone. */
const TEXT = /[^'"`\n]*[^\0-~][^'"`\n]*/g;
const textsIn = (script = ''): string[] => script.replace(LOG, '').match(TEXT) ?? [];
const saidIn = (files: string[]): string[] => files.flatMap((file) => textsIn(scripts[file]));

/** Texts that a bundle's scripts may show; those that come `later` are only for levels. */
export interface Written {
  text: readonly string[];
  later?: readonly string[];
}
export function writtenFor(bundle: string): Written {
  if (bundle !== SHARED) return { text: writtenIn(bundle) };
  const files = Object.keys(scripts);
  return {
    text: saidIn(files.filter((file) => !ofLevels(file))),
    later: [...saidIn(files.filter(ofLevels)), ...writtenByMany()],
  };
}

/** All that stands in a level's scripts, data and texts: its script may show any of it. */
function writtenIn(level: string): string[] {
  try {
    const files = readdirSync(LEVELS + level).filter((file) => /^(?!prefab|drawings|walk|.*\.test).*\.ts$/.test(file));
    return files.flatMap((file) => textsIn(readFileSync(`${LEVELS}${level}/${file}`, 'utf8')));
  } catch {
    return []; // not a level
  }
}

/** Characters that several levels write. */
function writtenByMany(): string {
  const counts = new Map<string, number>();
  for (const level of readdirSync(LEVELS))
    for (const c of new Set(writtenIn(level).join(''))) counts.set(c, (counts.get(c) ?? 0) + 1);
  return [...counts]
    .filter(([, count]) => count >= MANY)
    .sort(([, a], [, b]) => b - a)
    .slice(0, MOST)
    .map(([c]) => c)
    .sort()
    .join('');
}
