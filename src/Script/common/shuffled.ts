import { game } from '#engine';

/** The same things in a random order. */
export function shuffled<T>(things: readonly T[]): T[] {
  const left = [...things];
  return things.map(() => left.splice(Math.floor(game.random() * left.length), 1)[0] as T);
}

/** One of them by chance; there must be one. */
export const oneOf = <T>(things: readonly T[]): T => things[Math.floor(game.random() * things.length)] as T;
