/** A poem to put together. What a phrase cannot say is derived: the tray offers all that the slots want, and all that they must not. */
export interface PoemSlotData {
  title: string;
  poet: string;
  /** Line by line, the phrases in reading order. */
  lines: readonly (readonly string[])[];
  /** Phrases that the player places, and what stands there at first; '' is a blank. All others are given. */
  slots: Readonly<Record<string, string>>;
  /** What else the tray offers. */
  decoys: readonly string[];
  /** What is said about the first phrase that is wrong, by its words; about any other `wrong`, and `right` about a poem without one. */
  remarks: Readonly<Record<string, string> & Record<'wrong' | 'right', string>>;
}

/** Everything that can be placed. */
export const phrasesOf = ({ slots, decoys }: PoemSlotData): string[] => [
  ...new Set([...Object.keys(slots), ...Object.values(slots).filter(Boolean), ...decoys]),
];
