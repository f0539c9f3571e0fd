/** An armature's data in the form in which it is played: numbers in place of names, found out once for all that share it. */
import { type Matrix, place } from '../core/matrix.ts';
import type { AnimationData, Color, DisplayData, SkeletonFile, Transform } from './data.ts';
import { Track } from './track.ts';

export interface Bone {
  /** Its number among the bones; -1: none. Parents come first. */
  readonly parent: number;
  readonly rest: Required<Transform>;
}
export interface Slot {
  readonly name: string;
  readonly bone: number;
  /** Number of the picture that it shows when no clip says otherwise. */
  readonly shows: number;
  /** Opacity, red, green, blue, 0 to 1. */
  readonly color: readonly number[];
  readonly displays: readonly Display[];
}
interface Display {
  readonly name: string;
  readonly pivotX: number;
  readonly pivotY: number;
  readonly place: Matrix;
}
/** Tracks by the number of their bone or slot. */
export interface Clip {
  readonly name: string;
  /** In frames. */
  readonly length: number;
  /** 0: for ever. */
  readonly times: number;
  readonly bones: readonly ({ move?: Track; turn?: Track; scale?: Track } | undefined)[];
  readonly slots: readonly ({ shows?: Track; color?: Track } | undefined)[];
  /** From when on the slots lie in which order, the hindmost first. */
  readonly orders: readonly { readonly start: number; readonly slots: readonly number[] }[];
}
export interface Rig {
  readonly frameRate: number;
  readonly bones: readonly Bone[];
  readonly slots: readonly Slot[];
  readonly clips: ReadonlyMap<string, Clip>;
  /** The clip with which it begins, if the data names one. */
  readonly first: string;
}

const REST: Required<Transform> = { x: 0, y: 0, skX: 0, skY: 0, scX: 1, scY: 1 };

const rigs = new WeakMap<SkeletonFile, Rig>();

export function rigOf(file: SkeletonFile): Rig {
  const known = rigs.get(file);
  if (known) return known;
  const rig = build(file);
  rigs.set(file, rig);
  return rig;
}

function build(file: SkeletonFile): Rig {
  const data = file.armature[0];
  if (!data) throw new Error(`skeleton "${file.name}" holds no armature`);
  const boneNumber = numbers(data.bone);
  const slotNumber = numbers(data.slot);
  const skin = new Map(data.skin[0]?.slot?.map((s) => [s.name, s.display]));
  const clip = (a: AnimationData): Clip => ({
    name: a.name,
    length: Math.max(1, a.duration),
    times: a.playTimes ?? 0,
    bones: byNumber(a.bone, boneNumber, ({ translateFrame: move, rotateFrame: turn, scaleFrame: scale }) => ({
      move: move && new Track(move, (f) => [f.x ?? 0, f.y ?? 0]),
      turn: turn && new Track(turn, angles(turn)),
      scale: scale && new Track(scale, (f) => [f.x ?? 1, f.y ?? 1]),
    })),
    slots: byNumber(a.slot, slotNumber, ({ displayFrame: shows, colorFrame: color }) => ({
      shows: shows && new Track(shows, (f) => [f.value ?? 0]),
      color: color && new Track(color, (f) => shares(f.value)),
    })),
    orders: orders(a, data.slot.length),
  });
  return {
    frameRate: data.frameRate ?? file.frameRate ?? 24,
    bones: data.bone.map((b) => ({ parent: boneNumber.get(b.parent ?? '') ?? -1, rest: { ...REST, ...b.transform } })),
    slots: data.slot.map((s) => ({
      name: s.name,
      bone: boneNumber.get(s.parent) ?? 0,
      shows: s.displayIndex ?? 0,
      color: shares(s.color),
      displays: (skin.get(s.name) ?? []).map(display),
    })),
    clips: new Map(data.animation.map((a) => [a.name, clip(a)])),
    first: data.defaultActions?.[0]?.gotoAndPlay ?? '',
  };
}

const numbers = (named: readonly { name: string }[]): Map<string, number> => new Map(named.map((n, i) => [n.name, i]));

function byNumber<T extends { name: string }, R>(
  lines: readonly T[] = [],
  number: Map<string, number>,
  make: (line: T) => R,
): R[] {
  const out: R[] = [];
  for (const line of lines) {
    const at = number.get(line.name);
    if (at !== undefined) out[at] = make(line);
  }
  return out;
}

const shares = ({ aM = 100, rM = 100, gM = 100, bM = 100 }: Color = {}): number[] =>
  [aM, rM, gM, bM].map((part) => part / 100);

function display({ name, path, transform, pivot }: DisplayData): Display {
  const { x, y, skX, skY, scX, scY } = { ...REST, ...transform };
  const at = place([1, 0, 0, 1, 0, 0], x, y, skX, skY, scX, scY);
  return { name: path ?? name, pivotX: pivot?.x ?? 0.5, pivotY: pivot?.y ?? 0.5, place: at };
}

/** Angles that go on from each other, so that between two frames the turn takes the shorter way, and the full turns added. */
function angles(frames: readonly { rotate?: number; clockwise?: number }[]): (frame: unknown, i: number) => number[] {
  const all: number[] = [];
  frames.forEach(({ rotate = 0 }, i) => {
    const before = all[i - 1] ?? rotate;
    const way = rotate - before;
    all.push(before + way - 360 * Math.round(way / 360) + 360 * (frames[i - 1]?.clockwise ?? 0));
  });
  return (_, i) => [all[i] ?? 0];
}

function orders({ zOrder }: AnimationData, count: number): Clip['orders'] {
  let start = 0;
  return (zOrder?.frame ?? []).map(({ duration = 1, zOrder: moves = [] }) => {
    const slots: number[] = [];
    for (let i = 0; i < moves.length; i += 2) slots[(moves[i] ?? 0) + (moves[i + 1] ?? 0)] = moves[i] ?? 0;
    const rest = Array.from({ length: count }, (_, i) => i).filter((i) => !slots.includes(i));
    const order = { start, slots: Array.from({ length: count }, (_, i) => slots[i] ?? rest.shift() ?? 0) };
    start += duration;
    return order;
  });
}
