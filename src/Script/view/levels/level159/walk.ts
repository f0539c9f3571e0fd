/*
 * Hands the whole run to escapeMaze, which gets a label for three numbers.
 */
import { escapeMaze } from '#script/view/kinds/SlideMaze/walk.ts';
import { walk } from '#workbench';

export default walk((p) => escapeMaze(p, { 8: 'coffin', 16: 'chased', 26: 'door' }));
