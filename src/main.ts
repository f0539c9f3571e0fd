/** Starts the game in a browser page. */
import { Assets, ForgivingStorage, game } from '#engine';
import { FetchedBundles } from '#engine/view/bundles.ts';
import { Display } from '#engine/view/display.ts';
import { giveUpAfter, Stalled, unlessStalled } from '#engine/view/load.ts';
import { fetchWhole } from '#engine/view/page/fetch.ts';
import { platform } from '#platform';
import { net } from '#script/control/platform/http.ts';
import { startGame } from '#script/loading/startGame.ts';

type Notice = 'broken' | 'offline' | 'browser' | 'outdated' | 'slow' | 'blind';
/** Shows one of the notices of index.html, which offer to load the page again; null takes it away. */
declare function notice(kind: Notice | null): void;
/** The names of the bundles' indexes: the build writes them into the page, and the dev server calls each the same. */
const { indexes } = window as { indexes?: Record<string, string> };

/** What has failed since the last offer, if only loading the page again mends it. */
let trouble: Notice | null = null;

/** A browser asks for code only once, and does not tell why it has not come. */
async function code<T>(coming: Promise<T>): Promise<T> {
  try {
    return await unlessStalled(coming);
  } catch (error) {
    trouble = error instanceof Stalled ? 'slow' : 'outdated';
    throw error;
  }
}

/** Without the net, loading the page again would leave the player with no game at all. */
async function offerNewStart(): Promise<boolean> {
  const kind = trouble;
  trouble = null;
  if (!kind || !(await fetchWhole(location.href, 'no-store').catch(() => null))?.ok) return false;
  notice(kind);
  return true;
}

async function start(): Promise<void> {
  if (import.meta.env.PROD) giveUpAfter(15_000); // the dev server makes a bundle while the page waits for it
  const audio = platform.speakers();
  const gone = () => void (trouble = 'outdated');
  const assets = new Assets(new FetchedBundles(audio, { indexes, gone }));
  game.reset({ assets, audio, storage: new ForgivingStorage(platform.storage) });
  Object.assign(net, { fetch: fetchWhole, code, offerNewStart });
  const started = startGame();
  const display = await Display.open(game, 0xe9dcc9).catch(console.error); // the page's own colour
  if (!display) return notice('browser');
  if (!(await started)) {
    if (!(await offerNewStart())) notice('offline');
    return;
  }
  display.watchCard(
    () => notice('blind'),
    () => notice(null),
  );
  game.step(0); // the loading scene sets to work, and the first drawing takes a while
  display.draw();
  document.body.classList.remove('waiting'); // until now the page has shown a still picture of the loading scene
  notice(null);
  display.run();
}

start().catch((error) => {
  notice('broken');
  throw error;
});
