/*
 * Gives the level's own board to the walk that block levels share.
 */
import { boardWalk } from '#script/view/kinds/FitBlocks/walk.ts';
import { herbs } from './data.ts';

export default boardWalk(herbs);
