/** A level without the way to it: npm start, then tools/try/?314. It comes back by itself after every change. */
import { Assets, game } from '#engine';
import { FetchedBundles } from '#engine/view/bundles.ts';
import { Page } from '#engine/view/page.ts';
import { WebAudio } from '#engine/view/web-audio.ts';
import { breathe } from '../workbench/breathe.ts';
import { Run } from '../workbench/run.ts';

const id = Number(location.search.slice(1)) || 314;
document.title = `level ${id}`;
const run = new Run({ breathe });
const audio = new WebAudio();
game.reset({ assets: new Assets(run.watch(new FetchedBundles(audio))), audio });
const page = await Page.open(game, document.querySelector('#game') as HTMLElement, 0xe9dcc9);
await run.toHome();
await run.toLevel(id);
page.run();
