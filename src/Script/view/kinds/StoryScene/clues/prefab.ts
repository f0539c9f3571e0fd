import { type Art, art, C, rect, slot, tape, word } from '#art/kit/index.ts';
import { type Child, caption, type NodeSpec, node, pic, ref, text, use, type Values } from '#art/prefab/index.ts';
import { Label, Sprite, Widget } from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { countdown, countdownRefs } from '#script/view/base/prefab.ts';
import { type Story, storyLevel } from '../prefab.ts';
import type { ClueStory } from './ClueStory.ts';
import type { FindScene } from './FindScene.ts';

export { type ChapterScene, chapter, marked, pointOn, solution, voices } from './chapter/prefab.ts';

/** Between two cards. */
const GAP = 10;
/** A card whose picture has that size. */
const cardSize = (size: number, width = size + 24) => [width, size + 56] as const;

interface BoxOptions {
  columns?: number;
  hidden?: boolean;
  bottom?: number;
  /** Of a card whose name needs more room than its picture. */
  width?: number;
}

/** The box "propBox" at the foot of the screen, with a slot for each clue, and its card "item" for pictures of that `size`. */
export function clueBox(
  count: number,
  size: number,
  { columns = count, hidden = false, bottom = 22, width }: BoxOptions = {},
): NodeSpec[] {
  const [w, h] = cardSize(size, width);
  const rows = Math.ceil(count / columns);
  const place = (i: number) =>
    [((i % columns) - (columns - 1) / 2) * (w + GAP), ((rows - 1) / 2 - Math.floor(i / columns)) * (h + GAP)] as const;
  const height = rows * (h + GAP) - GAP;
  const slots = Array.from({ length: count }, (_, i) =>
    pic(`slot${i + 1}`, slot(w, h), ...place(i), w, {}, [
      pic('问号', word('?', { size: 62, color: '#e6cfae' }), 0, 4, undefined, { look: 'bare' }),
    ]),
  );
  const at = [0, bottom + height / 2 - 667] as const;
  return [
    node(
      'propBox',
      { size: [columns * (w + GAP) - GAP, height], at, hidden, components: [use(Widget, { bottom })] },
      slots,
    ),
    pic('item', slot(w, h), 0, 0, w, { hidden: true, color: '#ffefcc' }, [
      node('img', { at: [0, 16], components: [use(Sprite)] }),
      text('font', '', 0, 25 - h / 2, { size: 27, font: 'text', color: C.walnut, fit: [w - 14, 34] }, { hidden: true }),
    ]),
  ];
}
/** Hands both to the level's component. */
export const carded = { propBox: ref('propBox'), item: ref('item') };

/** The prefab of one picture to search against the clock: a story with the countdown above it and its cards below. */
export function findStory<L extends FindScene>(type: new () => L, story: Story<L>): NodeSpec {
  const { finds, card } = new type();
  const columns = Math.min(finds, 6);
  const below = Math.ceil(finds / columns) * (cardSize(card.size)[1] + GAP) + 34;
  return storyLevel<FindScene>(type, {
    below,
    height: 2 * (1334 - below),
    ...story,
    above: [...clueBox(finds, card.size, { columns }), ...countdown(), ...(story.above ?? [])],
    values: { ...carded, ...countdownRefs, ...story.values } as Values<FindScene>,
  });
}

/** Room below the scene for the names and the cards. */
const BAR = 220;
/** The scene in its own units. */
const VIEW = { width: 1500, height: 2 * (1334 - BAR) };

interface Chapters<L extends ClueStory> extends Omit<Story<L>, 'scene'> {
  /** As `chapter` gives them. */
  chapters: readonly (readonly Child[])[];
  /** Finds are counted on cards, or in a line of text. */
  counts?: 'cards' | 'text';
  /** The openings stand above the picture, unspoken, and the caption lies below it. */
  narrated?: boolean;
  /** What is dragged for a role, if not its name on a strip of tape. */
  tags?: Record<string, Art>;
  /** Of people and things: a story with many of them must save pixels. */
  density?: number;
}

const TAPES = [C.blue, C.rose, C.jade, C.violet, C.orange];
const inBar = {
  size: [700, 150],
  at: [0, BAR / 2 - 667],
  hidden: true,
  components: [use(Widget, { bottom: 29 })],
} as const;
/** Above the names, and clear of the picture. */
const roleBox = node(
  'roleBox',
  { size: [340, 46], at: [0, BAR - 31 - 667], hidden: true, components: [use(Widget, { bottom: BAR - 54 })] },
  [
    pic('底', art(340, 46, rect(0, 0, 340, 46, C.navy, 23)), 0, 0, 340, { look: 'bare' }),
    text('字', '拖到对应的影子上', 0, 1, { size: 32, font: 'text', color: C.white }),
  ],
);
const NAMES = { ...inBar, at: [0, 87 - 667], components: [use(Widget, { bottom: 12 })] } as const;

/** The prefab of a clue story: its chapters, and below them the names and the cards or the counter. */
export function clueStory<L extends ClueStory>(type: new () => L, told: Chapters<L>): NodeSpec {
  const { chapters, counts = 'cards', narrated, tags = {}, density = 1, above = [], values, ...rest } = told;
  const { story, card } = new type();
  const roles = [...new Set(story.flatMap((chapter) => chapter.roles ?? []))];
  const most = Math.max(...story.map(({ clues, finds }) => finds ?? Object.keys(clues).length));
  const tag = (role: string, i: number): NodeSpec => {
    const own = tags[role];
    if (own) return pic(role, own, 0, 0, Math.min(210, (150 * own.w) / own.h));
    const name = text('字', role, 0, 2, { size: 50, color: C.white });
    return pic(role, tape(TAPES[i % TAPES.length], 210, 96), 0, 0, 210, { look: 'paper' }, [name]);
  };
  const counter = node('clueBox', inBar, [
    pic('底', tape(C.orange, 340, 88), 0, -36, 340, { look: 'paper' }),
    text('GameLabel', '线索:：0123456789/', 0, -34, { size: 52, color: C.white }),
  ]);
  return storyLevel<ClueStory>(type, {
    ...VIEW,
    below: BAR,
    captionAt: narrated ? { bottom: 122 } : { top: 170 },
    scene: chapters.map((scene, i) => node(`scene${i + 1}`, { hidden: i > 0, density }, scene)),
    ...rest,
    above: [
      counts === 'cards' ? clueBox(most, card.size, { hidden: true }) : counter,
      roles.length > 0 && [roleBox, node('roleProp', NAMES, roles.map(tag))],
      narrated && caption(0, 0, { name: 'narration', components: [use(SafeWidget, { top: 170 })] }),
      ...above,
    ],
    values: {
      ...(counts === 'cards' ? carded : { counter: ref('GameLabel', Label) }),
      ...(narrated && { narration: ref('narration') }),
      ...(roles.length > 0 && { roleProp: ref('roleProp'), roleBox: ref('roleBox') }),
      ...values,
    } as Values<ClueStory>,
  });
}
