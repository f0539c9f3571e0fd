import { C, puppet } from '#art/kit/index.ts';
import {
  type Art,
  actor,
  type Child,
  type NodeSpec,
  node,
  pic,
  ref,
  states,
  text,
  use,
  type Values,
} from '#art/prefab/index.ts';
import type { LineEntry, Voice } from '#art/sound/index.ts';
import { TouchBlocker } from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { UIJumpText } from '#script/view/base/UIJumpText.ts';
import { type Story, storyLevel } from '../StoryScene/prefab.ts';
import { board, hammer, proofCard } from './drawings.ts';
import type { EvidencePick } from './EvidencePick.ts';
import { type Proof, soundOf } from './proof.ts';

/** How high the board is, and how far below its upper edge the tray begins. */
const BOARD = { height: 280, y: 26 };
/** On which side of the tray the meter stands: its middle, and where the tray begins. */
const SIDES = { left: { meter: 118, tray: 240 }, right: { meter: 632, tray: 12 } };

/** Seconds from one excuse to the next, for a quick player. */
const LINE = 2.2;

export interface Evidence<L extends EvidencePick, Name extends string>
  extends Pick<Story<L>, 'place' | 'scene' | 'above' | 'pages' | 'over'> {
  proofs: Readonly<Record<Name, Proof>>;
  /** What each card shows. */
  cards: Record<Name, Art>;
  /** The colour of the board. */
  color: string;
  /** Of the tray. */
  meterAt?: keyof typeof SIDES;
  /** What the meter is called, and what shows between that and its number, around (0, 0). */
  meter: readonly [name: string, ...shows: Child[]];
  /** Places in the scene by name, with an angle. */
  anchors: Record<string, readonly [x: number, y: number, angle?: number]>;
}

/** A room over a board with meter and tray. What is touched lies between y -780 and 980. */
export function evidenceLevel<L extends EvidencePick, Name extends string>(
  type: new () => L,
  {
    proofs,
    cards,
    color,
    meterAt = 'left',
    meter: [meter, ...shows],
    anchors,
    scene,
    above = [],
    ...story
  }: Evidence<L, Name>,
): NodeSpec {
  const top = BOARD.height / 2;
  const side = SIDES[meterAt];
  const values: Values<EvidencePick> = { wuping: ref('wuping'), meter: ref('计数', UIJumpText) };
  const card = (name: Name): NodeSpec =>
    pic(name, proofCard(name, cards[name], 'trap' in proofs[name]), 0, 0, 94, { hidden: true, look: 'bare' });
  return storyLevel(type, {
    ...story,
    scene: [
      ...scene,
      node(
        'pointNode',
        {},
        Object.entries(anchors).map(([name, [x, y, angle = 0]]) => node(name, { at: [x, y], angle })),
      ),
      actor('chuiziA', puppet(hammer, { da: 'chop' }), 0, 0, 300, { hidden: true }),
      text('飘字', '+0', 0, 0, { size: 52, color: C.yellow, outline: [5, C.wine] }, { hidden: true }),
    ],
    above: [
      ...above,
      node(
        'wupingBox',
        {
          size: [750, BOARD.height],
          at: [0, top - 667],
          components: [use(SafeWidget, { bottom: 0 }), use(TouchBlocker)],
        },
        [
          pic('板', board(color, side.meter, side.tray, BOARD.y), 0, top - 170, 750, { look: 'bare' }),
          node('仪表', { at: [side.meter - 375, 0] }, [
            text('名', meter, 0, 92, { size: 36, color: C.white }),
            ...shows,
            text('计数', '0', 0, -84, { size: 54, color: C.yellow, font: 'digits' }, { components: [use(UIJumpText)] }),
          ]),
          node('wuping', { at: [side.tray - 375, top - BOARD.y] }, (Object.keys(proofs) as Name[]).map(card)),
        ],
      ),
    ],
    pagesAt: { middle: 95, sign: -335 },
    values: values as Values<L>,
  });
}

/** The hammer, where it lies. */
export const lyingHammer = (x: number, y: number, angle: number): NodeSpec => pic('锤子', hammer, x, y, 140, { angle });

/** For `hatch`: something shut and open, and in front of it what it holds, placed in the numbers of the scene. */
export const hatch = (
  name: string,
  [shut, open]: readonly [Art, Art],
  x: number,
  y: number,
  width: number,
  ...holds: Child[]
): NodeSpec[] => [states(name, { 关: shut, 开: open }, x, y, width), node(`${name}里`, { hidden: true }, holds)];

/** A thing whose picture is its first child, which can shrink while it flies. */
export const shrinkable = (name: string, art: Art, x: number, y: number, width: number, hidden = false): NodeSpec =>
  node(name, { at: [x, y], size: [width, (width * art.h) / art.w], hidden }, [pic('图', art, 0, 0, width)]);

/** The `lines` of a bundle that one voice says, each before the next can begin. */
export const voiced = (voice: Voice, lines: readonly Pick<Proof, 'line' | 'sound'>[]): Record<string, LineEntry> =>
  Object.fromEntries(lines.map((words) => [soundOf(words), [voice, words.line, LINE]]));
