/*
 * Solves level 183 by handing `placeAll` the name of every element.
 */
import { placeAll } from '#script/view/kinds/NamedSlots/walk.ts';
import { walk } from '#workbench';
import { jobs } from './data.ts';

export default walk((p) => placeAll(p, Object.keys(jobs)));
