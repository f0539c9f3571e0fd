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

/** Kilobytes that a level may have, sounds aside. */
const limitOf = ({ severalScenes }: Report): number => (severalScenes ? 400 : 250);
/** Millions of pixels that it may have; small phones hold a quarter of them. Most levels have 4 to 8. */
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
  let heavy = 0;
  const tell = async (report: Report) => {
    console.log(lineOf(report));
    const folder = `${options.out}/${report.name}`;
    const most = isHeavy(report) ? await heaviest(folder, 3) : isLarge(report) ? await largest(folder, 3) : [];
    if (!most.length) return;
    heavy++;
    console.log(`${' '.repeat(12)}most of it: ${most.join(', ')}`);
  };
  const failures: string[] = [];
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
  console.log(
    `${names.length} bundles in ${((performance.now() - start) / 1000).toFixed(1)} s, ${failures.length} failed, ${heavy} too heavy`,
  );
  for (const failure of failures) console.error(failure);
  if (failures.length) process.exitCode = 1;
}

function lineOf(report: Report): string {
  const { name, built, sizes, drawn, seconds } = report;
  const parts = Object.entries(sizes).map(([ending, bytes]) => `${ending} ${kilobytes(bytes)}`);
  const work = built ? `${seconds.toFixed(1)} s, ${drawn} drawn` : 'unchanged';
  const fault = isHeavy(report)
    ? `   <-- TOO HEAVY: ${limitOf(report)} KB is the limit`
    : isLarge(report)
      ? `   <-- TOO LARGE: ${ROOM} M pixels is the limit`
      : '';
  return `${name.padEnd(12)}${String(weight(report)).padStart(5)} KB (${parts.join(', ')}), ${millions(report).toFixed(1).padStart(4)} M pixels, ${work}${fault}`;
}
function weight({ sizes }: Report): number {
  return kilobytes(Object.entries(sizes).reduce((sum, [ending, bytes]) => (ending === 'mp3' ? sum : sum + bytes), 0));
}
function isHeavy(report: Report): boolean {
  return report.name.startsWith('level') && weight(report) > limitOf(report);
}
function isLarge(report: Report): boolean {
  return report.name.startsWith('level') && millions(report) > ROOM;
}
function millions({ pixels }: Report): number {
  return pixels / 1e6;
}
function kilobytes(bytes: number): number {
  return Math.round(bytes / 1024);
}
