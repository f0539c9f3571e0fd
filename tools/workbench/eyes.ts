/** What a player sees of the game, for tools and tests. */
import { game, type Node } from '#engine';

/** The front-most node of that name that shows. */
export const find = (name: string): Node | undefined =>
  [...game.world.root.walk()].findLast((node) => node.shown && node.name === name);

/** Does a cover or a lock keep touches off the screen? */
export const isCovered = (): boolean => Boolean(find('heibg') ?? find('locknode'));
