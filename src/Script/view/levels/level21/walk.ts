/*
 * Spells out the listed words one after another.
 */
import { spellAll } from '#script/view/kinds/SpellWords/walk.ts';
import { walk } from '#workbench';
import { words } from './data.ts';

export default walk((p) => spellAll(p, words));
