/** The game in plain Node. */

import { nodeSource } from '#art/build/node-source.ts';
import { Assets, game, SilentAudio, World } from '#engine';
import { GlobalData } from '#script/data/GlobalData.ts';
import { Aim } from './aim.ts';
import { overlaps } from './lettering.ts';
import { Listener } from './listener.ts';
import { Run, seeded } from './run.ts';
import { givenAway, idleHitAreas, watchBoxes } from './strays.ts';

/**
 * Starts the game without a screen; it stands at the home screen then. A `strict` run also tells the console of lines
 * that are not heard to their end, of texts that lie over others in the pictures that walkthroughs take, of things on
 * which a touch is lost although one sees them there, and of touch areas that lie elsewhere than their pictures.
 */
export async function startHeadless({ strict = false, size = [750, 1334] as [number, number] } = {}): Promise<Run> {
  const breathe = (): Promise<void> => new Promise((done) => setImmediate(done));
  const critics = strict ? { listener: new Listener(), aim: new Aim() } : null;
  const warn = (complaints: readonly string[]): void => complaints.forEach((complaint) => void console.warn(complaint));
  if (strict) watchBoxes();
  const run = new Run({
    breathe,
    ...(critics && {
      shot: async (name) => {
        const level = run.level();
        if (level && name === 'start') warn(givenAway(level));
        if (!run.won()) warn(overlaps(game.world.root).map((complaint) => `in the picture "${name}" ${complaint}`));
      },
      aim: async (thing) => {
        const level = run.level();
        if (!level || !thing.isIn(level)) return;
        warn([...idleHitAreas(level), ...(await critics.aim.try(GlobalData.curGameLevelId + 1, level, thing))]);
      },
    }),
  });
  const source = nodeSource((contents) => {
    critics?.listener.learn(contents);
    critics?.aim.learn(contents);
  });
  const audio = critics?.listener ?? new SilentAudio();
  game.reset({ world: new World(...size), assets: new Assets(run.watch(source)), random: seeded(1), audio });
  run.keepToOneLevel();
  await run.toHome();
  return run;
}
