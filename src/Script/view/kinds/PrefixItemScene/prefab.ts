import { art, C, filling, groove, light, line, oval, button as pill, slot, word } from '#art/kit/index.ts';
import {
  type Art,
  type Child,
  type Drawing,
  drawn,
  flat,
  type LineEntry,
  type NodeOptions,
  type NodeSpec,
  node,
  pic,
  ref,
  text,
  use,
  type Values,
  type Voice,
} from '#art/prefab/index.ts';
import { ProgressBar, Sprite, Widget } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { sceneryOf } from '#script/view/base/drawings.ts';
import { UIJumpText } from '#script/view/base/UIJumpText.ts';
import { type Story, storyLevel } from '#script/view/kinds/StoryScene/prefab.ts';
import type { ProgressScene } from './ProgressScene.ts';
import type { Entries, ValuedPickScene } from './ValuedPickScene.ts';

/** What a thumb needs, in the scene's units. */
const THUMB = 170;

/** Plain lettering, to be scaled where it is put. */
export const label = (words: string, color: string = C.ink): Art => word(words, { font: 'text', color });

/** A prop by its middle. Its box is large enough for a thumb, however small its picture "图" is. */
export function prop(
  name: string,
  picture: Art,
  x: number,
  y: number,
  width: number,
  { turn, flip, look = 'paper', ...options }: NodeOptions = {},
  children: readonly Child[] = [],
): NodeSpec {
  const size = [Math.max(THUMB, width), Math.max(THUMB, (width * picture.h) / picture.w)] as const;
  const drawing: Drawing = { turn, flip, look };
  return node(name, { at: [x, y], size, ...options }, [pic('图', picture, 0, 0, width, drawing), ...children]);
}
/** The same by its lower edge. */
export const standing: typeof prop = (name, picture, x, ground, width, ...more) =>
  prop(name, picture, x, ground + (width * picture.h) / picture.w / 2, width, ...more);
/** Draws the eye to what can be tried. */
export const beats = use(Wobble, { turn: 0, breath: 0.1, seconds: 1 });

// ---- Valued picks

/** Room below the scene for two rows of slots. */
const BELOW = 340;
const SLOT = { w: 124, h: 150, gap: 12 };

/** So many slots in two rows, named "1", "2" ... */
export function slots(name: string, count: number, hidden = false): NodeSpec {
  const { w, h, gap } = SLOT;
  const columns = count / 2;
  const one = (i: number): NodeSpec =>
    pic(
      `${i + 1}`,
      slot(w, h),
      ((i % columns) - (columns - 1) / 2) * (w + gap),
      (i < columns ? 0.5 : -0.5) * (h + gap),
      w,
      {},
      [pic('问号', word('?', { size: 62, color: '#e6cfae' }), 0, 4, undefined, { look: 'bare' })],
    );
  const place = {
    size: [700, 2 * h + gap],
    at: [0, BELOW / 2 - 667],
    components: [use(Widget, { bottom: 14 })],
  } as const;
  return node(
    name,
    { ...place, hidden },
    Array.from({ length: count }, (_, i) => one(i)),
  );
}

/** The prefab of valued picks: the sum above the scene, called by the first of its `titles`, and the `slots` of `above` below it. */
export function valuedLevel<L extends ValuedPickScene>(
  type: new () => L,
  { titles, above = [], ...story }: Story<L> & { titles: readonly string[] },
): NodeSpec {
  const small = { size: 25, font: 'text', fit: [112, 32] } as const;
  return storyLevel<ValuedPickScene>(type, {
    below: BELOW,
    height: 2 * (1334 - BELOW),
    ...story,
    above: [
      pic('所欠工资', pill(C.navy, 400, 76), 0, 477, 400, { components: [use(SafeWidget, { top: 158 })] }, [
        titles.map((title, i) => text(`标题${i + 1}`, title, -98, 3, { size: 34, color: C.white }, { hidden: i > 0 })),
        text('总数', '0', 82, 3, { size: 46, font: 'digits', color: C.yellow }, { components: [use(UIJumpText)] }),
      ]),
      ...above,
      pic('levelItem', slot(SLOT.w, SLOT.h), 0, 0, SLOT.w, { hidden: true }, [
        flat(art(84, 84, oval(42, 42, 42, 42, '#f3e6cf')), 0, 1, 84, { look: 'bare' }),
        node('imgLogo', { components: [use(Sprite)] }),
        text('labName', '', 0, -52, { ...small, color: C.walnut }, { hidden: true }),
        text('labNum', '', 0, 54, { ...small, font: 'digits', color: C.red }, { hidden: true }),
      ]),
      text(
        'labShowNumItem',
        '+-0123456789',
        0,
        0,
        { size: 52, font: 'digits', color: C.red, outline: [7, C.white] },
        { hidden: true },
      ),
    ],
    values: { labNum: ref('总数', UIJumpText), levelItem: ref('levelItem'), labShowNumItem: ref('labShowNumItem') },
  });
}
/** The bundle's `pictures` for the cards, by key. */
export const cardPictures = (things: Record<string, Art>) =>
  Object.fromEntries(
    Object.entries(things).map(([key, thing]) => [
      `img/收集/${key}`,
      drawn(thing, (80 * thing.w) / Math.max(thing.w, thing.h), { look: 'bare' }),
    ]),
  );
/** Seconds for which a bubble stays. */
const LINE = 2.2;
/** The bundle's `lines` for tables of entries; `voices` are those of the roles in their order. */
export const voiced = (voices: readonly Voice[], ...tables: Entries[]): Record<string, LineEntry> =>
  Object.fromEntries(
    tables
      .flatMap((table) => Object.values(table))
      .map(({ role, str, soundName }) => [soundName, [voices[role - 1] as Voice, str.replace('~', ''), LINE]]),
  );

// ---- Progress

const WIDE = { w: 2400, h: 3300 };
/** How long the bar is. */
export const BAR = 520;

/** A wide place, painted in the numbers of the scene: see `scenery`. */
export const panorama = (...shapes: readonly string[]): Art => sceneryOf(WIDE.w, WIDE.h, shapes);

const chevron = art(36, 130, line('M10 10l16 55-16 55', light(0.7), 9));

/** Shows that the scene goes on at that side. */
const more = (name: string, side: -1 | 1): NodeSpec => {
  const atEdge = use(Widget, side < 0 ? { left: 7 } : { right: 7 });
  return pic(name, chevron, 350 * side, 0, 36, { flip: side < 0, look: 'bare', components: [atEdge] });
};

/** The prefab of a wide scene below its `bar`, on which the `marks` lie. Arrows at both sides say that there is more. */
export function progressLevel<L extends ProgressScene>(
  type: new () => L,
  {
    marks,
    bar: { x, length } = { x: 0, length: BAR },
    above = [],
    values,
    ...story
  }: Story<L> & { marks: readonly Child[]; bar?: { x: number; length: number } },
): NodeSpec {
  const progress = use(ProgressBar, { bar: ref('./bar', Sprite), length });
  return storyLevel<ProgressScene>(type, {
    width: WIDE.w,
    ...story,
    above: [
      more('左边', -1),
      more('右边', 1),
      node(
        'progressNode',
        { at: [x, 480], size: [length, 44], components: [progress, use(SafeWidget, { top: 176 })] },
        [
          pic('槽', groove(120, 44, C.white), 0, 0, undefined, { size: [length + 14, 44] }),
          pic('bar', filling(), -length / 2, 0, undefined, { size: [0, 32], anchor: [0, 0.5], look: 'bare' }),
          marks,
        ],
      ),
      ...above,
    ],
    values: { progressNode: ref('progressNode', ProgressBar), ...values } as Values<ProgressScene>,
  });
}
