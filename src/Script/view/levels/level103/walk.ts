/*
 * Plays the whole level in the workbench and takes a picture at each stage of the window. The
 * waits are fitted to the script's timings and must change with them.
 */
import { find, pick } from '#script/view/kinds/PickStrokes/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await find(p, '叶 1 2 3', '百 2 3 4 5 6', '叶 4 5');
  // Picked without committing, so that the strokes of the sun can be photographed first.
  await pick(p, '窗 9 10 11');
  await p.shot('sun');
  await p.tap('commitBtn');
  // The fifth and sixth finds; the sixth opens the window.
  await find(p, '窗 6 7 8 9 10 11 12', '窗 1 2 3 4 5 6 7 8 9 10 11 12');
  await p.wait(0.7);
  await p.shot('window');
  await p.swipe('窗户', 0, -140);
  await p.wait(1.3);
  await p.shot('sunset');
  // With the 1.3 before, this makes 2.8 seconds, past the 2.5 at which the side swipes begin to
  // count.
  await p.wait(1.5);
  await p.shot('night');
  await p.swipe('窗户', 140, 0);
  await p.swipe('窗户', -140, 0);
  // The curtains take a second, so this catches them on their way.
  await p.wait(0.6);
  await p.shot('curtains');
  await p.waitFor('帘');
  await p.shot('drawn');
  await find(p, '帘 1 2 3 4 5 6 7 8', '帘 6 7 8', '帘 1 2 3 4 5', '百 3 4 5 6', '百 1 2 3 4 6', '帘 1 3 6 7 8');
});
