import { type Art, C, clip, type Doll, mix, oval, put, rect, tape } from '#art/kit/index.ts';
import {
  answer, answerBar, type Child, circle, type NodeOptions, type NodeSpec, node, pic, ref, text, use, type Values,
} from '#art/prefab/index.ts'; // biome-ignore format: a list
import { Widget } from '#engine';
import { type PersonOptions, person } from '#script/view/base/prefab.ts';
import { storyLevel } from '../prefab.ts';
import type { Chapter, ClueStory } from './ClueStory.ts';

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
/** A clue is a thing, or several things, or the face of somebody. */
type Clue = Thing | readonly Thing[] | { face: string };
type Thing = readonly [art: Art, x: number, y: number, width: number, options?: NodeOptions];

interface Scenery<C extends Chapter> {
  /** Painted larger than the scene, for tall phones and tablets. */
  place: Art;
  people: Record<C['roles'][number], Stranger>;
  clues: Record<keyof C['clues'], Clue>;
  /** Behind the people. */
  back?: readonly Child[];
}

/** What the player sees of a chapter. Its table says who and what must be there. */
export function chapter<const C extends Chapter>(_table: C, { place, people, clues, back = [] }: Scenery<C>): Child[] {
  const all = people as Record<string, Stranger>;
  const show = ([name, clue]: [string, Clue]): Child => {
    if ('face' in clue) return face(name, all[clue.face] as Stranger);
    return (isThing(clue) ? [clue] : clue).map((thing) => answer(name, ...thing));
  };
  return [
    pic('底图', place, 0, 0, undefined, { look: 'bare', density: 0.75 }),
    ...back,
    ...Object.entries(all).map(([role, who]) => stranger(role, who)),
    ...Object.entries<Clue>(clues).map(show),
  ];
}
const isThing = (clue: Thing | readonly Thing[]): clue is Thing => !Array.isArray(clue[0]);

/** In the dark: the colour that hides who somebody is. */
const DARK = '#241a4a';

function stranger(role: string, { who, x, ground, size = 2, ...options }: Stranger): NodeSpec {
  const mark = text('?', '?', 0, (who.h / 2 - headOf(who).y) * size, { size: 150, color: C.lilac });
  return person(role, who, x, ground, { size, color: DARK, ...options }, [mark]);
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

interface Story<L extends ClueStory> {
  table: readonly Chapter[];
  /** As `chapter` gives them. */
  chapters: readonly (readonly Child[])[];
  pages?: Record<string, Art | NodeSpec>;
  values?: Values<L>;
}

/** The prefab of a clue story: its chapters, and below them the names and the cards. */
export function clueStory<L extends ClueStory>(type: new () => L, levelNum: number, story: Story<L>): NodeSpec {
  const { table, chapters, pages, values } = story;
  const roles = [...new Set(table.flatMap((chapter) => chapter.roles))];
  const most = Math.max(...table.map(({ clues, finds }) => finds ?? Object.keys(clues).length));
  const colors = [C.blue, C.rose, C.jade, C.violet, C.orange];
  const bottom = [use(Widget, { bottom: (BAR - 150) / 2 - 6 })];
  return storyLevel<ClueStory>(type, levelNum, {
    ...VIEW,
    below: BAR,
    captionAt: { top: 170 },
    scene: chapters.map((scene, i) => node(`scene${i + 1}`, { hidden: i > 0 }, scene)),
    pages,
    above: [
      { ...answerBar(most, 0, BAR / 2 - 667, { name: 'propBox', columns: most }), hidden: true, is: bottom },
      node('roleProp', { size: [700, 150], at: [0, BAR / 2 - 667], hidden: true, is: bottom }, roles.map((role, i) =>
        pic(role, tape(colors[i % colors.length], 210, 96), 0, 0, 210, { look: 'paper' }, [text('字', role, 0, 2, { size: 50, color: C.white })]),
      )),
    ],
    values: { propBox: ref('propBox'), roleProp: ref('roleProp'), ...values } as Values<ClueStory>,
  }); // biome-ignore format: a tree
}
