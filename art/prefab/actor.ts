import { Skeleton } from '#engine';
import type { SkeletonFile } from '#engine/skeleton/data.ts';
import { type Child, type NodeOptions, type NodeSpec, node } from './node.ts';
import type { Art, Drawn } from './picture.ts';
import { use } from './use.ts';

/** A paper doll that can move. */
export interface Puppet {
  /** DragonBones data; its origin is the middle of the doll's box. */
  skeleton: SkeletonFile;
  /** Size of that box. */
  w: number;
  h: number;
  /** The art of its parts by display name, bare unless they say otherwise. */
  parts: Record<string, Art | Drawn>;
}

/** A puppet at its size in the game. */
export interface Doll {
  puppet: Puppet;
  height: number;
  /** Clips that a script plays: one that the puppet lacks stops the build. */
  clips?: readonly string[];
}

interface ActorOptions extends Pick<Doll, 'clips'>, NodeOptions {
  /** The clip that it begins with, if not the puppet's own first. */
  plays?: string;
}

/** A paper doll that talks and moves: name, puppet, where its middle stands, how tall it is. */
export function actor(
  name: string,
  puppet: Puppet,
  x: number,
  y: number,
  height: number,
  { clips = [], plays, ...options }: ActorOptions = {},
  children: readonly Child[] = [],
): NodeSpec {
  const doll: Doll = { puppet, height, clips: plays === undefined ? clips : [...clips, plays] };
  const size = [(height * puppet.w) / puppet.h, height] as const;
  return node(
    name,
    {
      at: [x, y],
      size,
      ...options,
      components: [
        use(Skeleton, { armature: doll, ...(plays !== undefined && { clip: plays }) }),
        ...(options.components ?? []),
      ],
    },
    children,
  );
}
