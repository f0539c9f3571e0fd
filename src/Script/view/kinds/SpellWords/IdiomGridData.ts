/** A grid of characters and the words that can be spelled in it. */
export interface IdiomGridData {
  /** The characters, row by row. */
  shuzi: readonly string[];
  /** The words; where they are announced, in this order. */
  chengyu: readonly string[];
}
