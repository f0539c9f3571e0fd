/** The data file of words to sort. */
export interface SortBinData {
  /** For each bin, in their order, the words that belong in it. */
  top: readonly (readonly string[])[];
}
