/** What the player sees of one chapter: in the level, and in the picture of its answer. Build time only. */
import {
  type Art, badge, C, clip, cropped, type Doll, mix, move, oval, type Part, put, rect, ring, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import {
  answer, type Child, circle, type LineEntry, limitSeconds, type NodeOptions, type NodeSpec, node, pic, spot, text, use, type Voice,
} from '#art/prefab/index.ts'; // biome-ignore format: a list
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { at, scenery } from '#script/view/base/drawings.ts';
import { background, type PersonOptions, person } from '#script/view/base/prefab.ts';
import type { Chapter } from '../ClueStory.ts';

/** Somebody who is a shadow until he has his name, and where his feet stand. A doll talks; other art only breathes. */
interface Stranger extends PersonOptions {
  who: Doll | Art;
  x: number;
  ground: number;
}
type Thing = readonly [art: Art, x: number, y: number, width: number, options?: NodeOptions];
/** A middle and a size in the box of somebody's doll, or of the scene. */
type Box = readonly [x: number, y: number, width: number, height?: number];
/**
 * An answer is a thing, a place `on` somebody, or one that is painted `there`. Or it is somebody's `look`, in his face unless
 * a box says otherwise: all of him counts. A `face` is a look with a picture for its card.
 */
type Answer = Thing | { on: string; box: Box } | { there: Box } | { look: string; box?: Box } | { face: string };
/** One answer, or as many as the clue has twins. */
type Clue = Answer | readonly Answer[];

export interface ChapterScene<C extends Chapter = Chapter> {
  /** Goes on beyond its edges where the screen shows more. */
  place: Art;
  people: Record<string, Stranger>;
  /** Where two lie under the finger, the one that is named first is found. */
  clues: Record<keyof C['clues'], Clue>;
  /** Behind the people. */
  back?: readonly Child[];
  /** Before the people and behind the clues: desks, blankets, and what a name `reveals`. */
  props?: Record<string, Thing>;
  /** In front of everything. */
  front?: readonly Child[];
  /** Whoever has got his name wears it over his head. */
  nameplates?: boolean;
  /** Of the place: a story with many of them must save pixels. */
  density?: number;
}

/** In the dark: the colour that hides who somebody is. */
const DARK = '#241a4a';
/** The middle of every doll's face, in its box. */
const FACE = [150, 164, 150] as const;
const SIZE = 2;

/** A doll with something drawn on it, in its own box: a bruise, a watch, a belly. */
export const marked = (who: Art, ...marks: (Part | string)[]): Art => mix(who.w, who.h, who.svg, ...marks);
/** Where a point of somebody's box lies in the scene. */
export const pointOn = ({ who, x, ground, size = SIZE }: Stranger, px: number, py: number) =>
  [x + (px - who.w / 2) * size, ground + (who.h - py) * size] as const;

/** The nodes of a chapter. Its table says what must be there, and who is a shadow at first. */
export function chapter<const C extends Chapter>(table: C, scene: ChapterScene<C>): Child[] {
  const { place, people, clues, back = [], props = {}, front = [], nameplates = false, density = 0.75 } = scene;
  const revealed = Object.values(table.reveals ?? {});
  const show = ([clue, what]: [string, Clue]): Child =>
    answersOf(what).map((one, i) => {
      const name = `${table.twins?.[clue]?.[i] ?? clue}X`;
      if (isThing(one)) return answer(name, ...one);
      const box = boxOf(one, people);
      if ('face' in one) return look(name, box, people[one.face] as Stranger, portrait);
      return 'look' in one ? look(name, box, people[one.look] as Stranger) : spot(name, ...box);
    });
  return [
    background('底图', place, undefined, { density }),
    ...back,
    ...Object.entries(people).map(([name, who]) =>
      table.roles?.includes(name) ? shadow(name, who, nameplates) : figure(name, who),
    ),
    ...Object.entries(props).map(([name, [art, x, y, width, options]]) =>
      pic(name, art, x, y, width, { look: 'bare', hidden: revealed.includes(name), ...options }),
    ),
    ...Object.entries<Clue>(clues).map(show),
    ...front,
  ];
}
const isThing = (clue: Clue): clue is Thing => Array.isArray(clue) && typeof clue[1] === 'number';
const answersOf = (clue: Clue) => (Array.isArray(clue) && !isThing(clue) ? clue : [clue]) as readonly Answer[];

/** Middle and size of an answer in the scene. */
function boxOf(one: Answer, people: ChapterScene['people']): [x: number, y: number, width: number, height: number] {
  if (isThing(one)) return [one[1], one[2], one[3], (one[3] * one[0].h) / one[0].w];
  if ('there' in one) return [one.there[0], one.there[1], one.there[2], one.there[3] ?? one.there[2]];
  const whose = people['face' in one ? one.face : 'look' in one ? one.look : one.on] as Stranger;
  const [x, y, width, height = width]: Box = ('box' in one && one.box) || FACE;
  const { size = SIZE } = whose;
  return [...pointOn(whose, x, y), width * size, height * size];
}

function figure(name: string, { who, x, ground, size = SIZE, ...options }: Stranger, more: Child[] = []): NodeSpec {
  if ('look' in who) return person(name, who, x, ground, { size, ...options }, more);
  const breathes = use(Wobble, { turn: 0, breath: 0.006 });
  return pic(name, who, x, ground + (who.h * size) / 2, who.w * size, { components: [breathes], ...options }, more);
}
function shadow(name: string, stranger: Stranger, nameplate: boolean): NodeSpec {
  const { who, size = SIZE } = stranger;
  return figure(name, { color: DARK, ...stranger }, [
    text('?', '?', 0, (who.h / 2 - FACE[1]) * size, { size: 150, color: C.lilac }),
    nameplate && pic('名牌', plate(name), 0, (who.h / 2 - 34) * size, undefined, { look: 'bare', hidden: true }),
  ]);
}
function plate(name: string, color: string = C.navy): Art {
  const letters = word(name, { size: 48, font: 'text', color: C.white });
  const w = letters.w + 48;
  return mix(w, 72, rect(0, 0, w, 72, color, 36), [letters, w / 2, 35]);
}
/** Somebody's look: the ring marks its place, and the rest of him counts, too. */
function look(
  name: string,
  [x, y, width, height]: [number, number, number, number],
  stranger: Stranger,
  card?: (who: Art, width: number) => NodeSpec,
): NodeSpec {
  const { who, size = SIZE } = stranger;
  const [bodyX, bodyY] = pointOn(stranger, who.w / 2, who.h / 2);
  return node(name, { at: [x, y], size: [width, height] }, [
    node('身', { at: [bodyX - x, bodyY - y], size: [who.w * size * 0.7, who.h * size] }),
    card?.(who, width),
    circle(width, height),
  ]);
}
/** A face as its card shows it. */
function portrait({ svg }: Art, width: number): NodeSpec {
  const [x, y] = FACE;
  const round = clip(oval(95, 95, 95, 95, '#000'), rect(0, 0, 190, 190, C.sky) + move(svg, 95 - x, 95 - y));
  return pic('像', mix(190, 190, round), 0, 0, width, { opacity: 0 });
}

/** The `lines` of a story's bundle: the narrator tells the clues that have no speaker. */
export const voices = (story: readonly Chapter[], cast: Record<string, Voice>): Record<string, LineEntry> =>
  limitSeconds(
    Object.fromEntries(
      story.flatMap(({ says: [who, line], clues, speaker }) => [
        [line, cast[who] ?? 'narrator'],
        ...Object.values(clues).map((told) => [told, (speaker && cast[speaker]) ?? 'narrator']),
      ]),
    ),
    2,
  );

/** Of a scene the answer shows so much, around this height, so many times as large. */
const SHOWN = { w: 1500, h: 1640, y: -240, scale: 0.17 };

/** The answer picture: the chapters side by side, everybody named and every clue ringed, with what else to do below. */
export function solution(
  story: readonly Chapter[],
  scenes: readonly ChapterScene[],
  advice: readonly string[] = [],
): Art {
  const [w, h, gap] = [SHOWN.w * SHOWN.scale, SHOWN.h * SHOWN.scale, 10];
  const panels = scenes.flatMap((scene, i): (Part | string)[] => {
    const whole = solved(story[i] as Chapter, scene);
    const x = i * (w + gap) + w / 2;
    const words = advice[i];
    return [
      [cropped(mix(SHOWN.w, SHOWN.h, [whole, SHOWN.w / 2, SHOWN.h / 2 + SHOWN.y])), x, h / 2, w],
      [badge(`${i + 1}`), x - w / 2 + 18, 18, 30],
      words ? put(word(words, { font: 'text', size: 19 }), x, h + 18) : '',
    ];
  });
  return mix(scenes.length * (w + gap) - gap, h + (advice.length ? 36 : 0), ...panels);
}
function solved({ roles = [] }: Chapter, { place, people, props = {}, clues }: ChapterScene): Art {
  const answers = Object.values(clues).flatMap(answersOf);
  const everybody = Object.entries(people);
  return scenery(
    at(place, 0, 0),
    ...everybody.map(([, one]) =>
      at(one.who, ...pointOn(one, one.who.w / 2, one.who.h / 2), one.who.w * (one.size ?? SIZE)),
    ),
    ...[...Object.values(props), ...answers.filter(isThing)].map(([art, x, y, width, options]) =>
      at(art, x, y, width, options?.turn),
    ),
    ...answers.map((one) => {
      const [x, y, width, height] = boxOf(one, people);
      return at(ring(), x, y, (width + height) * 0.6 + 30);
    }),
    ...everybody
      .filter(([name]) => roles.includes(name))
      .map(([name, one]) => at(plate(name), ...pointOn(one, one.who.w / 2, 30), plate(name).w * 1.7)),
  );
}
