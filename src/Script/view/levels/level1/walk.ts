/*
 * Plays the level from start to parade and takes pictures on the way, with one wrong character at
 * the outset.
 */
import { walk } from '#workbench';
import { riddles } from './data.ts';

export default walk(async (p) => {
  await p.drag('呆', 'gameContent');
  await p.wait(0.8);
  for (const answer of Object.keys(riddles)) {
    if (answer !== '咬') await p.shot(answer);
    await p.drag(answer, 'gameContent');
    await p.wait(0.3);
    if (answer === '咬') await p.shot('right');
    // Together with the 0.3 before it, this outlasts the 1.4 seconds for which a solved character
    // is shown.
    await p.wait(1.6);
  }
  await p.wait(0.3);
  await p.shot('parade');
});
