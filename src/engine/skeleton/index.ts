/** Paper dolls: armatures in the DragonBones format. */
import { register } from '../assets/prefab.ts';
import { Skeleton } from './skeleton.ts';

register({ Skeleton });

export type { AnimationData, ArmatureData, SkeletonFile } from './data.ts';
export { Skeleton, type SlotPose } from './skeleton.ts';
