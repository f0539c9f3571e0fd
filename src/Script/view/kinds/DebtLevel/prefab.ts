import { type Art, art, C, emoji, button as pill, rect } from '#art/kit/index.ts';
import {
  answersIn,
  type BundleOptions,
  type BundleSpec,
  bundle,
  type Child,
  drawn,
  jsonFile,
  lineLengths,
  node,
  pic,
  ref,
  speech,
  text,
  use,
  type Values,
  type Voice,
} from '#art/prefab/index.ts';
import { Label, Skeleton, Widget } from '#engine';
import { findLevel } from '#script/view/kinds/FindPicture/prefab.ts';
import { answerPage, type Step } from './answer/prefab.ts';
import { type Debt, listed, spokenOnly } from './Debt.ts';
import type { DebtLevel } from './DebtLevel.ts';
import { type DebtLevelData, type Line, linesOf } from './DebtLevelData.ts';

export * from './parts/prefab.ts';

/** A bubble stays at least that long, however short its line. */
const READABLE = 1.4;

interface Scene<L extends DebtLevel> {
  /** The backdrop, which gives the picture its size. */
  place: Art;
  /** Furniture (`flat`), ordinary things (`thing`), people (`person`), clues (`answer`) and whatever else the script names. */
  picture: readonly Child[];
  /** What the money is for. */
  bill: string;
  /** The sign beside the counter, where it counts no money. */
  emblem?: Art;
  /** Everybody who speaks, by the name of his node, and his voice. Without anybody the lines are only read. */
  voices?: Readonly<Record<string, Voice>>;
  /** False: there are no slots for the finds. */
  bar?: boolean;
  /** Icons of clues that go by another name than the thing in the picture, or look otherwise. */
  icons?: Record<string, Art>;
  /** What must be done before the best finds show, in order; the answer picture tells it. Without them there is none. */
  steps?: readonly Step[];
  /** The photo in the level list. */
  cover: Art;
  sounds?: NonNullable<BundleOptions['sounds']>;
  /** Lines that are heard without a bubble of the level's, and their voices. */
  lines?: BundleOptions['lines'];
  /** What lies in the window, what on its frame, and what in front of everything. */
  fixed?: readonly Child[];
  over?: readonly Child[];
  front?: readonly Child[];
  values?: Values<L>;
}

/** The whole bundle of a debt level: its picture, the counter, a priced slot for each find, and every line of its table. */
export function debtLevel<L extends DebtLevel>(
  type: new () => L,
  levelNum: number,
  debt: Debt,
  scene: Scene<L>,
): BundleSpec {
  const {
    place,
    picture,
    bill,
    voices = {},
    bar = true,
    icons = {},
    steps,
    cover,
    sounds = [],
    fixed = [],
    over = [],
    front = [],
    values,
  } = scene;
  const [entries, scripted] = [listed(debt), spokenOnly(debt, debt.scripted)];
  const data: DebtLevelData = {
    [new type().list]: entries,
    soundTime: lineLengths(READABLE),
    ...(debt.scenes && { gameData: debt.scenes }),
  };
  const level = findLevel<DebtLevel>(type, levelNum, {
    place,
    picture,
    clocked: false,
    wins: debt.finds,
    ...(debt.scenes && { bars: debt.scenes.map(({ answerCount }) => answerCount) }),
    ...(!bar && { bars: [] }),
    slot: [
      text(
        'priceLabel',
        '',
        0,
        74,
        { size: 30, font: 'digits', color: C.jade, outline: [7, C.white], fit: [136, 44] },
        { hidden: true },
      ),
    ],
    fixed,
    over: [
      counter(bill, debt.owes, scene.emblem),
      ...over,
      lackTag,
      node('speeches', { is: [use(Widget, { left: 0, right: 0, top: COUNTER.below, bottom: 0 })] }),
    ],
    front: [speech(0, 0), ...front],
    values: {
      levelJsonData: jsonFile('json/levelData', data),
      scripted,
      needMoney: debt.owes,
      dragonBoneArray: Object.keys(voices).map((who) => ref(who, Skeleton)),
      moneyLabel: ref('moneyLabel', Label),
      speakItem: ref('speakItem'),
      speeches: ref('speeches'),
      lackLabel: ref('lackLabel', Label),
      ...(!bar && { answerFather: null }),
      ...values,
    } as Values<DebtLevel>,
  });
  const pictures = { ...Object.fromEntries(answersIn(level).map(({ name, art }) => [name, art])), ...icons };
  const lookOf = (clue: string): [string, Art] => {
    const look = pictures[clue];
    if (!look || '$asset' in look) throw new Error(`level ${levelNum} has no picture of ${clue}`);
    return [clue, 'art' in look ? look.art : look];
  };
  const voiceOf = ({ who, text }: Line): [string, Voice] => {
    const voice = voices[who];
    if (!voice) throw new Error(`level ${levelNum}: who is "${who}", and how does he sound?`);
    return [text, voice];
  };
  const spoken = scene.voices ? [...entries, ...scripted].flatMap(linesOf) : [];
  return bundle({
    prefabs: { 'prefab/level': level },
    pictures: Object.fromEntries(Object.entries(icons).map(([name, art]) => [`img/w${name}`, drawn(art, 100)])),
    lines: { ...Object.fromEntries(spoken.map(voiceOf)), ...scene.lines },
    sounds,
    cover,
    severalScenes: !!debt.scenes,
    ...(steps && {
      answer: answerPage(
        debt,
        steps,
        Object.fromEntries(Object.keys(debt.clues).map(lookOf)),
        new type().counting.counts === 'paid' ? '+' : '-',
      ),
    }),
    texts: {
      digits: '0123456789-',
      title: `0123456789h 还差万斤处个红包，漏了墙里的保险柜！红字的别再碰！再找找！${Object.keys(debt.clues)}${Object.values(new type().titles)}`,
    },
  });
}

/** It hangs on the upper edge of the picture, and reaches so far below it. */
const COUNTER = { height: 80, below: 38 };
const counter = (bill: string, owes: number, emblem = emoji('money-with-wings')): Child =>
  pic(
    '医药费',
    pill(C.navy, 340, COUNTER.height),
    0,
    376,
    340,
    { is: [use(Widget, { top: COUNTER.below - COUNTER.height, centerX: 0 })] },
    [
      pic('钱', emblem, -158, 4, 92),
      text('名目', bill, -72, 3, { size: 30, color: C.butter, fit: [92, 44] }),
      text('moneyLabel', `${owes}`, 60, 3, { size: 48, font: 'digits', color: C.yellow, fit: [170, 60] }),
    ],
  );

/** Comes up when a round is lost. */
const lackTag = pic(
  '不够',
  art(
    460,
    150,
    rect(0, 0, 460, 150, C.wine, 36) + rect(10, 10, 440, 130, 'none', 28, { stroke: C.pink, 'stroke-width': 4 }),
  ),
  0,
  -200,
  460,
  { hidden: true, look: 'paper', is: [use(Widget, { centerX: 0, bottom: 60 })] },
  [text('lackLabel', '', 0, 0, { size: 44, color: C.white, fit: [410, 120] })],
);
