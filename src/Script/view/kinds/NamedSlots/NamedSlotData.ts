/** The data file of words to put in their places. */
export interface NamedSlotData {
  /** The words of the tiles. */
  Answer: readonly string[];
  /** Lines that are said in turn: for drops that are right, and for all others. */
  rightSound?: readonly string[];
  errorSound?: readonly string[];
}
