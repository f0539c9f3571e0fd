import { collect } from '../../art/build/collect.ts';
import { loadSource } from '../../art/build/sources.ts';
import { spelledOut } from '../../art/sound/index.ts';
import { isSpoken, type Line } from '../../art/sound/recordings.ts';

/** What is said in these bundles. */
export async function linesOf(bundles: readonly string[]): Promise<Line[]> {
  const lines: Line[] = [];
  for (const name of bundles) {
    const { lines: said } = collect(name, await loadSource(name));
    lines.push(
      ...Object.entries(said)
        .map(([line, entry]) => spelledOut(line, entry))
        .filter(isSpoken),
    );
  }
  return lines;
}
