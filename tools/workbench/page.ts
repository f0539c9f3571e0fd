/** The page in which `npm run shots` plays: game time goes by hand, and each moment is drawn when it is asked for. */
import { Assets, type BundleBytes, type BundleFile, game, PageView, FRAMES_A_SECOND as RATE } from '#engine';
import { FetchedBundles } from '#engine/view/bundles.ts';
import { Display } from '#engine/view/display.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GlobalData, type LevelRow } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';
import { Game } from '#script/view/game/Game.ts';
import { Home } from '#script/view/home/Home.ts';
import { breathe } from './breathe.ts';
import { Hand } from './hand.ts';
import { Run, seeded } from './run.ts';

declare global {
  interface Window {
    /** Given by the tool that opened the page. */
    saveShot(name: string, png: string): Promise<void>;
    /** Loads this file, and calls its own. */
    take(what: string): Promise<string>;
  }
}

const run = new Run({
  breathe,
  shot: async (name) => {
    await net.loadAllPictures();
    await window.saveShot(name, display.photo());
  },
});
/** Refuses bundles when told to, as a bad net does. */
class Net extends FetchedBundles {
  readonly refused = new Set<string>();
  /** Bundles that no picture will show: decoding them takes longer than playing a level. */
  unseen = ['Loading', 'Home'];
  private readonly files = new Map<string, BundleFile>();
  override async open(name: string, bytes?: BundleBytes): Promise<BundleFile> {
    if (this.refused.has(name)) throw new Error('refused');
    const file = await super.open(name, bytes);
    await this.loadDeferred(name, file); // at once: another tool may soon build the bundle anew
    this.files.set(name, file);
    return file;
  }
  protected override isLate(bundle: string): boolean {
    return this.unseen.includes(bundle);
  }
  /** Brings all pictures, those too that a player sees a moment later. */
  async loadAllPictures(): Promise<void> {
    await Promise.all([...this.files].map(([name, file]) => this.restorePictures(name, file)));
  }
}
const net = new Net();
game.reset({ assets: new Assets(run.watch(net)), random: seeded(1) });
const display = await Display.open(game);

const wait = async (seconds: number): Promise<void> => {
  for (let i = 0; i < seconds * RATE; i++) await run.frame();
};

/** The level behind a popup unless another is asked for: answer-303. */
const ANY = 314;
/** Popups of the home screen. All others belong to a level. */
const atHome = ['setting', 'wuxianPower', 'addPower', 'gameAdd', 'gameDingyue', 'resetData', 'gameunlock'];
const openPopup = (name: string, data?: unknown) => PopupMag.instance.open(`prefab/${name}`, data);

/** What can be asked for besides levels; any other name is a popup's. */
const screens: Record<string, (level: number) => Promise<void>> = {
  home: async () => {},
  list: async () => game.scenes.current?.need(Home).openGame(),
  /** The last page of the list. */
  listEnd: async () => {
    await screens.list?.(ANY);
    await wait(1);
    const pages = new Hand(run).find('pageView').need(PageView);
    pages.turnTo(pages.pageCount - 1, 0);
  },
  /** The home screen with everything that can be switched on. */
  switches: async () => {
    GlobalData.gmConfig.isOpenTiLi = true;
    await game.scenes.load('Home');
    await wait(0.1);
    for (const name of ['关注我', '添加桌面', '订阅', '排行榜']) new Hand(run).find(name).active = true;
  },
  /** The net is gone, at the start and on the way to a level. */
  failure: async () => {
    net.refused.add('Home');
    game.assets.release('Home');
    await game.scenes.load('Loading');
  },
  retry: async (level) => {
    net.refused.add(`level${level}`);
    GlobalData.curGameLevelId = level - 1;
    await game.scenes.load('Game');
    await new Hand(run).waitFor('retry');
  },
  teaser: async (level) => {
    await run.toLevel(level);
    game.scenes.current?.all(Game)[0]?.showHua();
  },
  /** The hint popup with everything unlocked. */
  answer: async (level) => {
    await run.toLevel(level);
    for (const what of [1, 2]) GmData.instance.setLevelTip(`level${level}`, what);
    openPopup('gametip');
  },
  choiceView: async (level) => {
    await run.toLevel(level);
    openPopup('choiceView', { type: 0 });
  },
  gamestart: async (level) => {
    await run.toLevel(level);
    const { id, levelTitle: title, levelTip: leveltext } = GlobalData.gmData.level[level - 1] as LevelRow;
    openPopup('gamestart', { leveldata: { id, title, leveltext, star: 5 } });
  },
};

/** Plays a level, or shows a screen or popup, and gives a line about it. */
export async function take(what: string): Promise<string> {
  if (Number(what)) run.keepToOneLevel();
  else net.unseen = [];
  await run.toHome();
  if (Number(what)) return `won after ${(await run.win(Number(what))).toFixed(1)} s`;
  const [name = '', level = ANY] = what.split('-');
  if (screens[name]) await screens[name](Number(level));
  else {
    if (!atHome.includes(name)) await run.toLevel(Number(level));
    openPopup(name);
  }
  await wait(2);
  await run.shot('');
  return 'drawn';
}
