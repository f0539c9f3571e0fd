/**
 * Builds bundles, all of them or those named, as many at a time as there are processors:
 * node tools/run.js art/build/main.ts [names or files...] [--out folder] [--release]
 */
import { parseArgs } from 'node:util';
import { inCrew, runAll, serve } from '../../tools/crew.ts';
import { buildBundle, type Report } from './build.ts';
import { bundleNames, loadSource, nameOf } from './sources.ts';
import { excessOf, kilobytes, weight } from './weigh.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { out: { type: 'string' }, release: { type: 'boolean', default: false } },
});
/**
 * A release goes to a folder of its own unless `--out` says otherwise, so its bundles do not
 * overwrite those of everyday builds.
 */
const { release, out = release ? 'dist/bundles' : '.cache/bundles' } = values;

/**
 * Both roles of this program use it: a crew process serves it, the main one hands it to `runAll`.
 * The source is loaded by the argument as given, the bundle named by what `nameOf` makes of it.
 */
const build = async (name: string): Promise<Report> =>
  buildBundle(nameOf(name), await loadSource(name), { out, release });

if (inCrew) await serve(build);
else {
  const start = performance.now();
  const names = positionals.length ? positionals : bundleNames;
  const failures: string[] = [];
  for await (const { name, result, error } of runAll(names, build)) {
    if (result) console.log(lineOf(result));
    else failures.push(`${nameOf(name)}: ${error}`);
    // A failed build has no result, so nothing is weighed and its error is counted once.
    const excess = result && (await excessOf(result, out));
    // In a release, excess counts as a failure and leads to exit code 1, at which the plugin's
    // `writeBundle` stops the production build.
    if (excess && release) failures.push(excess);
    else if (excess) console.warn(excess); // whoever draws the level wants to see it first
  }
  const seconds = (performance.now() - start) / 1000;
  console.log(`${names.length} bundles in ${seconds.toFixed(1)} s, ${failures.length} failed`);
  for (const failure of failures) console.error(failure);
  if (failures.length) process.exitCode = 1;
}

function lineOf(report: Report): string {
  const { name, built, sizes, pixels, drawn, seconds } = report;
  const parts = Object.entries(sizes).map(([ending, bytes]) => `${ending} ${kilobytes(bytes)}`);
  const work = built ? `${seconds.toFixed(1)} s, ${drawn} drawn` : 'unchanged';
  // Padding keeps the lines in columns: 12345678 pixels are written as "12.3 M pixels".
  return `${name.padEnd(12)}${String(weight(report)).padStart(5)} KB (${parts.join(', ')}), ${(pixels / 1e6).toFixed(1).padStart(4)} M pixels, ${work}`;
}
