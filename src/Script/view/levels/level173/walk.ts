import { dodge } from '#script/view/kinds/Dodge/walk.ts';
import { walk } from '#workbench';

// Then it stands still, and is caught.
export default walk((p) => dodge(p, 939, { 995: 'lines', 984: 'paw', 975: 'cutlery', 945: 'spices' }));
