/** How the game's texts break into lines. */
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { Label } from '#engine';

/** From now on takes down each text of several lines. */
export function watchLines(): Set<string> {
  const broken = new Set<string>();
  for (const when of ['onChange', 'onResize'] as const) {
    const lay = Label.prototype[when];
    Label.prototype[when] = function () {
      lay.call(this);
      if (this.lines.length > 1) broken.add(this.lines.join('/'));
    };
  }
  return broken;
}

/** Writes them into a file, or tells which break otherwise than those in it. */
export function compareLines(broken: ReadonlySet<string>, file: string): string {
  if (!existsSync(file)) {
    writeFileSync(file, [...broken].sort().join('\n'));
    return `${broken.size} texts of several lines are in ${file}`;
  }
  const known = new Set(readFileSync(file, 'utf8').split('\n'));
  const others = [...broken].filter((text) => !known.has(text)).sort();
  return [`${others.length} texts break otherwise than in ${file}`, ...others].join('\n    ');
}
