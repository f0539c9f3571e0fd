import { C, card, key } from '#art/kit/index.ts';
import {
  type Art,
  type Child,
  jsonFile,
  type NodeSpec,
  node,
  pic,
  ref,
  speech,
  text,
  use,
  type Values,
} from '#art/prefab/index.ts';
import { Label, Layout } from '#engine';
import { fill } from '#script/control/widgets/parts/prefab.ts';
import { commented, countdown, countdownRefs, levelRoot, livesCounter } from '#script/view/base/prefab.ts';
import type { Level_23 } from './Level_23.ts';
import type { NamedSlotData } from './NamedSlotData.ts';

/** The tray, and the height of a row in it. */
const TRAY = { width: 720, bottom: -650 };
const ROW = 88;

/** The place for a word, and what comes to light there. */
export const namedSlot = (word: string, x: number, y: number, shows: readonly NodeSpec[]): NodeSpec =>
  node(
    word,
    { at: [x, y], size: [100, 100] },
    shows.map((shown) => ({ ...shown, hidden: true })),
  );

interface Chart {
  scene: readonly Child[];
  /** In the order in which their words lie in the tray, unless they are shuffled. */
  slots: readonly NodeSpec[];
  /** What the slots lie on, if it shall move with them; its middle is that of the screen. */
  picture?: Art;
  lines?: Omit<NamedSlotData, 'Answer'>;
  /** Whoever says them: a `commentator` of the `scene`. */
  speaker?: NodeSpec;
  /** Tiles in a row of the tray. */
  columns?: number;
  /** It has a countdown. */
  clock?: boolean;
  rules?: Values<Level_23>;
}

/** The prefab of a picture to label: its scene, the slots, and the tray with their words. */
export function slotLevel(type: new () => Level_23, chart: Chart): NodeSpec {
  const { scene, slots, picture, lines, speaker, columns = 4, clock = false, rules } = chart;
  const height = Math.ceil(slots.length / columns) * ROW;
  const [width, y] = [TRAY.width / columns, TRAY.bottom + height / 2];
  const level: Values<Level_23> = {
    levelData: jsonFile('json/levelData', { Answer: slots.map(({ name }) => name), ...lines }),
    answerCount: slots.length,
    eventNode: ref('eventNode'),
    answerFather: ref('answerFather'),
    answerItem: ref('answerItem'),
    questFather: ref('questFather'),
    failLabel: ref('failLabel', Label),
    ...commented(speaker),
    ...(clock && countdownRefs),
    ...rules,
  };
  return levelRoot(
    [use(type, level)],
    [
      ...scene,
      node('questFather', picture ? { art: picture, look: 'paper', density: 1.5 } : {}, slots),
      pic('托盘', card(80, 80, C.navy, 24), 0, y, undefined, { size: [TRAY.width + 16, height + 20] }),
      node('answerFather', { at: [0, y], size: [TRAY.width, height], components: [use(Layout, { kind: 'grid' })] }),
      node('answerItem', { size: [width, ROW], hidden: true }, [
        pic('kuang', key(C.paper, 80, 84), 0, 0, undefined, {
          size: [120, 72],
          scale: [(width - 10) / 120, 1.1],
          look: 'bare',
        }),
        text('zi', '', 0, 6, { size: Math.round(width / 4), font: 'text' }),
      ]),
      node('eventNode', { size: [750, 1334], components: [fill()] }),
      clock && countdown(-160),
      livesCounter(clock ? 270 : 280),
      speaker && speech(0, 0),
    ],
  );
}
