/** Starts the game in a browser page. */
import { Assets, ForgivingStorage, game, OUTDATED } from '#engine';
import { FetchedBundles } from '#engine/view/bundles.ts';
import { fetchWhole, giveUpAfter, unlessStalled } from '#engine/view/load.ts';
import { Page } from '#engine/view/page.ts';
import { WebAudio } from '#engine/view/web-audio.ts';
import { net } from '#script/control/platform/http.ts';
import { startGame } from '#script/loading/startGame.ts';

/** Shows one of the notices of index.html, which offer to load the page again; null takes it away. */
declare function notice(kind: 'offline' | 'browser' | 'outdated' | 'blind' | null): void;

/** Without the net, loading the page again would leave the player with no game at all. */
async function offerNewVersion(): Promise<void> {
  const answer = await fetchWhole(location.href, 'no-store').catch(() => null);
  if (answer?.ok) notice('outdated');
}

if (import.meta.env.PROD) giveUpAfter(15_000); // the dev server makes a bundle while the page waits for it
const audio = new WebAudio();
game.reset({ assets: new Assets(new FetchedBundles(audio)), audio, storage: new ForgivingStorage(() => localStorage) });
game.events.on(OUTDATED, offerNewVersion);
Object.assign(net, { fetch: fetchWhole, code: unlessStalled });
const box = document.querySelector('#game') as HTMLElement;
const started = startGame();
const page = await Page.open(game, box, 0xe9dcc9).catch(console.error); // the page's own colour
if (!page) notice('browser');
else if (!(await started)) notice('offline');
else {
  page.watchCard(
    () => notice('blind'),
    () => notice(null),
  );
  game.step(0); // the loading scene sets to work, and the first drawing takes a while
  page.draw();
  document.body.classList.remove('waiting'); // until now the page has shown a still picture of the loading scene
  notice(null);
  page.run();
}
