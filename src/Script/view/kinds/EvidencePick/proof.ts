/** One thing that can be picked. */
export interface Proof {
  /** What it adds to the meter. */
  value: number;
  /** What is said about it. */
  line: string;
  /** The name of that sound, where it is not the line without its punctuation. */
  sound?: string;
  /** It proves nothing and spoils the ten. */
  trap?: true;
}

/** So many things are picked, right or wrong. */
export const PICKS = 10;

/** The name of a line's sound. */
export const soundOf = ({ line, sound }: Pick<Proof, 'line' | 'sound'>): string =>
  sound ?? line.replace(/[，。！？]/g, '');
