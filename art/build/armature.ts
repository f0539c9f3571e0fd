import type { Art, Doll } from '#art/prefab/index.ts';
import type { AnimationData, SkeletonFile, Transform } from '#engine/skeleton/data.ts';
import { type Contents, freeName, isDrawn } from './contents.ts';
import { digest, jobOf } from './job.ts';

/** The puppet's data at the doll's size. Stops on a clip that it lacks. */
function armatureOf({ puppet, height, clips = [] }: Doll): SkeletonFile {
  const has = puppet.skeleton.armature[0]!.animation.map((a) => a.name);
  const missing = clips.filter((clip) => !has.includes(clip));
  if (missing.length) throw new Error(`the puppet cannot play ${missing.join(', ')}, only ${has.join(', ')}`);
  const k = height / puppet.h;
  return {
    ...puppet.skeleton,
    armature: puppet.skeleton.armature.map((armature) => ({
      ...armature,
      bone: armature.bone.map((bone) => ({ ...bone, ...(bone.transform && { transform: scaled(bone.transform, k) }) })),
      skin: armature.skin.map((skin) => ({
        ...skin,
        slot: skin.slot?.map((slot) => ({
          ...slot,
          display: slot.display.map((d) => ({ ...d, ...(d.transform && { transform: scaled(d.transform, k) }) })),
        })),
      })),
      animation: armature.animation.map((animation) => moved(animation, k)),
    })),
  };
}

const moved = (animation: AnimationData, k: number): AnimationData => ({
  ...animation,
  bone: animation.bone?.map((bone) => ({
    ...bone,
    ...(bone.translateFrame && { translateFrame: bone.translateFrame.map((frame) => scaled(frame, k)) }),
  })),
});

/** Places grow with the doll; turns and scales do not. */
const scaled = <T extends Transform>(at: T, k: number): T => ({
  ...at,
  ...(at.x !== undefined && { x: Math.round(at.x * k * 100) / 100 }),
  ...(at.y !== undefined && { y: Math.round(at.y * k * 100) / 100 }),
});

/** Adds a doll's armature and its part pictures, and tells its path; the same doll twice is one armature. */
export function addDoll(into: Contents, name: string, doll: Doll, density: number): string {
  const data = armatureOf(doll);
  const k = doll.height / doll.puppet.h;
  const parts = Object.entries(doll.puppet.parts).map(([part, value]) => {
    const drawn = isDrawn(value) ? value : { art: value as Art };
    return [
      part,
      jobOf(drawn.art, { look: 'bare', ...drawn, width: (drawn.width ?? drawn.art.w) * k }, density),
    ] as const;
  });
  const same = digest(JSON.stringify([data, parts.map(([part, job]) => [part, job.key])]));
  const path = freeName(name, (at) => (into.armatures[at] ? (dolls.get(into.armatures[at]) ?? '') : same), same);
  if (into.armatures[path]) return path;
  into.armatures[path] = data;
  dolls.set(data, same);
  for (const [part, job] of parts) into.jobs.set(`${path}/${part}`, job);
  return path;
}
const dolls = new WeakMap<SkeletonFile, string>();
