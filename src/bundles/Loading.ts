import { bundle } from '#art/prefab/index.ts';
import { efdianji } from '#script/control/widgets/prefab.ts';
import scene from '#script/loading/prefab.ts';

/** The first thing that a player sees: small. It stays for the whole run. */
export default bundle({ prefabs: { scene, 'prefab/ef_dianji': efdianji }, texts: { digits: '0123456789%' } });
