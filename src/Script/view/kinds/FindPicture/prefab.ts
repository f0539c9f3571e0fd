import { type Doll, frame, mix, type Part } from '#art/kit/index.ts';
import {
  type Art,
  answerBar,
  type Child,
  flat,
  type NodeOptions,
  type NodeSpec,
  node,
  pic,
  ref,
  use,
  type Values,
} from '#art/prefab/index.ts';
import { Mask, Widget } from '#engine';
import { countdown, levelRoot, timed } from '#script/view/base/prefab.ts';
import { Wobble } from '#script/view/motion/Wobble.ts';
import { SafeWidget } from '#script/view/parts/SafeWidget.ts';
import type { FindPicture } from './FindPicture.ts';
import { PhotoWidget } from './PhotoWidget.ts';

/** The picture in its own units; half as large it fills a phone's width. */
const SIZE = [1500, 1400] as const;

/** An ordinary thing, painted into the place: whoever taps it has missed. */
export const thing = (art: Art, x: number, y: number, width: number, turn = 0, flip = false): Child =>
  flat(art, x, y, width, { look: 'sticker', turn, flip });

/** For an answer that cannot keep still: `answer('猫', cat, 0, 0, 200, alive({ turn: 5 }))`. */
export const alive = (moves: Values<Wobble> = {}): NodeOptions => ({ is: [use(Wobble, moves)] });
/** An ordinary one that cannot either, so that what moves does not give itself away. Nobody loses time by tapping it. */
export const lively = (art: Art, x: number, y: number, width: number, moves: Values<Wobble> = {}): NodeSpec =>
  pic('活物', art, x, y, width, alive(moves));

/** Lies last in the picture where a thing takes its own taps, which the picture judges too: they are no misses then. */
export const pad = (x: number, y: number, width: number, height: number): NodeSpec =>
  node('垫子', { at: [x, y], size: [width, height] });

/** Somebody with another head, an animal's or a skull, as wide as given; and what he wears on it. */
export const headed = (who: Doll, head: Art, width: number, ...on: readonly (Part | string)[]): Art => {
  const [x, y] = who.joints.neck;
  const { body, left, right } = who.layers();
  return mix(who.w, who.h, body, left, [head, x, y - 66, width], right, ...on);
};

/** The frame stands out so far over the picture's edge. */
const FRAME = 8;
const edges = (all: number) => ({ left: all, right: all, top: all, bottom: all });

interface Scene<L extends FindPicture> {
  /** The backdrop, 1500 x 1400. */
  place: Art;
  /** Furniture (`flat`), ordinary things (`thing`), what is odd (`answer`) and whatever else the level's script names. */
  picture: readonly Child[];
  /** The picture in its own units, if it is not as large as usual. */
  size?: readonly [width: number, height: number];
  /** Space left and right of the picture, above and below it. */
  margin?: number;
  above?: number;
  below?: number;
  /** A countdown, and a button for more time. */
  clocked?: boolean;
  /** How many answers win, if not all. */
  wins?: number;
  /** What a slot shows besides the answer's icon and name. */
  slot?: readonly Child[];
  /** What lies on the picture's frame. */
  over?: readonly Child[];
  /** What lies in front of everything, on the screen and not in the picture. */
  front?: readonly Child[];
  values?: Values<L>;
}

/** The prefab of a find level: clock, add-time button, the picture behind its window, and a slot for each answer in it. */
export function findLevel<L extends FindPicture>(type: new () => L, levelNum: number, scene: Scene<L>): NodeSpec {
  const {
    place,
    picture,
    size = SIZE,
    margin = FRAME,
    clocked = true,
    slot = [],
    over = [],
    front = [],
    values,
  } = scene;
  const children = picture.flat(9) as Exclude<Child, readonly Child[]>[];
  const painted = children.filter((child) => child && 'flat' in child);
  const nodes = children.filter((child): child is NodeSpec => !!child && 'children' in child);
  const answers = nodes.filter((child) => child.children.some((c) => c && 'name' in c && c.name === 'Circle'));
  const answerCount = scene.wins ?? new Set(answers.map((answer) => answer.name)).size;
  const { above = 235, below = answerCount === 10 ? 400 : 380 } = scene;
  const photo: NodeOptions = {
    at: [0, (below - above) / 2],
    size: [750 - 2 * margin, 1334 - above - below],
    is: [use(PhotoWidget, { top: above, bottom: below, left: margin, right: margin, ratio: size[0] / size[1] })],
  };
  const level: Values<FindPicture> = {
    levelNum,
    answerCount,
    ...(clocked && timed),
    eventNode: ref('showMask'),
    showMask: ref('showMask'),
    showImg: ref('showImg'),
    answerFather: ref('answerFather'),
  };
  return levelRoot(
    [use(type, { ...level, ...values } as Values<L>)],
    [
      ...(clocked ? countdown() : []),
      node('照片', photo, [
        node('showMask', { size: photo.size, is: [use(Mask), use(Widget, edges(0))] }, [
          node('showImg', { size, scale: (750 - 2 * margin) / size[0] }, [
            // Nothing can hit what lies in a node without size.
            node('布景', {}, [pic('底图', place, 0, 0, size[0], {}, painted)]),
            ...nodes,
          ]),
        ]),
        node('画框', { art: frame(), look: 'bare', size: photo.size, is: [use(Widget, edges(-FRAME))] }),
        ...over,
      ]),
      bar(answerCount, below, slot),
      ...front,
    ],
  );
}

/** As many slots as there are answers, in one or two rows in the middle of the space below the picture. */
function bar(count: number, space: number, more: readonly Child[]): NodeSpec {
  const columns = count > 5 ? Math.ceil(count / 2) : count;
  const slots = answerBar(count, 0, space / 2 - 667, { columns, more });
  const [width, height] = slots.size ?? [0, 0];
  const scale = Math.min(1, 714 / width);
  return { ...slots, scale, is: [...(slots.is ?? []), use(SafeWidget, { bottom: (space - height * scale) / 2 - 10 })] };
}
