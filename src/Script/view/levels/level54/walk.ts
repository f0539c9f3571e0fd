/*
 * Places the signs by the names in the level's own table.
 */
import { placeAll } from '#script/view/kinds/NamedSlots/walk.ts';
import { walk } from '#workbench';
import { signs } from './data.ts';

export default walk((p) => placeAll(p, Object.keys(signs)));
