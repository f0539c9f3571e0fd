/** Ends a build before it draws if its settings list levels that there are not: the game would just pass over them. */
import { levels } from '../src/Script/data/levels.ts';
import { deployment } from '../src/Script/data/settings.ts';

for (const name of ['remoteLevel', 'closeLevel'] as const) {
  if (deployment[name].split(',').every((id) => !id.trim() || levels[Number(id) - 1])) continue;
  console.error(`${name} in src/Script/data/settings.ts is no list of levels like '303, 312': '${deployment[name]}'`);
  process.exitCode = 1;
}
