/*
 * Runs the shared maze walk, with names for 6 and 15.
 */
import { escapeMaze } from '#script/view/kinds/SlideMaze/walk.ts';
import { walk } from '#workbench';

export default walk((p) => escapeMaze(p, { 6: 'boss', 15: 'door' }));
