import { type Art, C, emoji, button as pill } from '#art/kit/index.ts';
import {
  answersIn,
  type BundleOptions,
  type BundleSpec,
  bundle,
  type Child,
  drawn,
  node,
  pic,
  ref,
  speech,
  text,
  use,
  type Values,
  type Voice,
} from '#art/prefab/index.ts';
import { Label, Widget } from '#engine';
import { findLevel } from '#script/view/kinds/FindPicture/prefab.ts';
import { answerPage, type Use } from './answer/prefab.ts';
import { type Debt, speakers } from './Debt.ts';
import type { DebtLevel } from './DebtLevel.ts';

/** The picture of a debt level in its own units; half as large it fills a phone's width. */
export const SIZE = { w: 1500, h: 1540 };

interface Scene<L extends DebtLevel> {
  /** The backdrop, as large as `SIZE`. */
  place: Art;
  /** Furniture (`flat`), ordinary things (`thing`), people (`person`), clues (`answer`) and whatever else the script names. */
  picture: readonly Child[];
  /** What the money is for. */
  bill: string;
  /** Everybody's voice. */
  voices: Readonly<Record<string, Voice>>;
  /** Icons of clues that go by another name than the thing in the picture. */
  icons?: Record<string, Art>;
  /** What is of use on what; the answer picture shows it. */
  uses: readonly Use[];
  sounds?: NonNullable<BundleOptions['sounds']>;
  /** What lies on the picture's frame, and what in front of everything. */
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
  const { place, picture, bill, voices, icons = {}, uses, sounds = [], over = [], front = [], values } = scene;
  const level = findLevel<DebtLevel>(type, levelNum, {
    place,
    picture,
    size: [SIZE.w, SIZE.h],
    above: 196,
    below: debt.finds === 10 ? 385 : 365,
    clocked: false,
    wins: debt.finds,
    slot: [
      text(
        'priceLabel',
        '',
        0,
        69,
        { size: 30, font: 'digits', color: C.red, outline: [7, C.white] },
        { hidden: true },
      ),
    ],
    over: [
      counter(bill, debt.owes),
      ...over,
      node('speeches', { is: [use(Widget, { left: 0, right: 0, top: COUNTER.below, bottom: 0 })] }),
    ],
    front: [speech(0, 0), ...front],
    values: {
      moneyLabel: ref('moneyLabel', Label),
      speakItem: ref('speakItem'),
      speeches: ref('speeches'),
      ...values,
    } as Values<DebtLevel>,
  });
  const pictures = { ...Object.fromEntries(answersIn(level).map(({ name, art }) => [name, art])), ...icons };
  const lookOf = (clue: string): [string, Art] => {
    const look = pictures[clue];
    if (!look || '$asset' in look) throw new Error(`level ${levelNum} has no picture of ${clue}`);
    return [clue, 'art' in look ? look.art : look];
  };
  const voiceOf = ([line, who]: [string, string]): [string, Voice] => {
    const voice = voices[who];
    if (!voice) throw new Error(`level ${levelNum}: who is "${who}", and how does he sound?`);
    return [line, voice];
  };
  return bundle({
    prefabs: { 'prefab/level': level },
    pictures: Object.fromEntries(Object.entries(icons).map(([name, art]) => [`img/w${name}`, drawn(art, 100)])),
    lines: Object.fromEntries(Object.entries(speakers(debt)).map(voiceOf)),
    sounds,
    answer: answerPage(debt, uses, Object.fromEntries(Object.keys(debt.clues).map(lookOf))),
    texts: { digits: '0123456789-' },
  });
}

/** It hangs on the upper edge of the picture, and reaches so far below it. */
const COUNTER = { height: 80, below: 38 };
const counter = (bill: string, owes: number): Child =>
  pic(
    '医药费',
    pill(C.navy, 340, COUNTER.height),
    0,
    376,
    340,
    { is: [use(Widget, { top: COUNTER.below - COUNTER.height, centerX: 0 })] },
    [
      pic('钱', emoji('money-with-wings'), -158, 4, 92),
      text('名目', bill, -72, 3, { size: 30, color: C.butter, fit: [92, 44] }),
      text('moneyLabel', `${owes}`, 60, 3, { size: 48, font: 'digits', color: C.yellow, fit: [170, 60] }),
    ],
  );
