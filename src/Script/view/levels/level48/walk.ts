import { dodge } from '#script/view/kinds/Dodge/walk.ts';
import { walk } from '#workbench';

// Then it stands still, and is caught.
export default walk((p) => dodge(p, 939, { 997: 'spells', 992: 'sweep', 985: 'swords', 950: 'treasures' }));
