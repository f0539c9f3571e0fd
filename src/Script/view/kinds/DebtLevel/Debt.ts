import { lineOf, type PriceEntry, type SceneEntry } from './DebtLevelData.ts';

/** What a debt level is about: its `data.ts`. The build writes the level's data file from it. */
export interface Debt {
  /** What is owed at first, and how many finds there are to get rid of it. */
  readonly owes: number;
  readonly finds: number;
  /** Who wants the money. Every line is his unless it begins with another name: '大嫂|别碰我！'. */
  readonly claimant: string;
  /** What can be found. */
  readonly clues: Readonly<Record<string, Clue>>;
  /** What else the data file holds: "点击" and a name when somebody is tapped, "失败" when too much is left ... */
  readonly entries?: Readonly<Record<string, Said>>;
  /** The same for what the level says whatever its data file holds. */
  readonly scripted?: Readonly<Record<string, Said>>;
  /** In a level of several scenes: their records, and the scene in which each clue shows. */
  readonly scenes?: readonly SceneEntry[];
  readonly sceneTypes?: Readonly<Record<string, number>>;
}

/** What a find takes off (below 0 it adds), and what is said about it. */
export type Clue = readonly [price: number, ...lines: string[]];
/** A line, or several one after the other. */
export type Said = string | readonly string[];

/** The list of the data file. */
export function listed(debt: Debt): PriceEntry[] {
  const { clues, entries, sceneTypes = {} } = debt;
  const priced = Object.entries(clues).map(([name, [price, ...lines]]) => ({
    ...entry(debt, name, lines),
    price,
    ...(name in sceneTypes && { sceneType: sceneTypes[name] as number }),
  }));
  return [...priced, ...spokenOnly(debt, entries)];
}

/** Entries for what is said without a find. */
export const spokenOnly = (debt: Debt, table: Debt['entries'] = {}): PriceEntry[] =>
  Object.entries(table).map(([name, said]) => entry(debt, name, [said].flat()));

function entry({ claimant }: Debt, name: string, written: readonly string[]): PriceEntry {
  const lines = written.map((line) => lineOf(line, claimant));
  if (lines.length > 1) return { name, strs: lines.map(({ who, text }) => `${who}|${text}`) };
  const [line] = lines;
  return line ? { name, str: line.text, sayGuyName: line.who } : { name };
}
