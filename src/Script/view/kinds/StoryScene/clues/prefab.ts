import { type Art, C, clip, type Doll, mix, oval, put, rect, slot, tape, word } from '#art/kit/index.ts';
import {
  answer, type Child, caption, circle, type NodeOptions, type NodeSpec, node, pic, ref, text, use, type Values,
} from '#art/prefab/index.ts'; // biome-ignore format: a list
import { Label, Sprite, Widget } from '#engine';
import { countdown, type PersonOptions, person, timed } from '#script/view/base/prefab.ts';
import { SafeWidget } from '#script/view/parts/SafeWidget.ts';
import { type Story, storyLevel } from '../prefab.ts';
import type { Chapter, ClueStory } from './ClueStory.ts';
import type { FindScene } from './FindScene.ts';

/** Between two cards. */
const GAP = 10;
/** A card whose picture has that size. */
const cardSize = (size: number) => [size + 24, size + 56] as const;

/** The box "propBox" at the foot of the screen, with a slot for each clue, and its card "item" for pictures of that `size`. */
export function clueBox(
  count: number,
  size: number,
  { columns = count, hidden = false, bottom = 22 } = {},
): NodeSpec[] {
  const [w, h] = cardSize(size);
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
    node('propBox', { size: [columns * (w + GAP) - GAP, height], at, hidden, is: [use(Widget, { bottom })] }, slots),
    pic('item', slot(w, h), 0, 0, w, { hidden: true }, [
      node('img', { at: [0, 16], is: [use(Sprite)] }),
      text('font', '', 0, 25 - h / 2, { size: 25, font: 'text', color: C.walnut, fit: [w - 12, 34] }, { hidden: true }),
    ]),
  ];
}
/** Hands both to the level's component. */
export const carded = { propBox: ref('propBox'), item: ref('item') };

/** The prefab of one picture to search against the clock: a story with the countdown above it and its cards below. */
export function findStory<L extends FindScene>(type: new () => L, levelNum: number, story: Story<L>): NodeSpec {
  const { finds, card } = new type();
  const columns = Math.min(finds, 6);
  const below = Math.ceil(finds / columns) * (cardSize(card.size)[1] + GAP) + 34;
  return storyLevel<FindScene>(type, levelNum, {
    below,
    height: 2 * (1334 - below),
    ...story,
    above: [...clueBox(finds, card.size, { columns }), ...countdown(), ...(story.above ?? [])],
    values: { ...carded, ...timed, ...story.values } as Values<FindScene>,
  });
}

/** Room below the scene for the names and the cards. */
const BAR = 220;
/** The scene in its own units. */
const VIEW = { width: 1500, height: 2 * (1334 - BAR) };

/** Somebody who is a shadow until he has his name: a doll, and where his feet stand. */
interface Stranger extends PersonOptions {
  who: Doll;
  x: number;
  ground: number;
}
/** An answer is a thing, or the face of somebody. A clue is one answer, or as many as it has twins. */
type Answer = Thing | { face: string };
type Clue = Answer | readonly Answer[];
type Thing = readonly [art: Art, x: number, y: number, width: number, options?: NodeOptions];

interface Scenery<C extends Chapter> {
  /** Painted larger than the scene, for tall phones and tablets. */
  place: Art;
  people: Record<string, Stranger>;
  clues: Record<keyof C['clues'], Clue>;
  /** Behind the people. */
  back?: readonly Child[];
  /** In front of everything. */
  front?: readonly Child[];
}

/** What the player sees of a chapter. Its table says what must be there, and who is a shadow at first. */
export function chapter<const C extends Chapter>(table: C, scenery: Scenery<C>): Child[] {
  const { place, people, clues, back = [], front = [] } = scenery;
  const show = ([clue, what]: [string, Clue]): Child =>
    (isAnswer(what) ? [what] : what).map((one, i) => {
      const name = `${table.twins?.[clue]?.[i] ?? clue}X`;
      return 'face' in one ? face(name, people[one.face] as Stranger) : answer(name, ...one);
    });
  return [
    pic('底图', place, 0, 0, undefined, { look: 'bare', density: 0.75 }),
    ...back,
    ...Object.entries(people).map(([name, who]) => figure(name, who, table.roles?.includes(name))),
    ...Object.entries<Clue>(clues).map(show),
    ...front,
  ];
}
const isAnswer = (clue: Clue): clue is Answer => 'face' in clue || typeof clue[1] === 'number';

/** In the dark: the colour that hides who somebody is. */
const DARK = '#241a4a';

function figure(name: string, { who, x, ground, size = 2, ...options }: Stranger, unknown = false): NodeSpec {
  if (!unknown) return person(name, who, x, ground, { size, ...options });
  const mark = text('?', '?', 0, (who.h / 2 - headOf(who).y) * size, { size: 150, color: C.lilac });
  return person(name, who, x, ground, { size, color: DARK, ...options }, [mark]);
}
/** A face to look at closely. It has a picture for its card. */
function face(name: string, { who, x, ground, size = 2 }: Stranger): NodeSpec {
  const head = headOf(who);
  const round = clip(oval(95, 95, 95, 95, '#000'), rect(0, 0, 190, 190, C.sky) + put(who, 95 + who.w / 2 - head.x, 95 + who.h / 2 - head.y)); // biome-ignore format: a drawing
  const place = [x + (head.x - who.w / 2) * size, ground + (who.h - head.y) * size] as const;
  return node(name, { at: place, size: [150 * size, 150 * size] }, [
    pic('像', mix(190, 190, round), 0, 0, 150 * size, { opacity: 0 }),
    circle(150 * size, 150 * size),
  ]);
}
const headOf = ({ joints: { neck } }: Doll) => ({ x: neck[0], y: neck[1] - 92 });

interface Chapters<L extends ClueStory> extends Omit<Story<L>, 'scene'> {
  /** As `chapter` gives them. */
  chapters: readonly (readonly Child[])[];
  /** Finds are counted on cards, or in a line of text. */
  counts?: 'cards' | 'text';
  /** The openings stand above the picture, unspoken, and the caption lies below it. */
  narrated?: boolean;
  /** What is dragged for a role, if not its name on a strip of tape. */
  tags?: Record<string, Art>;
}

const TAPES = [C.blue, C.rose, C.jade, C.violet, C.orange];
const inBar = { size: [700, 150], at: [0, BAR / 2 - 667], hidden: true, is: [use(Widget, { bottom: 29 })] } as const;

/** The prefab of a clue story: its chapters, and below them the names and the cards or the counter. */
export function clueStory<L extends ClueStory>(type: new () => L, levelNum: number, told: Chapters<L>): NodeSpec {
  const { chapters, counts = 'cards', narrated, tags = {}, above = [], values, ...rest } = told;
  const { story, card } = new type();
  const roles = [...new Set(story.flatMap((chapter) => chapter.roles ?? []))];
  const most = Math.max(...story.map(({ clues, finds }) => finds ?? Object.keys(clues).length));
  const tag = (role: string, i: number): NodeSpec => {
    const art = tags[role];
    if (art) return pic(role, art, 0, 0, Math.min(210, (190 * art.w) / art.h));
    const name = text('字', role, 0, 2, { size: 50, color: C.white });
    return pic(role, tape(TAPES[i % TAPES.length], 210, 96), 0, 0, 210, { look: 'paper' }, [name]);
  };
  const counter = node('clueBox', inBar, [
    pic('底', tape(C.orange, 380, 110), 0, 0, 380, { look: 'paper' }),
    text('GameLabel', '线索:：0123456789/', 0, 2, { size: 56, color: C.white }),
  ]);
  return storyLevel<ClueStory>(type, levelNum, {
    ...VIEW,
    below: BAR,
    ...(!narrated && { captionAt: { top: 170 } }),
    scene: chapters.map((scene, i) => node(`scene${i + 1}`, { hidden: i > 0 }, scene)),
    ...rest,
    above: [
      counts === 'cards' ? clueBox(most, card.size, { hidden: true }) : counter,
      node('roleProp', inBar, roles.map(tag)),
      narrated && caption(0, 0, { name: 'narration', is: [use(SafeWidget, { top: 170 })] }),
      ...above,
    ],
    values: {
      ...(counts === 'cards' ? carded : { counter: ref('GameLabel', Label) }),
      ...(narrated && { narration: ref('narration') }),
      roleProp: ref('roleProp'),
      ...values,
    } as Values<ClueStory>,
  });
}
