/** What the prefabs of all hunts are made of. Build time only. */
import { C, type Doll, type FontName, type Look, button as pill, puppet, ring } from '#art/kit/index.ts';
import {
  type Art,
  actor,
  type Child,
  drawn,
  type NodeOptions,
  type NodeSpec,
  node,
  pic,
  ref,
  speech,
  text,
  type Use,
  use,
} from '#art/prefab/index.ts';
import { Label, Layout, Mask } from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import type { Remarks } from '#script/view/base/Commentator.ts';
import {
  background,
  commentator,
  commented,
  countdown,
  countdownRefs,
  levelRoot,
  person,
} from '#script/view/base/prefab.ts';
import { TALK } from '#script/view/base/Speech.ts';
import { charactersOf } from '../TypoQuestData.ts';

/** Where the text usually lies: its size, its middle and its upper edge. Above it there is room for a reader. */
export const VIEW = { w: 700, h: 840, y: -230, top: 190 };

/** What lies around the text, from the middle of the screen. */
export interface Setting {
  /** Behind it, the paper too. */
  scene: readonly Child[];
  /** Whoever reads along: a `commentator` of the `scene`. */
  reader?: NodeSpec;
  /** In front of it. */
  front?: readonly Child[];
}

/** The root of a hunt: its component, its setting, what stands below the title, and the text with its templates. */
export const huntRoot = (level: Use, setting: Setting, bar: readonly Child[], words: readonly Child[]): NodeSpec =>
  levelRoot([level], [setting.scene, words, setting.front, bar, setting.reader && speech(0, 0, { tail: 'beside' })]);

/** What the component of every hunt is given. */
export const hunting = ({ reader }: Pick<Setting, 'reader'>) => ({
  ...countdownRefs,
  ...commented(reader),
});

/** The clock, and how many have been found: `counted` hands that to the component. */
export const clockAndCount = (video = '+90秒'): NodeSpec[] => [
  ...countdown(-226, video),
  pic(
    'gameView',
    pill(C.navy, 230, 62),
    220,
    477,
    undefined,
    { size: [280, 62], components: [use(SafeWidget, { top: 159 })] },
    [text('Title', '剩余错别字:0/0', 0, 2, { size: 34, color: C.white, fit: [236, 56] })],
  ),
];
export const counted = { titleLab: ref('Title', Label) };

/** A picture of 1100 x 1700 behind everything, shown so large that it is as high as the longest phone. */
export const backdrop = (name: string, picture: Art): NodeSpec => background(name, picture, 1134, { density: 1.25 });

/** So large is a reader, and so far over the text's upper edge his hair goes: as far as the clock on a short phone. */
const READER = { size: 0.9, top: 242 };
/** Somebody behind the text, left or right of the middle, who has a word for each find; he `speaks` with another face. */
export function reading(who: Doll, x: number, remarks: Remarks, speaks: Partial<Look> = {}): NodeSpec {
  const moods = { 看: [{}, speaks] } as const;
  return beside(x, remarks, (x) =>
    person('他', who, x, READER.top - who.h * READER.size, { size: READER.size, moods }),
  );
}
/** The same for an animal, which is so high and stands on the text's upper edge. */
export function readingAnimal(animal: Art, x: number, height: number, remarks: Remarks): NodeSpec {
  const clips = { 看: 'idle', [`看${TALK}`]: 'nod' } as const;
  return beside(x, remarks, (x) => actor('它', puppet(animal, clips), x, height / 2 - 40, height));
}
/** His bubble begins beside his face. */
function beside(x: number, remarks: Remarks, figure: (x: number) => NodeSpec): NodeSpec {
  const aside = Math.sign(x) * 140;
  const place = { at: [x - aside, VIEW.top + 14], size: [20, 20] } as const;
  return commentator(node('读者', place, [figure(aside)]), remarks);
}

/** The view with a list in it that can be pulled up. `more` scrolls with it, from the middle of the upper edge. */
export const scrolling = (list: NodeSpec, more: readonly Child[] = []): NodeSpec =>
  node('touchNode', { at: [0, VIEW.y], size: [VIEW.w, VIEW.h], components: [use(Mask)] }, [
    node('content', { at: [0, VIEW.h / 2], size: [VIEW.w, VIEW.h], anchor: [0.5, 1] }, [more, list]),
  ]);
/** "ziFather" as a column of containers. */
export const column = (options: NodeOptions = {}, rows: readonly Child[] = []): NodeSpec =>
  node('ziFather', { anchor: [0.5, 1], components: [use(Layout, { kind: 'column', fit: true })], ...options }, rows);
/** Hands view and list to the component, and the `cells` too. */
export const listed = { touchNode: ref('touchNode'), ziFather: ref('ziFather') };
export const copied = { baseZiItem: ref('baseZiItem'), baseZiItem_Click: ref('baseZiItem_Click') };

/** A row for cells. Its place is that of its left end, its middle or its right end. */
export const group = (name: string, x: number, y: number, anchor: 0 | 0.5 | 1 = 0, cells: readonly Child[] = []) =>
  node(name, { at: [x, y], anchor: [anchor, 0.5], components: [use(Layout, { kind: 'row', fit: true })] }, cells);

/** How characters are written. */
export interface Pen {
  /** Of a cell. */
  w: number;
  h: number;
  /** Of its character. */
  size: number;
  font?: FontName;
  color?: string;
  /** The colour of a correction. */
  mends?: string;
  /** The cell is shown so many times larger than it is; the character's size is that on the screen. */
  zoom?: number;
  /** The names of the two labels. */
  labels?: readonly [shown: string, right: string];
}

/** Grey, so that the script's pure red and green come out as ink. */
export const RING = drawn(ring('#d0d0d0'), 180);

/** A cell; with a correction it is that of a wrong character. */
function cell(name: string, pen: Pen, options: NodeOptions, shown = '', right?: string): NodeSpec {
  const { w, h, size, font = 'text', color = C.ink, mends = C.red, zoom = 1 } = pen;
  const [first, second] = pen.labels ?? ['Label', 'zi_true_Label'];
  const scale = 1 / zoom;
  const round = Math.max(w * 1.2, size * scale * 1.5);
  return node(name, { size: [w, h], ...options }, [
    text(first, shown, 0, 0, { size, font, color }, { scale }),
    right !== undefined && [
      text(second, right, 0, 0, { size, font, color: mends }, { scale, hidden: true }),
      pic('Circle', RING, 0, 0, undefined, { size: [round, round], look: 'bare', hidden: true }),
    ],
  ]);
}

/** The cells to copy: "baseZiItem" for a right character and "baseZiItem_Click" for a wrong one, with that ending. */
export const cells = (pen: Pen, ending = ''): NodeSpec[] => [
  cell(`baseZiItem${ending}`, pen, { hidden: true }),
  cell(`baseZiItem_Click${ending}`, pen, { hidden: true }, '', ''),
];

/** The cells of a line, ready in the prefab, each where `at` says. A space leaves its place empty. */
export const placed = (marked: string, pen: Pen, at: (i: number) => readonly [x: number, y: number]): NodeSpec[] =>
  charactersOf(marked).flatMap(({ shown, right }, i) =>
    shown.trim() ? cell(shown, pen, { at: at(i) }, shown, right === shown ? undefined : right) : [],
  );
