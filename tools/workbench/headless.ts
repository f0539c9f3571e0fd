/** The game in plain Node. */

import { nodeSource } from '#art/build/node-source.ts';
import { Assets, game, SilentAudio } from '#engine';
import { overlaps } from './lettering.ts';
import { Listener } from './listener.ts';
import { Run, seeded } from './run.ts';

/**
 * Starts the game without a screen; it stands at the home screen then. A `strict` run also tells the console of lines that
 * are not heard to their end, and of texts that lie over others in the pictures that walkthroughs take.
 */
export async function startHeadless({ strict = false } = {}): Promise<Run> {
  const listener = new Listener();
  const breathe = (): Promise<void> => new Promise((done) => setImmediate(done));
  const shot = async (name: string): Promise<void> => {
    if (!strict || run.won()) return;
    for (const complaint of overlaps(game.world.root)) console.warn(`in the picture "${name}" ${complaint}`);
  };
  const run = new Run({ breathe, shot });
  const source = nodeSource((bundle, lines) => listener.learn(bundle, lines));
  const audio = strict ? listener : new SilentAudio();
  game.reset({ assets: new Assets(run.watch(source)), random: seeded(1), audio });
  run.keepToOneLevel();
  await run.toHome();
  return run;
}
