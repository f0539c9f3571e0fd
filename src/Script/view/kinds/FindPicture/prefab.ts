import { C, type Doll, frame, icon, mix, type Part, round } from '#art/kit/index.ts';
import {
  type Art,
  answer,
  answerBar,
  type Child,
  type Drawing,
  drawn,
  type Flat,
  flat,
  type NodeOptions,
  type NodeSpec,
  node,
  pic,
  ref,
  type SlotOptions,
  states,
  use,
  type Values,
} from '#art/prefab/index.ts';
import { Mask, Widget } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { countdown, countdownRefs, levelRoot } from '#script/view/base/prefab.ts';
import { StopPropagation } from '#script/view/base/StopPropagation.ts';
import { type FindPicture, TapArea } from './FindPicture.ts';
import { measures } from './layout.ts';
import { MoreBelow } from './MoreBelow.ts';
import { PhotoWidget } from './PhotoWidget.ts';
import { pageCorner } from './parts/corner/prefab.ts';
import type { Level_215 } from './variants.ts';

/** For an answer that cannot keep still: `answer('猫', cat, 0, 0, 200, alive({ turn: 5 }))`. */
export const alive = (moves: Values<Wobble> = {}): NodeOptions => ({ components: [use(Wobble, moves)] });

// Cut paper without a white edge, placed by its lower edge: it stands on something, and nothing tells the three apart.
const middle = (art: Art, bottom: number, width: number): number => bottom + (width * art.h) / art.w / 2;
/** What belongs in the picture, painted into it: whoever taps it has missed. */
export const usual = (art: Art, x: number, bottom: number, width: number, drawing?: Drawing): Child =>
  flat(art, x, middle(art, bottom, width), width, drawing);
/** What is to be found. */
export const odd = (
  name: string,
  art: Art,
  x: number,
  bottom: number,
  width: number,
  options?: NodeOptions & { pen?: string },
  children?: readonly Child[],
): NodeSpec => answer(name, art, x, middle(art, bottom, width), width, { look: 'paper', ...options }, children);
/** What one may well suspect, or what moves as answers do: tapping it costs nothing. */
export const decoy = (
  art: Art,
  x: number,
  bottom: number,
  width: number,
  { name = '摆设', ...options }: NodeOptions & { name?: string } = {},
): NodeSpec => pic(name, art, x, middle(art, bottom, width), width, { look: 'paper', ...options });
/** What one tap opens, as the level's `tempNode1`: it goes, and `tempNode2` shows. */
export const opens = (name: string, art: Art, x: number, bottom: number, width: number): NodeSpec =>
  pic(name, art, x, middle(art, bottom, width), width, { look: 'paper' });

/** One thing in several states, as cut paper like all that stands in the picture. */
export const looks = (
  name: string,
  all: Readonly<Record<string, Art>>,
  x: number,
  y: number,
  width: number,
  children: readonly Child[] = [],
): NodeSpec => {
  const cut = Object.entries(all).map(([state, look]) => [state, drawn(look, width, { look: 'paper' })]);
  return states(name, Object.fromEntries(cut), x, y, width, {}, children);
};

/** A button for `fixed` that ends a view; the picture below knows nothing of its touches. */
export const closeButton = (name: string, corner: Partial<Widget> = { right: 16, bottom: 16 }): NodeSpec =>
  pic(name, round(icon('close'), C.red), 0, 0, 88, {
    hidden: true,
    components: [use(Widget, corner), use(StopPropagation)],
  });

/** Half on the picture's frame, half on the picture. */
const moreBelow = (): NodeSpec =>
  pic('下面还有', round(icon('down')), 0, 0, 70, {
    hidden: true,
    components: [use(Widget, { bottom: -40, centerX: 0 }), use(StopPropagation)],
  });

/**
 * Lies last in the picture over what is painted and may well be tapped, which costs nothing then. With the name of a part,
 * taps there are meant for that: for the hat, if they hit the man under it.
 */
export const tapArea = (x: number, y: number, width: number, height: number, part = ''): NodeSpec =>
  node(`垫子${part}`, { at: [x, y], size: [width, height], components: part ? [use(TapArea, { part })] : [] });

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
  /** The backdrop, which gives the picture its size: usually 1500 x 1800. Half as large it fills a phone's width. */
  place: Art;
  /** Its pixels a unit, where a level of several scenes must save some. */
  density?: number;
  /** What is painted in (`usual`), what is to be found (`odd`), and whatever else the level's script names. */
  picture: readonly Child[];
  /**
   * Where one tap opens something (`Level_215`) and the picture has nothing of that kind, the corner of its page is turned
   * down: something small to smile at, another in each level.
   */
  underCorner?: Art;
  /** The picture in its own units, if it is not as large as its backdrop. */
  size?: readonly [width: number, height: number];
  /** Space left and right of the picture, above and below it, if not as the level's class has it. */
  margin?: number;
  above?: number;
  below?: number;
  /** A countdown, and a button for more time. */
  clocked?: boolean;
  /** How many answers win, if not all. */
  wins?: number;
  /** Where each scene has a bar of its own: how many slots they have. */
  bars?: readonly number[];
  /** How the slots differ from the usual. */
  slot?: SlotOptions;
  /** People in the picture whose faces show at once, though the screen be low. */
  faces?: readonly string[];
  /** What lies in the window and stays there when the picture moves. */
  fixed?: readonly Child[];
  /** What lies on the picture's frame. */
  over?: readonly Child[];
  /** What lies in front of everything, on the screen and not in the picture. */
  front?: readonly Child[];
  values?: Values<L>;
}

/** The prefab of a find level: clock, add-time button, the picture behind its window, and a slot for each answer in it. */
export function findLevel<L extends FindPicture>(type: new () => L, scene: Scene<L>): NodeSpec {
  const {
    place,
    picture,
    size = [place.w, place.h],
    clocked = true,
    slot,
    faces = [],
    fixed = [],
    over = [],
    front = [],
    values,
  } = scene;
  const children = picture.flat(9) as Exclude<Child, readonly Child[]>[];
  const painted = children.filter((child): child is Flat => !!child && 'flat' in child);
  const nodes = children.filter((child): child is NodeSpec => !!child && 'children' in child);
  const answers = nodes.filter((child) => child.children.some((c) => c && 'name' in c && c.name === 'Circle'));
  const answerCount = scene.bars?.[0] ?? scene.wins ?? new Set(answers.map((answer) => answer.name)).size;
  const standard = measures(new type().layout ?? {}, answerCount);
  const { above = standard.top, below = standard.bottom, margin = Math.max(FRAME, standard.side) } = scene;
  const wide = new type().view.fit === 'width';
  const [across, room] = [(750 - 2 * margin) / size[0], 1334 - above - below];
  const scale = wide ? across : Math.min(across, room / size[1]);
  const shown = Math.min(room, size[1] * scale);
  // It opens at its upper edge, where headings are, or as much lower as it takes to see who speaks.
  const chins = nodes.flatMap(({ name, at = [0, 0] }) => (faces.includes(name) ? [size[1] / 2 - at[1] + CHIN] : []));
  const lower = Math.min(Math.max(0, Math.max(0, ...chins) * scale - shown), size[1] * scale - shown);
  const photo: NodeOptions = {
    at: [0, (below - above) / 2],
    size: [size[0] * scale, shown],
    components: [
      use(PhotoWidget, { top: above, bottom: below, left: margin, right: margin, picture: ref('showImg'), wide }),
      ...(wide ? [use(MoreBelow, { sign: ref('下面还有'), eventNode: ref('showMask') })] : []),
    ],
  };
  const opensNothing = 'tempNode1' in new type() && !(values && 'tempNode1' in values);
  if (opensNothing !== !!scene.underCorner)
    throw new Error('`underCorner` is told where a tap should open something and the picture has no such thing');
  const corner = scene.underCorner ? pageCorner(size, answers, [...painted, ...nodes], scene.underCorner) : [];
  const level: Values<FindPicture & Pick<Level_215, 'tempNode1' | 'tempNode2'>> = {
    answerCount,
    layout: null,
    ...(clocked && countdownRefs),
    eventNode: ref('showMask'),
    showMask: ref('showMask'),
    showImg: ref('showImg'),
    ...(opensNothing && { tempNode1: ref('折角'), tempNode2: ref('折角下') }),
    ...(scene.bars?.length !== 0 && { answerFather: ref(barName(0)) }),
    ...(scene.bars && { answerFatherArray: scene.bars.map((_, i) => ref(barName(i))) }),
  };
  return levelRoot(
    [use(type, { ...level, ...values } as Values<L>)],
    [
      node('照片', photo, [
        node('showMask', { size: photo.size, components: [use(Mask), use(Widget, edges(0))] }, [
          node('showImg', { at: [0, (shown - size[1] * scale) / 2 + lower], size, scale }, [
            // Nothing can hit what lies in a node without size.
            node('布景', {}, [pic('底图', place, 0, 0, size[0], { density: scene.density }, painted)]),
            ...nodes,
            ...corner,
          ]),
          ...fixed,
        ]),
        node('画框', { art: frame(), look: 'bare', size: photo.size, components: [use(Widget, edges(-FRAME))] }),
        wide && moreBelow(),
        ...over,
      ]),
      ...(scene.bars ?? [answerCount]).map((count, i) => bar(i, count, below, standard.spacing, slot)),
      ...(clocked ? countdown() : []), // a miss shows over the picture
      ...front,
    ],
  );
}

/** So far below a doll's middle its chin is clear of the edge. */
const CHIN = 60;
const barName = (scene: number): string => `answerFather${scene || ''}`;
/** As many slots as there are answers, in one or two rows in the middle of the space below the picture. */
function bar(scene: number, count: number, space: number, spacing: number, slot: SlotOptions = {}): NodeSpec {
  const columns = count > 5 ? Math.ceil(count / 2) : count;
  const gaps = count === 10 ? { gap: spacing, rowGap: spacing - 20 } : columns > 6 ? { gap: 14 } : {};
  const slots = answerBar(count, 0, 0, { name: barName(scene), columns, ...gaps, slot });
  const [width, height] = slots.size ?? [0, 0];
  const scale = Math.min(1, 714 / width);
  const bottom = (space - height * scale) / 2 - 10;
  const at = [0, bottom + (height * scale - 1334) / 2] as const;
  return {
    ...slots,
    at,
    scale,
    hidden: scene > 0,
    components: [...(slots.components ?? []), use(SafeWidget, { bottom })],
  };
}
