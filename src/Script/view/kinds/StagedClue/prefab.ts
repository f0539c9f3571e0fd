import { type Art, C } from '#art/kit/index.ts';
import {
  type Child,
  limitSeconds,
  type NodeOptions,
  type NodeSpec,
  node,
  overlay,
  pic,
  ref,
  text,
  type Values,
} from '#art/prefab/index.ts';
import type { LineEntry } from '#art/sound/index.ts';
import { background } from '#script/view/base/prefab.ts';
import { clueBox } from '../StoryScene/clues/prefab.ts';
import { type Story, storyLevel } from '../StoryScene/prefab.ts';
import { type Clue, LINE, type StagedClueLevel } from './StagedClueLevel.ts';

/** The size in which a stage's place is painted. */
export const STAGE = { w: 1900, h: 3300, around: [60, 120] } as const;

/** A stage's place, with what is painted into it. */
export const backdrop = (place: Art, painted: readonly Child[] = [], options: NodeOptions = {}): NodeSpec =>
  background('背景', place, undefined, { density: 0.6, ...options }, painted);

/** Gives the place in the stage of a point of somebody: so far to the side and above his feet, in the doll's own units. */
export const onBody =
  (x: number, ground: number, size: number) =>
  (aside: number, up: number): [x: number, y: number] => [x + aside * size, ground + up * size];

/** Something seen closely, over the darkened screen. One that `stays` says that it waits for a tap. */
const closeUpOf = (name: string, art: Art, stays = false): NodeSpec =>
  node(`${name}特写`, { size: [2400, 2400], hidden: true }, [
    overlay('bg', C.night, { hidden: false, opacity: 225 }),
    pic('图', art, 0, 104, Math.min(600, (740 * art.w) / art.h), { density: 1.2, look: 'bare' }),
    stays && text('继续', '点一下继续', 0, -322, { size: 36, color: C.white }),
  ]);

/** The width of a card: five of them fill a phone's. */
const CARD = 130;

interface Staged<L extends StagedClueLevel> extends Omit<Story<L>, 'scene'> {
  /** What is on each, the hindmost first. They become "stage1", "stage2" ... */
  stages: readonly (readonly Child[])[];
  /** How many clues each part has. */
  parts: readonly number[];
  /** By clue. */
  closeUps: Record<string, Art>;
}

/** The prefab of a staged story: its stages, a box for each part, and the close-ups. */
export function stagedLevel<L extends StagedClueLevel>(type: new () => L, story: Staged<L>): NodeSpec {
  const { stages, parts, closeUps, above = [], values, ...rest } = story;
  const { card, clues } = new type();
  const sunk = card.landsAt?.y ?? 0;
  // The picture of a slot lies where its card lands.
  const slotOf = (slot: NodeSpec): NodeSpec =>
    node(slot.name, { at: [slot.at?.[0] ?? 0, -sunk] }, [{ ...slot, name: '空位', at: [0, sunk] }]);
  const boxes = parts.map((count, i): NodeSpec => {
    const box = clueBox(count, card.size, { hidden: true, width: CARD })[0] as NodeSpec;
    return { ...box, name: `prop${i + 1}`, children: (box.children as NodeSpec[]).map(slotOf) };
  });
  return storyLevel<StagedClueLevel>(type, {
    scene: stages.map((stage, i) => node(`stage${i + 1}`, { hidden: i > 0 }, stage)),
    captionAt: { bottom: 176 },
    ...rest,
    above: [
      ...boxes,
      clueBox(1, card.size, { width: CARD })[1],
      ...Object.entries(closeUps).map(([clue, art]) => closeUpOf(clue, art, clues[clue]?.stays)),
      ...above,
    ],
    values: { item: ref('item'), ...values } as Values<StagedClueLevel>,
  });
}

/** These `lines`, each said within its seconds, or within those of a line that is not timed. */
export const paced = (lines: Record<string, LineEntry>, seconds: Readonly<Record<string, number>>) =>
  limitSeconds(lines, Object.fromEntries(Object.keys(lines).map((line) => [line, seconds[line] ?? LINE])));

/** The `lines` of a bundle for these clues: each speaker's in his voice, and the captions in that of the `narrator`. */
export const clueLines = <V>(
  clues: Readonly<Record<string, Clue>>,
  voices: Record<string, V>,
  narrator: V,
): Record<string, V> =>
  Object.fromEntries(
    Object.values(clues).flatMap(({ opens, says }) => [
      ...(opens ? [[opens, narrator]] : []),
      ...(says ? [[says[1], voices[says[0]]]] : []),
    ]),
  );
