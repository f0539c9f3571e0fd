/*
 * Plays the level in the workbench by handing its finds to findEnough.
 */
import { findEnough } from '#script/view/kinds/PickStrokes/walk.ts';
import { walk } from '#workbench';
import { finds } from './data.ts';

export default walk((p) => findEnough(p, finds));
