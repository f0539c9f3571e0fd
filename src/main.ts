/** Starts the game in a browser page. */
import { Assets, game, type KeyValueStorage, MemoryStorage } from '#engine';
import { FetchedBundles } from '#engine/view/bundles.ts';
import { Page } from '#engine/view/page.ts';
import { WebAudio } from '#engine/view/web-audio.ts';
import { startGame } from '#script/loading/startGame.ts';

/** A browser may refuse to keep anything. */
function storage(): KeyValueStorage {
  try {
    return localStorage;
  } catch {
    return new MemoryStorage();
  }
}

const audio = new WebAudio();
game.reset({ assets: new Assets(new FetchedBundles(audio)), audio, storage: storage() });
const box = document.querySelector('#game') as HTMLElement;
const started = startGame();
const page = await Page.open(game, box, 0xe9dcc9); // the page's own colour
page.run();
if (!(await started)) {
  box.textContent = '网络开小差了，点一下再试试';
  box.addEventListener('click', () => location.reload());
}
