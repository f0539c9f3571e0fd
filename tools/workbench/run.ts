/** Plays walkthroughs through the real game: the same in Node and in a browser page. */
import { type BundleSource, type Component, emptyFile, game, type Node, FRAMES_A_SECOND as RATE } from '#engine';
import { LoadHeiPing } from '#script/control/overlay/LoadHeiPing.ts';
import { LockScreen } from '#script/control/overlay/LockScreen.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { net } from '#script/control/platform/http.ts';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { startGame } from '#script/loading/startGame.ts';
import { LastPage } from '#script/view/base/ending/LastPage.ts';
import { Game } from '#script/view/game/Game.ts';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { Hand, type Stage } from './hand.ts';
import type { Walk } from './player.ts';
import { inSight } from './sight.ts';

/** Seconds of game time for which the success popup is waited for when the walkthrough has ended. */
const PATIENCE = 60;

/** What the button that leads on is called on a level's own last page. */
const NEXT = ['nextBtn', 'nextBtn2'];

const walks = import.meta.glob<Walk>('/src/Script/view/levels/*/walk.ts', { import: 'default' });

/** Numbers of all levels: each is won by its walkthrough. */
export const walked = GlobalData.gmData.level.map(({ id }) => id);

export async function walkOf(id: number): Promise<Walk> {
  const file = `/src/Script/view/levels/level${id}/walk.ts`;
  const walk = await walks[file]?.();
  if (!walk) throw new Error(`there is no ${file.slice(1)}`);
  return walk;
}

interface Surroundings {
  /** Lets other things happen between two frames: files that come in, drawing. */
  breathe(): Promise<void>;
  shot?(name: string): Promise<void>;
  aim?(thing: Node): Promise<void>;
}

/** The game on its way from the loading scene to a won level, one frame after another. */
export class Run implements Stage {
  readonly game = game;
  /** Bundles and code on their way: game time stands still until they are there. */
  private loading = 0;
  private frames = 0;
  private isAlone = false;
  private readonly known = new Map<unknown, Component | undefined>();

  constructor(private readonly around: Surroundings) {}

  /** No other level is loaded, so none can fail this one or slow it down: it is its own next one, and the list has no photos. */
  keepToOneLevel(): void {
    this.isAlone = true;
    GlobalData.getNextLevelId = (id) => GlobalData.gmData.level[id - 1] ?? null;
  }

  /** Counts what is being loaded. */
  watch(source: BundleSource): BundleSource {
    const counted = async <T>(work: Promise<T>): Promise<T> => {
      this.loading++;
      try {
        return await work;
      } finally {
        this.loading--;
      }
    };
    net.code = counted;
    return {
      open: async (name, bytes) =>
        this.isAlone && name === GameResourcesPath.HomeImage ? emptyFile() : counted(source.open(name, bytes)),
      loadDeferred: (...args) => counted(Promise.resolve(source.loadDeferred?.(...args))),
      restorePictures: (...args) => counted(Promise.resolve(source.restorePictures?.(...args))),
      freePictures: (...args) => source.freePictures?.(...args),
      close: (...args) => source.close?.(...args),
    };
  }

  async frame(): Promise<void> {
    do await this.around.breathe();
    while (this.loading > 0);
    game.step(1 / RATE);
    this.frames++;
  }

  level(): Node | null {
    return this.theOne(Game)?.gamelayout.children[0] ?? null;
  }

  closed(): boolean {
    return [this.theOne(LockScreen)?.locknode, this.theOne(LoadHeiPing)?.heibg].some((n) => n?.shown);
  }

  /** The component of a class of which the game has one. It is asked for in every frame, and looked for only when it is gone. */
  private theOne<T extends Component>(type: new () => T): T | undefined {
    const known = this.known.get(type) as T | undefined;
    if (known?.isValid && known.node.isIn(game.world.root)) return known;
    const [found] = game.world.root.all(type);
    this.known.set(type, found);
    return found;
  }

  async shot(name: string): Promise<void> {
    await this.around.shot?.(name);
  }
  async aim(thing: Node): Promise<void> {
    await this.around.aim?.(thing);
  }

  /** From the loading bar to the home screen. */
  async toHome(): Promise<void> {
    if (!(await startGame())) throw new Error('the loading scene did not load');
    await this.until(() => game.scenes.name === GameResourcesPath.Home_Scene, 'the home screen does not come');
    await this.until(() => GlobalData.home_load && !this.closed(), 'the home screen stays covered');
  }

  async toLevel(id: number): Promise<void> {
    const { length } = GlobalData.gmData.level;
    if (!(id >= 1 && id <= length))
      throw new Error(`there is no level ${id}: they go from 1 to ${length} (LEVELS in data/levels.ts)`);
    GlobalData.curGameLevelId = id - 1;
    if (!(await ResourcesMag.instance.audoLoadImage(id - 1))) throw new Error(`level ${id} does not load`);
    await game.scenes.load(GameResourcesPath.GAME_Scene);
    await this.until(() => this.level() !== null, `level ${id} does not appear`);
    this.frames = 0;
    await this.until(() => !this.closed(), `level ${id} stays covered`);
  }

  /** Plays a level's walkthrough, from the home screen or another level. Gives the seconds until it was won. */
  async win(id: number): Promise<number> {
    game.random = seeded(1); // the same game, whatever was played before
    await this.toLevel(id);
    return this.winHere();
  }

  /** From a level that is won to the next, by the button of the success popup or of the level's own last page. */
  async toNext(): Promise<void> {
    const old = this.level();
    const button = this.endView()?.children.find(({ name }) => NEXT.includes(name));
    game.random = seeded(1);
    await new Hand(this).tap(button ?? '跳/下一关');
    await this.until(() => this.level() !== old, 'the next level does not appear');
    this.frames = 0;
    for (let i = 0; i < RATE / 4; i++) await this.frame(); // it is locked only after a moment
    await this.until(() => !this.closed(), 'the next level stays covered');
  }

  /** Plays the walkthrough of the level that has just begun. Gives the seconds until it was won. */
  async winHere(): Promise<number> {
    const walk = await walkOf(GlobalData.curGameLevelId + 1);
    await this.shot('start');
    try {
      await walk(new Hand(this));
    } catch (thrown) {
      const error = thrown as Error;
      await this.shot('failed');
      const early = this.won() ? 'won already, but the walkthrough goes on: ' : '';
      error.message = `${early}${error.message}${this.situation()}`;
      throw error;
    }
    const { needMoney = 0 } = (this.level()?.components[0] ?? {}) as Partial<DebtLevel>;
    const owed = needMoney > 0 ? `: ${needMoney} is still owed` : '';
    await this.until(() => this.won(), `the walkthrough has ended, but the level is not won${owed}`);
    const seconds = this.frames / RATE;
    for (let i = 0; i < RATE; i++) await this.frame();
    await this.shot('won');
    return seconds;
  }

  /** The success popup is open, or the level's own last page. */
  won(): boolean {
    return PopupMag.instance.nowpops.includes(GameResourcesPath.gamesucess) || this.endView() !== undefined;
  }
  /** The level's own last page, or the menu "alertNext" on which a show ends, while it shows. */
  endView(): Node | undefined {
    return this.level()?.children.find((node) => node.active && (node.get(LastPage) || node.name === 'alertNext'));
  }

  /** What the player has before him, for complaints. */
  situation(): string {
    const { nowpops } = PopupMag.instance;
    const level = this.level();
    const names = [...new Set(level ? inSight(game, level).map(({ name }) => name) : [])];
    const lines = [nowpops.length && `open: ${nowpops.join(', ')}`, names.length && `in sight: ${names.join(' ')}`];
    return lines.map((line) => (line ? `\n    ${line}` : '')).join('');
  }

  private async until(holds: () => boolean, complaint: string): Promise<void> {
    for (let left = PATIENCE * RATE; !holds(); left--) {
      if (left <= 0) throw new Error(`${complaint}${this.situation()}`);
      await this.frame();
    }
  }
}

/** Chance that is the same in every run. */
export function seeded(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}
