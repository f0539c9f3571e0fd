/** A piece on the table: a character, or a part of one. The level's data file is a list of these. */
export interface CharCombineRecord {
  id: number | string;
  /** The name of its node. */
  image: number | string;
  /** The ids of the pieces that make it; none when it cannot be taken apart. */
  combination: readonly (number | string)[];
  /** What the scale shows. */
  description: string;
  /** 1: this is what is looked for. */
  right: number | string;
  /** Said when it has been found. */
  sound?: string;
}

/** The pieces as a level writes them down, by their characters. */
export type Pieces = Record<
  string,
  Pick<CharCombineRecord, 'description' | 'sound'> & { combination?: readonly [string, string]; right?: true }
>;

/** The file of these pieces. */
export const pieceFile = (pieces: Pieces): CharCombineRecord[] =>
  Object.entries(pieces).map(([name, { combination = [], right, ...rest }]) => ({
    id: name,
    image: name,
    combination,
    right: right ? 1 : 0,
    ...rest,
  }));
