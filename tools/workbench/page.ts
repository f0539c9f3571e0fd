/** The page in which `npm run shots` plays: game time goes by hand, and each moment is drawn when it is asked for. */
import { Assets, game } from '#engine';
import { FetchedBundles } from '#engine/view/bundles.ts';
import { Page } from '#engine/view/page.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { Home } from '#script/view/home/Home.ts';
import { RATE } from './hand.ts';
import { Run, seeded } from './run.ts';

declare global {
  interface Window {
    /** Given by the tool that opened the page. */
    saveShot(name: string): Promise<void>;
    take(what: string): Promise<string>;
  }
}

const channel = new MessageChannel();
let breathed = (): void => {};
channel.port2.onmessage = () => breathed();

const run = new Run({
  breathe: () =>
    new Promise((done) => {
      breathed = done;
      channel.port1.postMessage(null);
    }),
  shot: async (name) => {
    page.draw();
    await new Promise((shown) => requestAnimationFrame(() => requestAnimationFrame(shown)));
    await window.saveShot(name);
  },
});
game.reset({ assets: new Assets(run.watch(new FetchedBundles())), random: seeded(1) });
const page = await Page.open(game, document.querySelector('#game') as HTMLElement);

const wait = async (seconds: number): Promise<void> => {
  for (let i = 0; i < seconds * RATE; i++) await run.frame();
};

/** What can be asked for besides levels; any other name is a popup's. */
const screens: Record<string, () => Promise<void>> = {
  home: async () => {},
  list: async () => game.scenes.current?.need(Home).openGame(),
};

/** Plays a level, or shows a screen or popup, and gives a line about it. */
window.take = async (what) => {
  await run.toHome();
  if (Number(what)) return `won after ${(await run.win(Number(what))).toFixed(1)} s`;
  if (screens[what]) await screens[what]();
  else PopupMag.instance.open(`prefab/${what}`);
  await wait(2);
  await run.shot('');
  return 'drawn';
};
document.title = 'ready';
