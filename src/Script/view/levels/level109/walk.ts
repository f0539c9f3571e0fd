/*
 * Plays the board from the level's own data, so new words need no new walk.
 */
import { boardWalk } from '#script/view/kinds/FitBlocks/walk.ts';
import { sights } from './data.ts';

export default boardWalk(sights);
