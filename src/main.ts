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

/** The page shows a still picture of the loading scene until the game can draw it. */
const showGame = (): void => document.body.classList.remove('waiting');

function apologise(box: HTMLElement, text: string): void {
  const sorry = Object.assign(document.createElement('div'), { className: 'sorry', textContent: text });
  box.replaceChildren(sorry);
  box.addEventListener('click', () => location.reload());
  showGame();
}

const audio = new WebAudio();
game.reset({ assets: new Assets(new FetchedBundles(audio)), audio, storage: storage() });
const box = document.querySelector('#game') as HTMLElement;
const started = startGame();
const page = await Page.open(game, box, 0xe9dcc9).catch(console.error); // the page's own colour
if (!page) apologise(box, '这个浏览器画不出游戏，换一个试试');
else if (!(await started)) apologise(box, '网络开小差了，点一下再试试');
else {
  game.step(0); // the loading scene sets to work, and the first drawing takes a while
  page.draw();
  showGame();
  page.run();
}
