/** Starts the game in a browser page. */
import { Assets, ForgivingStorage, game, OUTDATED } from '#engine';
import { FetchedBundles } from '#engine/view/bundles.ts';
import { Display } from '#engine/view/display.ts';
import { giveUpAfter, unlessStalled } from '#engine/view/load.ts';
import { fetchWhole } from '#engine/view/page/fetch.ts';
import { platform } from '#platform';
import { net } from '#script/control/platform/http.ts';
import { startGame } from '#script/loading/startGame.ts';

/** Shows one of the notices of index.html, which offer to load the page again; null takes it away. */
declare function notice(kind: 'broken' | 'offline' | 'browser' | 'outdated' | 'blind' | null): void;

/** Without the net, loading the page again would leave the player with no game at all. */
async function offerNewVersion(): Promise<void> {
  const answer = await fetchWhole(location.href, 'no-store').catch(() => null);
  if (answer?.ok) notice('outdated');
}

async function start(): Promise<void> {
  if (import.meta.env.PROD) giveUpAfter(15_000); // the dev server makes a bundle while the page waits for it
  const audio = platform.speakers();
  const assets = new Assets(new FetchedBundles(audio));
  game.reset({ assets, audio, storage: new ForgivingStorage(platform.storage) });
  game.events.on(OUTDATED, offerNewVersion);
  Object.assign(net, { fetch: fetchWhole, code: unlessStalled });
  const started = startGame();
  const display = await Display.open(game, 0xe9dcc9).catch(console.error); // the page's own colour
  if (!display) return notice('browser');
  if (!(await started)) return notice('offline');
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
