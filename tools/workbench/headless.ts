/** The game in plain Node. */

import { nodeSource } from '#art/build/node-source.ts';
import { Assets, game } from '#engine';
import { Run, seeded } from './run.ts';

/** Starts the game without a screen; it stands at the home screen then. */
export async function startHeadless(): Promise<Run> {
  const run = new Run({ breathe: () => new Promise((done) => setImmediate(done)) });
  game.reset({ assets: new Assets(run.watch(nodeSource())), random: seeded(1) });
  run.keepToOneLevel();
  await run.toHome();
  return run;
}
