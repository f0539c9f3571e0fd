/**
 * Builds bundles, all of them or those named, as many at a time as there are processors:
 * node tools/run.js art/build/main.ts [names or files...] [--out folder] [--release]
 */
import { parseArgs } from 'node:util';
import { inCrew, runAll, serve } from '../../tools/crew.ts';
import { buildBundle, type Options, type Report, whatIsThere } from './build.ts';
import { collect } from './collect.ts';
import { bundleNames, loadSource, nameOf } from './sources.ts';
import { heaviest, largest } from './weigh.ts';

/** Millions of pixels that a level may have; small phones hold a quarter of them. Most levels have 4 to 8. */
const ROOM = 16;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { out: { type: 'string' }, release: { type: 'boolean', default: false } },
});
const { release, out = release ? 'dist/bundles' : '.cache/bundles' } = values;
const options: Options = { out, release };

const build = async (name: string): Promise<Report> => buildBundle(nameOf(name), await loadSource(name), options);
const check = async (name: string): Promise<Report | null> =>
  whatIsThere(collect(nameOf(name), await loadSource(name)), options);

if (inCrew) await serve(build);
else {
  const start = performance.now();
  const names = positionals.length ? positionals : bundleNames;
  const failures: string[] = [];
  const tell = async (report: Report) => {
    console.log(lineOf(report));
    const excess = report.name.startsWith('level') && (await excessOf(report));
    if (!excess) return;
    const complaint = `${report.name}: ${excess}`;
    if (release) failures.push(complaint);
    else console.warn(complaint); // whoever draws the level wants to see it first
  };
  const changed: string[] = [];
  for (const name of names) {
    // One whose source fails here fails again below, where it is told.
    const known = await check(name).catch(() => null);
    if (known) await tell(known);
    else changed.push(name);
  }
  for await (const { name, result, error } of runAll(changed, build)) {
    if (result) await tell(result);
    else failures.push(`${nameOf(name)}: ${error}`);
  }
  const seconds = (performance.now() - start) / 1000;
  console.log(`${names.length} bundles in ${seconds.toFixed(1)} s, ${failures.length} failed`);
  for (const failure of failures) console.error(failure);
  if (failures.length) process.exitCode = 1;
}

function lineOf(report: Report): string {
  const { name, built, sizes, drawn, seconds } = report;
  const parts = Object.entries(sizes).map(([ending, bytes]) => `${ending} ${kilobytes(bytes)}`);
  const work = built ? `${seconds.toFixed(1)} s, ${drawn} drawn` : 'unchanged';
  return `${name.padEnd(12)}${String(weight(report)).padStart(5)} KB (${parts.join(', ')}), ${millions(report).toFixed(1).padStart(4)} M pixels, ${work}`;
}
/** What to do about a level that players would wait for too long, or that small phones cannot hold. */
async function excessOf(report: Report): Promise<string | undefined> {
  const folder = `${out}/${report.name}`;
  /** Kilobytes that it may have, sounds aside. */
  const limit = report.severalScenes ? 400 : 250;
  if (weight(report) > limit)
    return `TOO HEAVY, ${weight(report)} of ${limit} KB; draw these smaller or simpler: ${(await heaviest(folder, 3)).join(', ')}`;
  if (millions(report) > ROOM)
    return `TOO LARGE, ${millions(report).toFixed(1)} of ${ROOM} M pixels; give these a lower density: ${(await largest(folder, 3)).join(', ')}`;
  return undefined;
}
function weight({ sizes }: Report): number {
  return kilobytes(Object.entries(sizes).reduce((sum, [ending, bytes]) => (ending === 'mp3' ? sum : sum + bytes), 0));
}
function millions({ pixels }: Report): number {
  return pixels / 1e6;
}
function kilobytes(bytes: number): number {
  return Math.round(bytes / 1024);
}
