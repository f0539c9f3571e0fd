/** A piece on the table: a character, or a part of one. */
export interface CharCombineRecord {
  /** The two pieces that make it; none when it cannot be taken apart. */
  combination?: readonly [string, string];
  /** What the scale shows. */
  description: string;
  /** This is what is looked for. */
  right?: boolean;
  /** Said when it has been found. */
  sound?: string;
}
