/*
 * Plays the level by handing its own poem to the shared `recite`, so a changed poem needs no
 * change here.
 */
import { recite } from '#script/view/kinds/Poem/walk.ts';
import { walk } from '#workbench';
import { poem } from './data.ts';

export default walk((p) => recite(p, poem));
