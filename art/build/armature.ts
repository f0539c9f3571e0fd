import { hashOf } from '#art/kept.ts';
import type { Art, Doll } from '#art/prefab/index.ts';
import type { SkeletonFile } from '#engine/skeleton/data.ts';
import { type Contents, freeName, isDrawn } from './contents.ts';
import { jobOf } from './job.ts';

/** The puppet's data at the doll's size. Stops on a clip that it lacks. */
function armatureOf(name: string, { puppet, height, clips = [] }: Doll): SkeletonFile {
  const has = puppet.skeleton.armature[0]!.animation.map((a) => a.name);
  const missing = clips.filter((clip) => !has.includes(clip));
  if (missing.length) throw new Error(`"${name}" cannot play ${missing.join(', ')}, only ${has.join(', ')}`);
  return sized(puppet.skeleton, height / puppet.h);
}

/** Numbers that the format takes for granted, by the list or record that they stand in. */
const PLAIN: Record<string, Record<string, number>> = {
  slot: { displayIndex: 0 },
  transform: { x: 0, y: 0 },
  translateFrame: { x: 0, y: 0 },
  rotateFrame: { rotate: 0 },
  scaleFrame: { x: 1, y: 1 },
  displayFrame: { value: 0 },
};
/** Those whose x and y are places: they grow with the doll; turns and scales do not. */
const PLACES = ['transform', 'translateFrame'];

/** The data k times as large, without what goes without saying. */
function sized<T>(data: T, k: number, within = ''): T {
  if (Array.isArray(data)) return data.map((item) => sized(item, k, within)) as T;
  if (typeof data !== 'object' || data === null) return data;
  const entries = Object.entries(data).map(([key, value]) => {
    const grows = PLACES.includes(within) && (key === 'x' || key === 'y');
    return [key, grows ? Math.round(value * k * 10) / 10 : sized(value, k, key)] as const;
  });
  return Object.fromEntries(entries.filter(([key, value]) => value !== PLAIN[within]?.[key])) as T;
}

/** Adds a doll's armature and its part pictures, and tells its path; the same doll twice is one armature. */
export function addDoll(into: Contents, name: string, doll: Doll, density: number): string {
  const data = armatureOf(name, doll);
  const k = doll.height / doll.puppet.h;
  const parts = Object.entries(doll.puppet.parts).map(([part, value]) => {
    const drawn = isDrawn(value) ? value : { art: value as Art };
    return [
      part,
      jobOf(drawn.art, { look: 'bare', ...drawn, width: (drawn.width ?? drawn.art.w) * k }, density),
    ] as const;
  });
  const keys = parts.map(([part, job]) => [part, job.key]);
  const same = hashOf(data, keys);
  const path = freeName(name, (at) => (into.armatures[at] ? (dolls.get(into.armatures[at]) ?? '') : same), same);
  if (into.armatures[path]) return path;
  into.armatures[path] = data;
  dolls.set(data, same);
  for (const [part, job] of parts) into.jobs.set(`${path}/${part}`, job);
  return path;
}
const dolls = new WeakMap<SkeletonFile, string>();
