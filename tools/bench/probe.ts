/** Built into the site whose levels are timed, as its finger and its stopwatch. The game keeps its own clock. */
import { game } from '#engine';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { isCovered, shownLevel } from '../workbench/eyes.ts';
import { Hand } from '../workbench/hand.ts';

/** Milliseconds from the tap. */
export interface Entered {
  /** All that the level needs is there. */
  loaded: number;
  /** It shows, and takes touches. */
  playable: number;
}

const frame = (): Promise<void> => new Promise((done) => void setTimeout(done, 10));
const hand = new Hand({ game, level: shownLevel, closed: isCovered, frame });

const bench = {
  /** Opens the list, with nothing but this level in it. */
  async list(id: number): Promise<void> {
    for (const category of GlobalData.gameCfg.levelTypeData) category.levelList = [id];
    await hand.waitFor(() => GlobalData.home_load);
    await hand.tap('开始游戏');
    await hand.waitFor(() => hand.sees('levelitem') && !isCovered());
  },
  async enter(): Promise<Entered> {
    await hand.down('levelitem');
    const start = performance.now();
    await hand.up();
    await hand.waitFor(() => ResourcesMag.instance.curCacheBunlds.length > 0);
    const loaded = performance.now() - start;
    await hand.waitFor(() => shownLevel() !== null && !isCovered());
    return { loaded, playable: performance.now() - start };
  },
};

declare global {
  interface Window {
    bench: typeof bench;
  }
}
window.bench = bench;
