/*
 * Builds this level's walk by passing its travellers to the walk that FitBlocks levels share.
 */
import { boardWalk } from '#script/view/kinds/FitBlocks/walk.ts';
import { travellers } from './data.ts';

export default boardWalk(travellers);
