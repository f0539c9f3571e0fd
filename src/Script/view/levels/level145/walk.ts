/*
 * Feeds the level's own menu to the shared board walk, so both follow the same words and blocks.
 */
import { boardWalk } from '#script/view/kinds/FitBlocks/walk.ts';
import { menu } from './data.ts';

export default boardWalk(menu);
