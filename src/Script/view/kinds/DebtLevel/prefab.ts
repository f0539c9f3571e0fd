import { type Art, banknotes, C, button as pill } from '#art/kit/index.ts';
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
  /** What is painted in (`usual`), clues (`odd`), people (`person`) and whatever else the script names. */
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
export function debtLevel<L extends DebtLevel>(type: new () => L, debt: Debt, scene: Scene<L>): BundleSpec {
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
  const level = findLevel<DebtLevel>(type, {
    place,
    picture,
    clocked: false,
    wins: debt.finds,
    ...(debt.scenes && { bars: debt.scenes.map(({ answerCount }) => answerCount) }),
    ...(!bar && { bars: [] }),
    slot: {
      more: [
        text(
          'priceLabel',
          '',
          0,
          80,
          { size: 30, font: 'digits', color: C.jade, outline: [7, C.white], fit: [136, 44] },
          { hidden: true },
        ),
      ],
    },
    faces: Object.keys(voices),
    fixed,
    over: [
      counter(bill, debt.owes, scene.emblem),
      ...over,
      node('speeches', { components: [use(Widget, { left: 0, right: 0, top: COUNTER.below, bottom: 0 })] }),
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
      ...(!bar && { answerFather: null }),
      ...values,
    } as Values<DebtLevel>,
  });
  const pictures = { ...Object.fromEntries(answersIn(level).map(({ name, art }) => [name, art])), ...icons };
  const lookOf = (clue: string): [string, Art] => {
    const look = pictures[clue];
    if (!look || '$asset' in look) throw new Error(`there is no picture of ${clue}`);
    return [clue, 'art' in look ? look.art : look];
  };
  const voiceOf = ({ who, text }: Line): [string, Voice] => {
    const voice = voices[who];
    if (!voice) throw new Error(`who is "${who}", and how does he sound?`);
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
    texts: { digits: '0123456789-', text: Object.keys(icons) },
  });
}

/** Lies on the upper edge of the picture's frame, and reaches so far into it. */
const COUNTER = { height: 54, below: 11 };
const counter = (bill: string, owes: number, emblem = banknotes()): Child =>
  pic(
    '医药费',
    pill(C.navy, 330, COUNTER.height),
    0,
    388,
    330,
    { components: [use(Widget, { top: COUNTER.below - COUNTER.height, centerX: 0 })] },
    [
      pic('钱', emblem, -152, 3, Math.min(72, (58 * emblem.w) / emblem.h)),
      text('名目', bill, -12, 2, { size: 28, color: C.butter, align: 'right', fit: [92, 40] }),
      text('moneyLabel', `${owes}`, 2, 2, {
        size: 40,
        font: 'digits',
        color: C.yellow,
        align: 'left',
        fit: [150, 48],
      }),
    ],
  );
