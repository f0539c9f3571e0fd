/** Starts the game in a mini-game host. */
import '#engine/view/host/globals.ts';
import { Assets, ForgivingStorage, game } from '#engine';
import { besideTheGame, FetchedBundles } from '#engine/view/bundles.ts';
import { Display } from '#engine/view/display.ts';
import { getText } from '#engine/view/host/files.ts';
import { host } from '#engine/view/host/host.ts';
import { surface } from '#engine/view/host/surface.ts';
import { setDownloadTimeout } from '#engine/view/load.ts';
import { platform } from '#platform';
import { net } from '#script/control/platform/http.ts';
import { hostScreen } from '#script/control/platform/tt/hostScreen.ts';
import { safeAreaInsets } from '#script/control/widgets/parts/SafeWidget.ts';
import { settings } from '#script/data/settings.ts';
import { startGame } from '#script/loading/startGame.ts';

/** The bundles on the CDN, each with the name of its index there. The build puts them in: see tools/mini. */
declare const CDN_INDEXES: Record<string, string>;

/** Design units between the notch and the buttons of a screen's first row. */
const ABOVE_BUTTONS = 55;
/** The colour of the screen where the world does not reach. */
const MARGIN = 0x2b2140;

const folderOf = (bundle: string): string =>
  bundle in CDN_INDEXES ? `${settings.cdnUrl}/mini/${bundle}` : besideTheGame(bundle);

async function start(): Promise<void> {
  setDownloadTimeout(15_000);
  const audio = platform.audio();
  const assets = new Assets(new FetchedBundles(audio, { folderOf, indexes: CDN_INDEXES }));
  game.reset({ assets, audio, storage: new ForgivingStorage(platform.storage) });
  net.fetch = async (url) => {
    const { status, text } = await getText(url);
    return { status, text: async () => text, arrayBuffer: () => Promise.reject(new Error('only text comes this way')) };
  };
  surface.headroom = (height) => safeAreaInsets({ height }).top + ABOVE_BUTTONS;
  hostScreen.toWorld = surface.toWorld;
  const [display, started] = await Promise.all([Display.open(game, MARGIN), startGame()]);
  if (!started) throw new Error('the package has no loading scene');
  display.run();
}

start().catch((error) => {
  console.error(error);
  host.showModal({ title: '游戏没能启动', content: '重新打开试试，不行就升级一下客户端', showCancel: false });
});
