/** Starts the game in a browser page. */
import { Assets, ForgivingStorage, game } from '#engine';
import { FetchedBundles } from '#engine/view/bundles.ts';
import { Display } from '#engine/view/display.ts';
import { giveUpAfter, Stalled, unlessStalled } from '#engine/view/load.ts';
import { fetchWhole } from '#engine/view/page/fetch.ts';
import { platform } from '#platform';
import { net } from '#script/control/platform/http.ts';
import { startGame } from '#script/loading/startGame.ts';

/** What a new start may mend: a file is gone, code has not come in time or is of no use. */
type Trouble = 'gone' | 'slow' | 'stuck';
/** Shows a notice of index.html, which offers to load the page again; null takes it away. False if there is none. */
declare function notice(kind?: Trouble | 'broken' | 'offline' | 'browser' | 'outdated' | 'blind' | null): boolean;
/** The trouble itself or a new version; nothing if the server does not answer, when a new start would end the game. */
declare function causeOf(kind: Trouble): Promise<Trouble | 'outdated' | undefined>;
/** The names of the bundles' indexes: the build writes them into the page, and the dev server calls each the same. */
const { indexes } = window as { indexes?: Record<string, string> };

/** What the player has not been told. */
let trouble: Trouble | null = null;
async function offerNewStart(isWanted: () => boolean): Promise<boolean> {
  const kind = trouble;
  trouble = null;
  if (!kind) return false;
  const offered = causeOf(kind).then((cause) => !isWanted() || notice(cause));
  return kind !== 'slow' && offered; // who has waited for so long hears at once that it has failed
}

/** Browsers do not tell why code has not come, and some ask for it only once. */
async function code<T>(coming: Promise<T>): Promise<T> {
  try {
    const module = await unlessStalled(coming);
    if (trouble !== 'gone') trouble = null; // what did not come was not needed
    return module;
  } catch (error) {
    if (error instanceof Stalled) trouble = 'slow';
    else if (await causeOf('stuck')) trouble = 'stuck';
    throw error;
  }
}

async function start(): Promise<void> {
  if (import.meta.env.PROD) giveUpAfter(15_000); // the dev server makes a bundle while the page waits for it
  const audio = platform.speakers();
  const gone = () => void (trouble ??= 'gone');
  const assets = new Assets(new FetchedBundles(audio, { indexes, gone }));
  game.reset({ assets, audio, storage: new ForgivingStorage(platform.storage) });
  Object.assign(net, { fetch: fetchWhole, code, offerNewStart });
  const started = startGame();
  const display = await Display.open(game, 0xe9dcc9).catch(console.error); // the page's own colour
  if (!display) return void notice('browser');
  if (!(await started)) {
    if (!(await offerNewStart(() => true))) notice('offline');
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
