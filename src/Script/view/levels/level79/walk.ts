/*
 * Plays the level from the same board data that prefab.ts uses.
 */
import { boardWalk } from '#script/view/kinds/FitBlocks/walk.ts';
import { sports } from './data.ts';

export default boardWalk(sports);
