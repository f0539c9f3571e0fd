/** What a debt level is about. Its script and its prefab read the same table, so that their names cannot differ. */
export interface Debt {
  /** What is owed at first, and how many finds there are to get rid of it. */
  readonly owes: number;
  readonly finds: number;
  /** Who wants the money. Every line is his unless it is given to somebody else. */
  readonly claimant: string;
  /** The first line of the level, and the one after the last find when too much is left. */
  readonly opening?: string;
  readonly closing?: string;
  /** What people say when they are tapped. */
  readonly taps?: Readonly<Record<string, string>>;
  /** What can be found. */
  readonly clues: Readonly<Record<string, Clue>>;
  /** Clues of things that differ only in a digit: whichever is found first goes by the first name. */
  readonly inTurn?: Readonly<Record<string, readonly string[]>>;
  /** Whatever else is said, and by whom. */
  readonly also?: Readonly<Record<string, string>>;
}

/** What a find takes off (below 0 it adds), what is said about it, and by whom. */
export type Clue = readonly [price: number, line: string, who?: string];

/** All lines of a level, and who says them. */
export function speakers({ claimant, opening, closing, taps = {}, clues, also = {} }: Debt): Record<string, string> {
  return {
    ...Object.fromEntries([opening, closing].flatMap((line) => (line ? [[line, claimant]] : []))),
    ...Object.fromEntries(Object.values(clues).map(([, line, who = claimant]) => [line, who])),
    ...Object.fromEntries(Object.entries(taps).map(([who, line]) => [line, who])),
    ...also,
  };
}
