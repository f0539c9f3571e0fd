/*
 * Loads the specs of the named bundles together and flattens their lines into one list in bundle
 * order; a spec without lines adds nothing.
 */
import { loadSpec } from '../../art/build/sources.ts';
import { spelledOut } from '../../art/sound/index.ts';
import { isSpoken, type Line } from '../../art/sound/recordings.ts';

/** What is said in these bundles. */
export async function linesOf(bundles: readonly string[]): Promise<Line[]> {
  const specs = await Promise.all(bundles.map(loadSpec));
  return specs
    .flatMap(({ lines = {} }) => Object.entries(lines))
    .map(([name, entry]) => spelledOut(name, entry))
    .filter(isSpoken);
}
