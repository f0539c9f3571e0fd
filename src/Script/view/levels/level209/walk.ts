/*
 * Plays the board through with the walk that block levels share.
 */
import { boardWalk } from '#script/view/kinds/FitBlocks/walk.ts';
import { heavens } from './data.ts';

export default boardWalk(heavens);
