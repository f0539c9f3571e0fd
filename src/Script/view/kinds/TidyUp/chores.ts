/** What must be done in a room, and what is said of what is left. */
import { game } from '#engine';

/** How often a chore must be done. Otherwise this is said about it, for so many seconds. */
export type Chore = readonly [times: number, line: string, seconds: number];
/** In the order in which he looks who comes home. */
export type Chores<Name extends string> = Readonly<Record<Name, Chore>>;

/** He speaks of any chore that is not done, by chance: of `first` whatever else there is, of `last` only if nothing is. */
export interface Draws<Name extends string> {
  first?: Name;
  last?: Name;
}

/** The one of these undone chores that he speaks of. None: everything is in order. */
export function complaint<Name extends string>(undone: readonly Name[], draws: Draws<Name> | null): Name | undefined {
  if (!draws) return undone[0];
  const { first, last } = draws;
  if (first && undone.includes(first)) return first;
  const found = undone.filter((chore) => chore !== last);
  return found[Math.floor(game.random() * found.length)] ?? undone[0];
}
