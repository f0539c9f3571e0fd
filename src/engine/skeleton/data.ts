/**
 * The parts of the published DragonBones 5.x JSON format that are played. Angles are degrees and grow clockwise, y goes down,
 * colours are per cent, times are frames.
 */
export interface Transform {
  x?: number;
  y?: number;
  skX?: number;
  skY?: number;
  scX?: number;
  scY?: number;
}
/** From this frame to the next: evenly (0), along a curve, or not at all until it is over. */
export interface Tween {
  duration?: number;
  tweenEasing?: number | null;
  /** x1, y1, x2, y2 of a curve from 0, 0 to 1, 1; more points follow as x, y, x1, y1, x2, y2. */
  curve?: number[];
}
export interface Color {
  aM?: number;
  rM?: number;
  gM?: number;
  bM?: number;
}
export interface AnimationData {
  name: string;
  duration: number;
  /** 0: for ever. */
  playTimes?: number;
  bone?: {
    name: string;
    translateFrame?: (Tween & { x?: number; y?: number })[];
    /** A turn takes the shorter way; `clockwise` adds full turns. */
    rotateFrame?: (Tween & { rotate?: number; clockwise?: number })[];
    scaleFrame?: (Tween & { x?: number; y?: number })[];
  }[];
  slot?: {
    name: string;
    /** Number of the picture shown; -1: none. */
    displayFrame?: { duration?: number; value?: number }[];
    colorFrame?: (Tween & { value?: Color })[];
  }[];
  /** Pairs: a slot's number, and by how many places it comes forward. */
  zOrder?: { frame: { duration?: number; zOrder?: number[] }[] };
}
export interface DisplayData {
  name: string;
  path?: string;
  type?: string;
  transform?: Transform;
  /** The picture's point that lies on the bone, as a share of its size from the left upper corner. */
  pivot?: { x?: number; y?: number };
}
export interface ArmatureData {
  name: string;
  frameRate?: number;
  bone: { name: string; parent?: string; transform?: Transform }[];
  slot: { name: string; parent: string; displayIndex?: number; color?: Color }[];
  skin: { slot?: { name: string; display: DisplayData[] }[] }[];
  animation: AnimationData[];
  defaultActions?: { gotoAndPlay?: string }[];
}
export interface SkeletonFile {
  frameRate?: number;
  name: string;
  armature: ArmatureData[];
}
