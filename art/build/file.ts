import { type BundleFile, emptyFile, type PictureData } from '#engine';
import type { Contents } from './collect.ts';
import { type Job, round } from './job.ts';

/** What the engine knows of a picture without its pixels. */
export function plainPicture({ full, art, scale }: Job): PictureData {
  const borders = art.borders?.map((b) => round(b * scale)) as PictureData['borders'];
  return { sheet: 0, x: 0, y: 0, width: full[0], height: full[1], full: [...full], ...(borders && { borders }) };
}

/** A bundle as the game's logic sees it: everything but pixels and fonts, and silent. */
export const undrawn = ({ prefabs, json, armatures, jobs, soundPaths, words }: Contents): BundleFile => ({
  ...emptyFile(),
  pictures: Object.fromEntries([...jobs].map(([path, job]) => [path, plainPicture(job)])),
  sounds: Object.fromEntries(soundPaths.map((path) => [path, { file: '', seconds: 0 }])),
  prefabs,
  json,
  armatures,
  words,
});
