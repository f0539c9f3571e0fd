import { dodge } from '#script/view/kinds/Dodge/walk.ts';
import { walk } from '#workbench';

export default walk((p) => dodge(p, 0, { 995: 'lines', 984: 'paw', 975: 'cutlery', 940: 'spices', 5: 'last' }));
