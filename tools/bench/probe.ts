/** Built into the site whose levels are timed, as its finger and its stopwatch. The game keeps its own clock. */
import { game, type Node } from '#engine';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { find, isCovered } from '../workbench/eyes.ts';

/** Milliseconds from the tap. */
export interface Entered {
  /** All that the level needs is there. */
  loaded: number;
  /** It shows, and takes touches. */
  playable: number;
}

/** Gives the moment at which it holds. */
async function when(holds: () => unknown): Promise<number> {
  while (!holds()) await new Promise((done) => setTimeout(done, 10));
  return performance.now();
}

function tap(name: string): void {
  const { x, y } = (find(name) as Node).toWorld();
  game.world.touches.down(x, y);
  game.world.touches.up(x, y);
}

const bench = {
  /** Opens the list, with nothing but this level in it. */
  async list(id: number): Promise<void> {
    for (const category of GlobalData.gameCfg.levelTypeData) category.levelList = [id];
    await when(() => GlobalData.home_load && !isCovered());
    tap('开始游戏');
    await when(() => find('levelitem') && !isCovered());
  },
  async enter(): Promise<Entered> {
    const start = performance.now();
    tap('levelitem');
    const loaded = await when(() => ResourcesMag.instance.curCacheBunlds.length);
    const playable = await when(() => find('gamelayout')?.children.length && !isCovered());
    return { loaded: loaded - start, playable: playable - start };
  },
};

declare global {
  interface Window {
    bench: typeof bench;
  }
}
window.bench = bench;
