/** What a player sees of the game, for tools and tests. */
import { game, type Node } from '#engine';

/** The front-most node of that name that shows. */
export const find = (name: string): Node | undefined =>
  game.world.root.subtree().findLast((node) => node.shown && node.name === name);

/** The level's root node, once it is there. */
export const shownLevel = (): Node | null => find('gamelayout')?.children[0] ?? null;

/** Does a cover or a lock keep touches off the screen? */
export const isCovered = (): boolean => Boolean(find('heibg') ?? find('locknode'));
