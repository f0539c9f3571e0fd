/*
 * Builds the level's walk from the same `heroes` as its board.
 */
import { boardWalk } from '#script/view/kinds/FitBlocks/walk.ts';
import { heroes } from './data.ts';

export default boardWalk(heroes);
