/** The prefab of a clue story. Within a scene everything is placed in pixels of the screen, as the scene is first seen. */
import {
  type Art, art, C, type Clip, centred, cropped, type Doll, finger, key, mix, type Part, path, puppet, ring, stand,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import {
  actor,
  type Child,
  drawn,
  type NodeOptions,
  type NodeSpec,
  node,
  pic,
  ref,
  text,
  use,
} from '#art/prefab/index.ts';
import type { LineEntry, Voice } from '#art/sound/index.ts';
import { Sprite } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { background, strip, titleTape } from '#script/view/base/prefab.ts';
import { clueBox } from '../StoryScene/clues/prefab.ts';
import { storyLevel } from '../StoryScene/prefab.ts';
import type { DialogueClueLevel } from './DialogueClueLevel.ts';
import { cutOut, SCENE, type Spot } from './drawings.ts';
import { type ClueSet, labelOf, type VoiceLineDuration } from './tables.ts';

const DARK = '#120c1c';
const CARD = { size: 84, width: 130 };
/** Captions and buttons lie so far over the foot of the screen: just above the box. */
const OVER_BOX = 186;
const atFoot = (bottom: number, height: number): NodeOptions => ({
  at: [0, bottom + height / 2 - 667],
  components: [use(SafeWidget, { bottom })],
});
/** The clips of somebody who rests and speaks. */
export const talks = { daiji: 'idle', daiji说话: 'talk' } as const;
/** For what asks to be touched. */
export const beating = use(Wobble, { turn: 0, breath: 0.06, seconds: 1.1 });
/** A finger that shows where to touch. */
export const here = (x: number, y: number, options?: NodeOptions): NodeSpec =>
  pic('手', finger(), x, y, 130, { components: [beating], ...options });

/** A painting, and its pixels to a pixel of the screen where it may be coarse. */
type Place = Art & { density?: number };

/** A scene that is first seen at that `scale` of the picture: its painting, and what stands in it. */
export const scene = (number: number, scale: number, place: Place, things: readonly Child[]): NodeSpec =>
  node(`scene${number}`, { size: [SCENE.w, SCENE.h], scale: 1 / scale, density: 1.3, hidden: number > 1 }, [
    background('底图', cropped(place), undefined, { density: place.density ?? 1 }),
    ...things,
  ]);

/** Somebody, where his feet stand, and how many times his own size he is. */
export type Standing = readonly [who: Doll, x: number, ground: number, size: number];
/** His doll "动作". */
export const figure = (
  [who, x, ground, size]: Standing,
  clips: Record<string, Clip>,
  name = '动作',
  options?: NodeOptions,
) => actor(name, puppet(who, clips), x, ground + (who.h * size) / 2, who.h * size, options);
/** The same as a part of a painting. */
export const still = ([who, x, ground, size]: Standing): Part => stand(who, x, -ground, who.w * size);

/** The ring "圈" around a clue of that size. */
export const ringed = (w: number, h: number): NodeSpec =>
  pic('圈', ring(), 0, 0, undefined, { size: [w + 36, h + 36], look: 'bare', hidden: true });

/** The clues of a set: a node for each spot, and its card, which is cut out of what is `seen` there. */
export function clues<const S extends ClueSet>(
  set: S,
  seen: readonly (Part | string)[],
  spots: Record<keyof S['clues'], Spot>,
) {
  const all = Object.keys(set.clues).map((name) => [name, spots[name as keyof S['clues']]] as const);
  const view = mix(0, 0, ...seen).svg;
  const cards = all.map(([name, spot]) => [`${set.pictures}/${labelOf(set, name)}`, cutOut(view, spot)] as const);
  return {
    nodes: all.map(([name, [x, y, w, h]]) => node(name, { at: [x, y], size: [w, h] }, [ringed(w, h)])),
    cards: cards.map(([, picture]) => picture),
    /** For the bundle. */
    pictures: Object.fromEntries(cards.map(([at, picture]) => [at, drawn(picture, 84, { look: 'bare' })])),
  };
}

/** The answer as a `strip`, a little smaller than usual: cards cut out of a painting are heavy. */
export function solution(...steps: (readonly [words: string, ...things: Art[]])[]): Art {
  const whole = strip(...steps);
  return centred(whole.w * 0.7, whole.h * 0.7, [whole, 0, 0, whole.w * 0.7]);
}

/** The `lines` of a bundle, each said within its seconds: who speaks for each folder of the table. */
export const voiced = <T extends VoiceLineDuration>(
  table: T,
  cast: Record<keyof T, Voice>,
): Record<string, LineEntry> =>
  Object.fromEntries(
    Object.entries(table).flatMap(([folder, lines]) =>
      Object.entries(lines).map(([line, seconds]) => [
        folder ? `${folder}/${line}` : line,
        [cast[folder] as Voice, line.replace(/~+/, '，'), seconds],
      ]),
    ),
  );

/** A button over the box, named by its words. */
export const lone = (words: string, color: string): NodeSpec => ({
  ...pill(words, color, 0),
  hidden: true,
  ...atFoot(OVER_BOX, 104),
});
const pill = (words: string, color: string, x: number): NodeSpec =>
  pic(words, key(color), x, 0, undefined, { size: [310, 104] }, [
    text('字', words, 0, 6, { size: 50, color: C.white }),
  ]);
/** Two of them side by side. */
export const either = (name: string, left: string, right: string): NodeSpec =>
  node(name, { size: [680, 104], hidden: true, ...atFoot(OVER_BOX, 104) }, [
    pill(left, C.orange, -175),
    pill(right, C.blue, 175),
  ]);

/** Words in the middle of the black screen. */
export const meanwhile = (words: string): NodeSpec =>
  text(words, `${words}……`, 0, 40, { size: 84, color: C.white }, { hidden: true });
/** Says what the touch does that the story waits for. */
export const goOn = (words: string, y: number, options?: NodeOptions): NodeSpec =>
  text(
    '继续',
    words,
    0,
    y,
    { size: 38, font: 'text', color: C.white, outline: [4, DARK] },
    { components: [beating], ...options },
  );
/** On the slot's own ground, as slots are as wide as there is room. */
const item = node('item', { hidden: true }, [
  node('img', { at: [0, 16], components: [use(Sprite)] }),
  text('font', '', 0, -45, { size: 25, font: 'text', color: C.walnut, fit: [126, 34] }, { hidden: true }),
]);
function box({ box: name, clues: all }: ClueSet): NodeSpec {
  const count = Object.keys(all).length;
  const width = Math.min(CARD.width, 720 / count - 10);
  return { ...(clueBox(count, CARD.size, { hidden: true, width })[0] as NodeSpec), name };
}

export interface DialogueStory {
  scenes: readonly NodeSpec[];
  sets: readonly ClueSet[];
  /** What shows over the black. */
  cards?: readonly NodeSpec[];
  /** What lies before the picture and does not move with it. */
  frame?: Child;
  /** Buttons and close-ups: a touch on them is none on the picture. */
  above?: readonly Child[];
}

/** The scenes, the boxes, the black and what is over it. */
export function dialogueLevel<L extends DialogueClueLevel>(type: new () => L, story: DialogueStory): NodeSpec {
  const { scenes, sets, cards, frame, above = [] } = story;
  return storyLevel<DialogueClueLevel>(type, {
    width: SCENE.w,
    height: SCENE.h,
    scale: 1 / Number(scenes[0]?.scale),
    scene: scenes,
    captionAt: { bottom: OVER_BOX },
    bubble: '对话框',
    above: [frame, sets.map(box), item, ...above],
    over: cards,
    values: { item: ref('item') },
  });
}

const lid = art(240, 140, path('M0 0H240V140Q120 100 0 140z', DARK));

/** What a `VisitorStory` has `above` besides its buttons: its two titles, and the hero's eyelids. */
export const visited = (spying: string, receiving: string): NodeSpec[] => [
  { ...titleTape('gametitle1', spying), hidden: false },
  titleTape('gametitle2', receiving),
  node('eye', { hidden: true }, [
    pic('上', lid, 0, 1360, 240, { look: 'bare', density: 1, scale: 10 }),
    pic('下', lid, 0, -1360, 240, { look: 'bare', density: 1, scale: 10, angle: 180 }),
  ]),
];
