/** Starts the game in a browser page. */
import { Assets, ForgivingStorage, game } from '#engine';
import { FetchedBundles } from '#engine/view/bundles.ts';
import { Display } from '#engine/view/display.ts';
import { giveUpAfter, Stalled, unlessStalled } from '#engine/view/load.ts';
import { fetchWhole } from '#engine/view/page/fetch.ts';
import { platform } from '#platform';
import { net } from '#script/control/platform/http.ts';
import { startGame } from '#script/loading/startGame.ts';

/** Shows one of the notices of index.html, which offer to load the page again; null takes it away. */
declare function notice(kind: 'broken' | 'offline' | 'browser' | 'outdated' | 'slow' | 'blind' | null): void;
/** The names of the bundles' indexes: the build writes them into the page, and the dev server calls each the same. */
const { indexes } = window as { indexes?: Record<string, string> };

async function serverAnswers(): Promise<boolean> {
  const page = await fetchWhole(location.href, 'no-store').catch(() => null);
  return Boolean(page?.ok);
}

/** Offers to load the page again; not without the net, when that would leave the player with no game at all. */
async function offer(kind: 'outdated' | 'slow'): Promise<boolean> {
  const offered = await serverAnswers();
  if (offered) notice(kind);
  return offered;
}

/** Something of this version is gone, and the player has not been told. */
let isOutdated = false;
async function offerNewStart(): Promise<boolean> {
  const offered = isOutdated && offer('outdated');
  isOutdated = false;
  return offered;
}

/** Browsers do not tell why code has not come, and some ask for it only once. */
async function code<T>(coming: Promise<T>): Promise<T> {
  try {
    return await unlessStalled(coming);
  } catch (error) {
    if (error instanceof Stalled) void offer('slow');
    else if (await serverAnswers()) isOutdated = true;
    throw error;
  }
}

async function start(): Promise<void> {
  if (import.meta.env.PROD) giveUpAfter(15_000); // the dev server makes a bundle while the page waits for it
  const audio = platform.speakers();
  const gone = () => void (isOutdated = true);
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
