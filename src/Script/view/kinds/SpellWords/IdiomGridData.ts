/** The data file of a grid of characters and the words that can be spelled in it. */
export interface IdiomGridData {
  /** The characters, row by row. */
  shuzi: readonly string[];
  /** The words, each with the seconds that its sound takes; where they are announced, in this order. */
  chengyu: Readonly<Record<string, number | string>>;
}

/** The same as a level writes it down. */
export interface WordGrid {
  rows: readonly string[];
  words: Readonly<Record<string, number>>;
}

/** The file of a grid. */
export const gridFile = ({ rows, words }: WordGrid): IdiomGridData => ({ shuzi: [...rows.join('')], chengyu: words });
