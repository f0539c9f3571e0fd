/** Why it works: a column that is gathered up between the other two brings its cards nearer to the middle of the deck. */
import { shuffled } from '#script/common/shuffled.ts';

export const CARDS = 21;
const MIDDLE = 10;
/** The order in which the columns are gathered up, by the chosen one. */
const GATHERED = [[1, 0, 2], [2, 1, 0], [0, 2, 1]]; // biome-ignore format: a table

/** So many different things of a list, by chance. */
export const getArrayItems = <T>(list: readonly T[], count: number): T[] => shuffled(list).slice(0, count);

/** The deck after it was dealt into three columns and gathered up again, each from its last card. */
export const regroup = (deck: readonly string[], chosen: number): string[] =>
  (GATHERED[chosen] ?? []).flatMap((column) => deck.filter((_, i) => i % 3 === column).reverse());

/** Two wrong cards to throw away, and the one that was thought of. */
export type Finale = readonly [wrong: string, wrong: string, chosen: string];
export function finaleOf(deck: readonly string[]): Finale {
  const others = deck.filter((_, i) => i !== MIDDLE);
  return [...(getArrayItems(others, 2) as [string, string]), deck[MIDDLE] as string];
}
