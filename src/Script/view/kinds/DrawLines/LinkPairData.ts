/** The data file of two columns: the i-th on the left belongs to the i-th on the right. */
export interface LinkPairData {
  Left: readonly string[];
  Right: readonly string[];
  /** Written behind the right one when they are linked. */
  More?: readonly string[];
  /** Seconds that a sound takes, by its name; one where nothing is said. */
  SoundTime?: Readonly<Record<string, number>>;
}

/** Two things that belong together, as a level writes them down. */
export interface LinkPair {
  left: string;
  right: string;
  /** Written behind the right one when they are linked. */
  more?: string;
}

/** The file of these pairs. */
export const pairFile = (pairs: readonly LinkPair[], SoundTime?: LinkPairData['SoundTime']): LinkPairData => ({
  Left: pairs.map(({ left }) => left),
  Right: pairs.map(({ right }) => right),
  More: pairs.map(({ more = '' }) => more),
  ...(SoundTime && { SoundTime }),
});
