import { type Art, art, bubble, C, card, dark, emoji, fit, mix, oval, rect, word } from '#art/kit/index.ts';
import { drawn, type NodeSpec, node, pic, ref, text, use, type Values } from '#art/prefab/index.ts';
import { Particles, TouchBlocker } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { HitArea } from '#script/view/base/HitArea.ts';
import { Particle } from '#script/view/base/Particle.ts';
import { countdown, countdownRefs } from '#script/view/base/prefab.ts';
import { bags } from '../StoryScene/Bag.ts';
import { type Story, storyLevel } from '../StoryScene/prefab.ts';
import { masked } from '../Xray/prefab.ts';
import type { Adventure } from './Adventure.ts';
import type { BagAdventure } from './BagAdventure.ts';

type Room<L extends Adventure> = Omit<Story<L>, 'width' | 'height'>;

/** The prefab of an adventure: its scene is as large as the window of a short phone, and so stands still. */
export function adventureLevel<L extends Adventure>(type: new () => L, room: Room<L>): NodeSpec {
  const { scale = 0.6, below = 0 } = room;
  return storyLevel(type, { ...room, scale, width: 750 / scale, height: (1334 - below) / scale });
}

interface Packing {
  /** All that can be in the bag, in the order in which it lies there. */
  things: Record<string, Art>;
  /** What is in it from the beginning. */
  held?: readonly string[];
  rows?: number;
}

const BAG = { scale: 0.8, rim: 18 };
const pocket = art(152, 152, rect(0, 0, 152, 152, dark(0.45), 24));
const leather = art(16, 16, rect(0, 0, 16, 16, '#fff'));
const bagHeight = (rows: number): number => rows * bags.shelf.gapY * BAG.scale + 2 * BAG.rim;

/** The bag "wupingBox" along the foot of the screen, with its things in "wuping". */
function bagOf({ things, held = [], rows = 1 }: Packing): NodeSpec {
  const { x, y, gapX, gapY, columns } = bags.shelf;
  const height = bagHeight(rows);
  const grid = { scale: BAG.scale, at: [0, (((rows - 1) * gapY) / 2 - y) * BAG.scale] } as const;
  const strap = (middle: number, high: number, color: string) =>
    pic('皮', leather, 0, middle, undefined, { look: 'bare', size: [2400, high], color });
  const pockets = Array.from({ length: rows * columns }, (_, i) =>
    pic('格', pocket, x + (i % columns) * gapX, y - Math.floor(i / columns) * gapY, 152, { look: 'bare' }),
  );
  const buttons = Object.entries(things).map(([name, thing]) =>
    node(name, { size: [152, 152], hidden: !held.includes(name) }, [
      pic('图', mix(130, 100, fit(thing, 65, 50, 126, 96)), 0, 21, 130, { look: 'rim', density: 1.3 }),
      text('名', name, 0, -54, { size: 32, font: 'text', color: C.butter }),
    ]),
  );
  const components = [use(SafeWidget, { bottom: 0 }), use(TouchBlocker)];
  return node('wupingBox', { at: [0, height / 2 - 667], size: [750, height], components }, [
    strap(-50, height + 100, '#5b3a34'),
    strap(height / 2, 8, C.oak),
    node('格子', grid, pockets),
    node('wuping', grid, buttons),
  ]);
}

/** The same with clock and bag. "pointNode" is where things can be dropped that need no target. */
export function bagLevel(
  type: new () => BagAdventure,
  { anchors = {}, ...room }: Room<BagAdventure> & Packing & { anchors?: Anchors },
): NodeSpec {
  const below = bagHeight(room.rows ?? 1);
  return adventureLevel(type, {
    ...room,
    below,
    scene: [pointNode(anchors, (1334 - below) / 0.6), ...room.scene],
    above: [...countdown(), bagOf(room), ...(room.above ?? [])],
    values: { ...countdownRefs, wuping: ref('wuping'), ...room.values },
  });
}

type Anchors = Record<string, readonly [x: number, y: number]>;
/** Places of the scene by name. */
export const pointNode = (anchors: Anchors, height = 0): NodeSpec =>
  node(
    'pointNode',
    { size: [2400, height] },
    Object.entries(anchors).map(([name, at]) => node(name, { at })),
  );

/** A hint for `flash`, on the screen. */
export const hint = (name: string, words: string, picture: Art, y = 330): NodeSpec =>
  pic(name, card(120, 120, C.butter), 0, y, undefined, { size: [660, 140], hidden: true }, [
    pic('图', mix(110, 110, fit(picture, 55, 55, 110, 110)), -255, 0, 110, { look: 'bare', density: 1.3 }),
    text('字', words, 55, 0, { size: 36, font: 'text', fit: [500, 120] }),
  ]);

/** Twinkles where there is something to find. */
export const glint = (x: number, y: number, width = 80): NodeSpec =>
  pic('闪光', emoji('sparkles'), x, y, width, {
    look: 'bare',
    components: [use(Wobble, { turn: 8, breath: 0.2, seconds: 1.1 }), use(HitArea)],
  });

const depth = art(220, 220, oval(110, 110, 108, 108, '#1c2a5e'));
/** What a lens finds inside a thing. The dark fills its window wherever a tap takes the find. */
export const within = (find: NodeSpec): NodeSpec =>
  masked('mask', [pic('底', depth, 0, 0, 330, { look: 'bare', density: 0.5 }), find]);

/** A bubble "想要" with what somebody longs for; its tail is to the lower left. */
export function asks(thing: Art, x: number, y: number): NodeSpec {
  const cloud = bubble('think');
  const { w, h } = cloud;
  const mark = word('？', { size: h * 0.36, color: C.red });
  const wish = mix(w, h, [cloud, w / 2, h / 2], fit(thing, w * 0.42, h * 0.39, w * 0.4, h * 0.56), [
    mark,
    w * 0.72,
    h * 0.4,
  ]);
  return pic('想要', wish, x, y, 220, { look: 'paper', components: [use(Wobble, { turn: 0, rise: 6, seconds: 2 })] });
}

const dot = (color: string) => drawn(art(40, 40, oval(20, 20, 19, 19, color)), 40, { look: 'bare' });
const cloudOf = (name: string, x: number, y: number, source: Values<Particles>): NodeSpec =>
  node(name, { at: [x, y], hidden: true, components: [use(Particle)] }, [
    node('粒子', { components: [use(Particles, source)] }),
  ]);

/** Green smoke "青烟" for `puff`. */
export const fumes = (x: number, y: number, spreadX = 70): NodeSpec =>
  cloudOf('青烟', x, y, {
    count: 40,
    style: { picture: dot('#9fe8d0'), duration: 0, life: 1, spreadX, spreadY: 30, angle: 90, angleVar: 20, speed: 220, size: [50, 130], alpha: [0.8, 0] },
  }); // biome-ignore format: a table
/** Sparks for `puff`. */
export const sparks = (name: string, x = 0, y = 0): NodeSpec =>
  cloudOf(name, x, y, {
    count: 40,
    style: { picture: dot(C.yellow), duration: 0, life: 0.4, angle: 90, angleVar: 180, speed: 380, speedVar: 120, size: [24, 6] },
  }); // biome-ignore format: a table
