/*
 * Solves the board from the same `staff` the level uses.
 */
import { boardWalk } from '#script/view/kinds/FitBlocks/walk.ts';
import { staff } from './data.ts';

export default boardWalk(staff);
