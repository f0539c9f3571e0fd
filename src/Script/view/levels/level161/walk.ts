/*
 * Hands solve the case data and the victim's name, spelled as in the prefab.
 */
import { solve } from '#script/view/kinds/CaseFile/walk.ts';
import data from './data.ts';

export default solve(data, '打工人');
