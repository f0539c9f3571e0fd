import { dodge } from '#script/view/kinds/Dodge/walk.ts';
import { walk } from '#workbench';

// Then it stands still, and is caught.
export default walk((p) => dodge(p, 70, { 8: 'few', 60: 'swarm' }));
