/** Starts the game in a browser page. */
import { Assets, ForgivingStorage, game } from '#engine';
import { FetchedBundles } from '#engine/view/bundles.ts';
import { Display } from '#engine/view/display.ts';
import { setDownloadTimeout, TimeoutError, withTimeout } from '#engine/view/load.ts';
import { fetchWhole } from '#engine/view/page/fetch.ts';
import { platform } from '#platform';
import { net } from '#script/control/platform/http.ts';
import { startGame } from '#script/loading/startGame.ts';
import type { Page } from './notices.ts';

/** Says what the game can't. */
const { stickerAlbum: page } = window as unknown as { stickerAlbum: Page };

/** Waits for an `import()`. One that hangs would hold its connection for good, and only `stop` ends it. */
async function code<T>(coming: Promise<T>): Promise<T> {
  const before = page.scripts.length;
  try {
    const module = await withTimeout(() => coming, stop);
    if (!Object.keys(module as object).length) throw new Error('this code is empty');
    page.codeWorks();
    return module;
  } catch (error) {
    if (!(error instanceof TimeoutError)) await page.codeFails(before);
    throw error;
  }
}

async function start(): Promise<void> {
  page.codeWorks();
  if (import.meta.env.PROD) setDownloadTimeout(15_000); // the dev server makes a bundle while the page waits for it
  const audio = platform.audio();
  const assets = new Assets(new FetchedBundles(audio, { indexes: page.indexes, gone: page.fileIsGone }));
  game.reset({ assets, audio, storage: new ForgivingStorage(platform.storage) });
  Object.assign(net, { fetch: fetchWhole, code, offerReload: page.offerReload } satisfies Partial<typeof net>);
  const started = startGame();
  const display = await Display.open(game, 0xe9dcc9).catch(console.error); // the page's own colour
  if (!display) return page.show('browser');
  if (!(await started)) {
    if (!(await page.offerReload(() => true))) page.show('offline');
    return;
  }
  display.watchContextLoss(
    () => page.show('blind'),
    () => page.hide(),
  );
  game.step(0); // the loading scene sets to work, and the first drawing takes a while
  display.draw();
  document.body.classList.remove('waiting'); // until now the page has shown a still picture of the loading scene
  page.hide();
  display.run();
}

start().catch((error) => {
  page.show('broken');
  throw error;
});
