import { dodge } from '#script/view/kinds/Dodge/walk.ts';
import { walk } from '#workbench';

export default walk((p) => dodge(p, 0, { 997: 'spells', 992: 'sweep', 985: 'swords', 950: 'treasures', 5: 'last' }));
