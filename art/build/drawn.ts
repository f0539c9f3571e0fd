import { Readable } from 'node:stream';
import { Assets, Bundle, type Picture, type PictureData } from '#engine';
import type { Contents } from './contents.ts';
import type { Cut, Cutter } from './cut.ts';
import { plainPicture, undrawn } from './file.ts';
import { type Job, round } from './job.ts';
import type { Raster } from './painter.ts';

/** A drawn picture: what the engine knows of it, and its pixels. */
export interface Drawn {
  /** The same for all that look the same. */
  key: string;
  data: PictureData;
  density: number;
  cut: Cut;
}

/** `plain` is what is known of the picture without its pixels. */
export function drawnOf(key: string, plain: PictureData, density: number, cut: Cut): Drawn {
  const { width, height, left, top } = cut;
  const offset = { ...(left && { left: round(left / density) }), ...(top && { top: round(top / density) }) };
  return { key, density, cut, data: { ...plain, width, height, ...offset } };
}

/** So many at a time keep all threads busy; all at once would take gigabytes. */
const AT_ONCE = 8;

/** Draws pictures, by their paths. */
export async function drawAll(jobs: ReadonlyMap<string, Job>, cutter: Cutter): Promise<Map<string, Drawn>> {
  const draw = async ([path, job]: [string, Job]) => {
    const cut = await cutter.cut(job);
    return [path, drawnOf(job.key, plainPicture(job), job.density, cut)] as const;
  };
  return new Map(await Readable.from(jobs).map(draw, { concurrency: AT_ONCE }).toArray());
}

/** A bundle that can be shown before any file of it is written. */
export interface Shown {
  bundle: Bundle;
  rasterOf(picture: Picture): Raster | null;
}

/** Makes a bundle of its drawn pictures and of those that it borrows from the shared one. */
export async function openDrawn(contents: Contents, own: ReadonlyMap<string, Drawn>, cutter: Cutter): Promise<Shown> {
  const assets = new Assets({ open: () => Promise.reject(new Error('nothing to load')) });
  const rasters = new Map<string, Raster>();
  const add = (from: Contents, pictures: ReadonlyMap<string, Drawn>): Bundle => {
    const file = undrawn(from);
    for (const [path, { data }] of pictures) file.pictures[path] = data;
    for (const [path, { cut, density }] of pictures)
      rasters.set(`${from.name}/${path}`, { ...cut, x: 0, y: 0, density });
    const bundle = new Bundle(from.name, file, assets);
    assets.add(bundle);
    return bundle;
  };
  if (contents.shared) add(contents.shared, await drawAll(contents.borrowed, cutter));
  return {
    bundle: add(contents, own),
    rasterOf: ({ bundle, path }) => rasters.get(`${bundle}/${path}`) ?? null,
  };
}
