/** A level without the way to it: npm start, then tools/try/?314. It comes back by itself after every change. */
import { Assets, game } from '#engine';
import { FetchedBundles } from '#engine/view/bundles.ts';
import { Display } from '#engine/view/display.ts';
import { platform } from '#platform';
import { breathe } from '../workbench/breathe.ts';
import { Run } from '../workbench/run.ts';

const id = Number(location.search.slice(1)) || 314;
document.title = `level ${id}`;
const run = new Run({ breathe });
const audio = platform.audio();
game.reset({ assets: new Assets(run.watch(new FetchedBundles(audio))), audio });
const display = await Display.open(game, 0xe9dcc9);
try {
  await run.toHome();
  await run.toLevel(id);
} catch (error) {
  document.querySelector('#game')!.textContent = String(error);
  throw error; // the console says where
}
display.run();
