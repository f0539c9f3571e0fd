import { readFile } from 'node:fs/promises';
import sharp from 'sharp';
import type { BundleFile } from '#engine';

/** The pictures of a built bundle that cost most, with the kilobytes that each takes alone. */
export async function heaviest(folder: string, count: number): Promise<string[]> {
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
export async function largest(folder: string, count: number): Promise<string[]> {
  const { sheets, pictures }: BundleFile = JSON.parse(await readFile(`${folder}/bundle.json`, 'utf8'));
  const all = Object.entries(pictures).filter(([, { sheet }]) => !sheets[sheet]!.late);
  const sizes = all.map(([name, { width, height }]) => [`${name} ${width} x ${height}`, width * height] as const);
  return most(sizes, count).map(([name]) => name);
}

const most = <T extends readonly [string, number]>(all: Iterable<T>, count: number): T[] =>
  [...all].sort(([, a], [, b]) => b - a).slice(0, count);
