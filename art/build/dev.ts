import { buildBundle, type Report } from './build.ts';
import { loadSource } from './sources.ts';
import { excessOf } from './weigh.ts';

/** Brings a bundle up to date for the dev server. One that `npm run build` would refuse is told, and shows all the same. */
export async function make(name: string, out: string): Promise<Report> {
  const report = await buildBundle(name, await loadSource(name), { out });
  const excess = report.built && (await excessOf(report, out));
  if (excess) console.warn(excess);
  return report;
}
