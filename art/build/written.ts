import { readdirSync, readFileSync } from 'node:fs';

const LEVELS = new URL('../../src/Script/view/levels/', import.meta.url).pathname;
/** From here on, a character lies in the shared bundle and no longer in each level's. */
const MANY = 3;
/** But no more than these lie there, the most written: the first level that is played waits for them. */
const MOST = 1500;

/** All characters but the simplest in a level's scripts, data and texts: its script may show any of them. */
export function writtenIn(level: string): string {
  try {
    const files = readdirSync(LEVELS + level).filter((file) => /^(?!prefab|drawings|walk|.*\.test).*\.ts$/.test(file));
    const characters = files.flatMap(
      (file) => readFileSync(`${LEVELS}${level}/${file}`, 'utf8').match(/[^\0-~]/gu) ?? [],
    );
    return [...new Set(characters)].join('');
  } catch {
    return ''; // not a level
  }
}

/** Characters that several levels write. */
export function writtenByMany(): string {
  const counts = new Map<string, number>();
  for (const level of readdirSync(LEVELS)) for (const c of writtenIn(level)) counts.set(c, (counts.get(c) ?? 0) + 1);
  return [...counts]
    .filter(([, count]) => count >= MANY)
    .sort(([, a], [, b]) => b - a)
    .slice(0, MOST)
    .map(([c]) => c)
    .sort()
    .join('');
}
