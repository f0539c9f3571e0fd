import { readFile } from 'node:fs/promises';
import sharp from 'sharp';
import type { BundleFile } from '#engine';
import type { Report } from './build.ts';

/** Millions of pixels that a level may have; small phones hold a quarter of them. Most levels have 4 to 8. */
const ROOM = 16;

/** What to do about a level that players would wait for too long, or that small phones cannot hold. `out` is where it was built. */
export async function excessOf(report: Report, out: string): Promise<string | undefined> {
  const { name, severalScenes, pixels } = report;
  if (!name.startsWith('level')) return undefined;
  const folder = `${out}/${name}`;
  const limit = severalScenes ? 400 : 250;
  if (weight(report) > limit)
    return `${name}: TOO HEAVY, ${weight(report)} of ${limit} KB; draw these smaller or simpler: ${(await heaviest(folder, 3)).join(', ')}`;
  if (pixels > ROOM * 1e6)
    return `${name}: TOO LARGE, ${(pixels / 1e6).toFixed(1)} of ${ROOM} M pixels; give these a lower density: ${(await largest(folder, 3)).join(', ')}`;
  return undefined;
}

/** Kilobytes of a bundle without its sounds. */
export function weight({ sizes }: Report): number {
  return kilobytes(Object.entries(sizes).reduce((sum, [ending, bytes]) => (ending === 'mp3' ? sum : sum + bytes), 0));
}
export const kilobytes = (bytes: number): number => Math.round(bytes / 1024);

/** The pictures of a built bundle that cost most, with the kilobytes that each takes alone. */
async function heaviest(folder: string, count: number): Promise<string[]> {
  const { sheets, pictures }: BundleFile = JSON.parse(await readFile(`${folder}/bundle.json`, 'utf8'));
  const weighed = new Map<string, [string, number]>();
  for (const [name, { sheet, x, y, width, height }] of Object.entries(pictures)) {
    const place = `${sheet} ${x} ${y}`;
    if (weighed.has(place)) continue;
    const { file } = sheets[sheet]!;
    const flat = (await readFile(`${folder}/${file}`)).includes('VP8L');
    const picture = sharp(`${folder}/${file}`).extract({ left: x, top: y, width, height });
    const { length } = await picture.webp(flat ? { lossless: true, effort: 1 } : { quality: 60 }).toBuffer();
    weighed.set(place, [name, Math.round(length / 1024)]);
  }
  return most(weighed.values(), count).map(([name, size]) => `${name} ${size} KB`);
}

/** Those that are largest, with their size in pixels. Hints and answers only take room while they show. */
async function largest(folder: string, count: number): Promise<string[]> {
  const { sheets, pictures }: BundleFile = JSON.parse(await readFile(`${folder}/bundle.json`, 'utf8'));
  const all = Object.entries(pictures).filter(([, { sheet }]) => !sheets[sheet]!.late);
  const sizes = all.map(([name, { width, height }]) => [`${name} ${width} x ${height}`, width * height] as const);
  return most(sizes, count).map(([name]) => name);
}

const most = <T extends readonly [string, number]>(all: Iterable<T>, count: number): T[] =>
  [...all].sort(([, a], [, b]) => b - a).slice(0, count);
