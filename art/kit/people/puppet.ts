/** A doll that moves: an armature in the DragonBones format, and the pictures of its parts. */
import type { AnimationData, ArmatureData, SkeletonFile } from '#engine/skeleton/data.ts';
import { type Art, art, mix, move, short, silhouette } from '../svg.ts';
import { Doll } from './doll.ts';
import type { Change } from './faces.ts';
import { layerOf } from './hands.ts';
import type { Look } from './look.ts';
import { effectArt, type Motion, type MotionName, type Moves, motion } from './motions.ts';

/** A motion; a motion of so many seconds; or one in which the doll looks different, or a thing is another picture. */
export type Clip =
  | MotionName
  | readonly [does: MotionName, seconds: number]
  | ({ does: MotionName; seconds?: number; art?: Art } & Partial<Look>);

/** Something that the game changes by hand: `skeleton.show('帽子', '官帽')`. */
interface Extra {
  /** What it moves with. */
  on: Bone;
  /** Its pictures by name, drawn in the doll's box: `boss.as({ hat: 'cap' }).part('over')`, `mix(300, 450, [ring, 108, 346, 20])`. */
  shows: Record<string, Art>;
  /** The one that it begins with; none when absent. */
  first?: string;
}
export interface Puppet {
  skeleton: SkeletonFile;
  w: number;
  h: number;
  parts: Record<string, Art | { art: Art; look: 'sticker' | 'rim' }>;
}

type Bone = 'all' | 'head' | 'left' | 'right' | 'effect';
/**
 * From the back to the front. White shapes with the sticker's edge lie below everything, so that an arm that moves over
 * the trunk has no edge there.
 */
const SLOTS = {
  headEdge: 'head',
  leftEdge: 'left',
  rightEdge: 'right',
  bodyEdge: 'all',
  behind: 'head',
  leftBehind: 'left',
  rightBehind: 'right',
  body: 'all',
  left: 'left',
  right: 'right',
  head: 'head',
  eyes: 'head',
  mouth: 'head',
  over: 'head',
  leftOver: 'left',
  rightOver: 'right',
  effect: 'effect',
} satisfies Record<string, Bone>;
type Slot = keyof typeof SLOTS;
/** Shadows cost bytes: the arms do without. */
const EDGES: Partial<Record<Slot, 'sticker' | 'rim'>> = {
  headEdge: 'sticker',
  bodyEdge: 'sticker',
  leftEdge: 'rim',
  rightEdge: 'rim',
  effect: 'rim',
};
const slots = Object.keys(SLOTS) as Slot[];
/** A picture of the doll's whole box, or its mirror image: the arms of a pair share one. */
type Picture = Art & { mirrored?: boolean; coarse?: boolean };
type Pictures = Partial<Record<Slot, Picture>>;

const RATE = 30;
const EDGE = '#fffdf7';
const SOFT = [0.4, 0, 0.6, 1];

/**
 * `puppet(granny, { daiji: 'idle', shuohua: 'talk', beida: ['hit', 1.2], daiji1: { does: 'idle', mood: 'cry', hat: null } })`.
 * It begins with the first clip. Animals and things move as a whole.
 */
export function puppet(who: Doll | Art, clips: Record<string, Clip>, extras: Record<string, Extra> = {}): Puppet {
  const album = new Album();
  const rest = picturesOf(who, who);
  for (const slot of slots) album.number(slot, rest[slot]);
  const animation = Object.entries(clips).map(([name, clip]) => animate(name, clip, who, rest, album));

  const joint = jointsOf(who);
  const bone = (name: Bone, parent?: Bone): ArmatureData['bone'][number] => {
    const [x, y] = parent ? [joint[name][0] - joint[parent][0], joint[name][1] - joint[parent][1]] : joint[name];
    return { name, ...(parent && { parent }), transform: { x: short(x), y: short(y) } };
  };
  /** Every picture is drawn in the doll's whole box, so it lies right when the middle of the box does. */
  const display =
    (on: Bone) =>
    ({ name, mirrored }: Shown) => ({
      name,
      transform: { x: short(-joint[on][0]), y: short(-joint[on][1]), ...(mirrored && { scX: -1 }) },
    });
  const own = slots
    .filter((slot) => album.of(slot).length)
    .map((name) => ({ name, on: SLOTS[name], shows: album.of(name), first: rest[name] ? 0 : -1 }));
  const added = Object.entries(extras).map(([name, { on, shows, first }]) => {
    return { name, on, shows: album.add(shows), first: first === undefined ? -1 : Object.keys(shows).indexOf(first) };
  });
  const all = [
    ...own.filter(({ name }) => !IN_FRONT.has(name)),
    ...added,
    ...own.filter(({ name }) => IN_FRONT.has(name)),
  ];
  const armature: ArmatureData = {
    name: 'Armature',
    frameRate: RATE,
    bone: [bone('all'), bone('head', 'all'), bone('left', 'all'), bone('right', 'all'), bone('effect', 'head')],
    slot: all.map(({ name, on, first }) => ({ name, parent: on, displayIndex: first })),
    skin: [{ slot: all.map(({ name, on, shows }) => ({ name, display: shows.map(display(on)) })) }],
    animation,
    defaultActions: [{ gotoAndPlay: Object.keys(clips)[0] }],
  };
  return {
    w: who.w,
    h: who.h,
    parts: album.parts,
    skeleton: { name: 'puppet', frameRate: RATE, armature: [armature] },
  };
}
const IN_FRONT = new Set<string>(['leftOver', 'rightOver', 'effect']);

/** The pictures of all slots, each drawn only once. */
class Album {
  readonly parts: Puppet['parts'] = {};
  private readonly names = new Map<string, string>();
  private readonly slots = new Map<Slot, Shown[]>();

  /** What a slot can show. */
  of(slot: Slot): readonly Shown[] {
    return this.slots.get(slot) ?? [];
  }
  /** The picture's number in its slot; -1 for none. */
  number(slot: Slot, picture: Picture | undefined): number {
    if (!picture) return -1;
    const list = this.slots.get(slot) ?? [];
    this.slots.set(slot, list);
    const [name, mirrored] = [this.name(slot, picture), picture.mirrored ?? false];
    const known = list.findIndex((shown) => shown.name === name && shown.mirrored === mirrored);
    return known >= 0 ? known : list.push({ name, mirrored }) - 1;
  }
  private name(slot: Slot, { w, h, svg, coarse }: Picture): string {
    const look = EDGES[slot];
    const known = this.names.get(`${look}${svg}`);
    if (known) return known;
    let name: string = slot;
    for (let n = 2; name in this.parts; n++) name = `${slot}${n}`;
    this.names.set(`${look}${svg}`, name);
    this.parts[name] = look ? { art: art(w, h, svg), look, ...(coarse && { coarse }) } : art(w, h, svg);
    return name;
  }
  add(pictures: Record<string, Art>): Shown[] {
    return Object.entries(pictures).map(([name, picture]) => {
      if (name in this.parts)
        throw new Error(`the doll has a part "${name}" of its own: give the picture another name`);
      this.parts[name] = picture;
      return { name, mirrored: false };
    });
  }
}
interface Shown {
  name: string;
  mirrored: boolean;
}

/** Where the bones turn, from the middle of the box. */
function jointsOf(who: Doll | Art): Record<Bone, [x: number, y: number]> {
  const from = ([x, y]: readonly [number, number]): [number, number] => [x - who.w / 2, y - who.h / 2];
  const foot: [number, number] = [0, who.h / 2];
  if (!(who instanceof Doll)) return { all: foot, head: foot, left: foot, right: foot, effect: [0, -who.h / 2] };
  const { feet, neck, left, right } = who.joints;
  return {
    all: from(feet),
    head: from(neck),
    left: from(left),
    right: from(right),
    effect: from([neck[0], neck[1] - 222]),
  };
}

/** The slots' pictures of `who`, standing on the same ground as `base`. */
function picturesOf(who: Doll | Art, base: Art, change?: Change): Pictures {
  const down = base.h - who.h;
  const picture = (svg: string, mirrored = false): Picture | undefined =>
    svg ? { ...art(base.w, base.h, down ? move(svg, 0, down) : svg), mirrored } : undefined;
  /** The parts lie on it, and leave no more than its rim to see. */
  const edge = (svg: string, mirrored = false): Picture | undefined => {
    const paper = picture(silhouette(art(who.w, who.h, svg), EDGE).svg, mirrored);
    return paper && { ...paper, coarse: true };
  };
  if (!(who instanceof Doll)) return { bodyEdge: picture(who.svg) };

  const layers = who.layers(change);
  const { arms, holds } = who.look;
  /** A right arm that holds nothing is a left arm in the mirror. */
  const empty = !holds.right;
  const right = empty ? who.as({ arms: [arms[1], arms[1]], holds: {} }).layers().left : layers.right;
  const slotOf = (side: 'left' | 'right'): Slot => {
    const layer = layerOf(arms[side === 'left' ? 0 : 1], holds[side]);
    return layer === 'over' ? `${side}Over` : layer === 'behind' ? `${side}Behind` : side;
  };
  return {
    headEdge: edge(layers.behind + layers.head + layers.over),
    leftEdge: edge(layers.left),
    rightEdge: edge(right, empty),
    bodyEdge: edge(layers.body),
    behind: picture(layers.behind),
    body: picture(layers.body),
    head: picture(layers.head),
    eyes: picture(layers.eyes),
    mouth: picture(layers.mouth),
    over: picture(layers.over),
    [slotOf('left')]: picture(layers.left),
    [slotOf('right')]: picture(right, empty),
  };
}

function animate(name: string, clip: Clip, who: Doll | Art, rest: Pictures, album: Album): AnimationData {
  const {
    does,
    seconds,
    art: other,
    ...look
  } = typeof clip === 'string' ? { does: clip } : 'does' in clip ? clip : { does: clip[0], seconds: clip[1] };
  const { seconds: usual, loops, mood, arms, face, effect, ...bones } = motion(does);
  const length = Math.max(1, Math.round((seconds ?? usual) * RATE));
  const actor =
    who instanceof Doll ? who.as({ ...(mood && { mood }), ...(arms && { arms }), ...look }) : (other ?? who);
  const pictures: Pictures = {
    ...picturesOf(actor, who),
    ...(effect && { effect: inBox(effectArt(effect.art), who) }),
  };
  const faces = face && actor instanceof Doll ? FACES[face](length) : [];
  const shown = (slot: Slot) => {
    if ((slot !== 'eyes' && slot !== 'mouth') || !faces.length) {
      return [{ duration: length, value: album.number(slot, pictures[slot]) }];
    }
    const frames: { duration: number; value: number }[] = [];
    for (const [change, duration] of faces) {
      const value = album.number(slot, picturesOf(actor, who, change)[slot]);
      const last = frames.at(-1);
      if (last?.value === value) last.duration += duration;
      else frames.push({ duration, value });
    }
    return frames;
  };
  const slot = slots
    .map((name) => ({ name, displayFrame: shown(name) }))
    .filter(({ name, displayFrame: [first, second] }) => second || first!.value !== (rest[name] ? 0 : -1));
  const bone = Object.entries({ ...bones, effect }).flatMap(([name, moves]) =>
    moves ? [{ name, ...framesOf(moves, length) }] : [],
  );
  return { name, duration: length, playTimes: loops ? 0 : 1, bone, slot };
}

/** An effect stands over the head, in the middle of the box of its slot's bone. */
const inBox = (effect: Art, who: Art): Art =>
  mix(who.w, who.h, [effect, who.w / 2, who.h / 2 + jointsOf(who).effect[1]]);

/** What the face does over that many frames. */
const FACES: Record<
  NonNullable<Motion['face']>,
  (length: number) => [change: Change | undefined, duration: number][]
> = {
  blink: (length) => {
    const before = Math.floor(length * 0.7);
    const shut = Math.min(4, length - before);
    return [
      [undefined, before],
      ['blink', shut],
      [undefined, length - before - shut],
    ];
  },
  talk: (length) => beat(length, 4, ['ah', 'oh', 'ah', undefined]),
  chew: (length) => beat(length, 6, ['chew', undefined]),
};
const beat = (length: number, each: number, changes: (Change | undefined)[]): [Change | undefined, number][] =>
  Array.from({ length: Math.ceil(length / each) }, (_, i) => [
    changes[i % changes.length],
    Math.min(each, length - i * each),
  ]);

function framesOf({ move, turn, size }: Moves, length: number) {
  const timed = <K extends readonly [number, ...number[]], T>(keys: readonly K[], values: (key: K) => T) =>
    keys.map((key, i) => {
      const next = keys[i + 1];
      const duration = Math.round((next ? next[0] : 1) * length) - Math.round(key[0] * length);
      return { duration, ...(next && { curve: SOFT }), ...values(key) };
    });
  return {
    ...(move && { translateFrame: timed(move, ([, x, y]) => ({ x, y })) }),
    ...(turn && { rotateFrame: timed(turn, ([, rotate]) => ({ rotate })) }),
    ...(size && { scaleFrame: timed(size, ([, x, y]) => ({ x, y })) }),
  };
}
