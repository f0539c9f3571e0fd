/*
 * Plays the winning path and takes pictures on the way.
 */
import { findClues } from '#script/view/kinds/StoryScene/clues/walk.ts';
import { walk } from '#workbench';
import { story } from './data.ts';

export default walk(async (p) => {
  await p.tap('是');
  // Longer than the 2 seconds for which the phone page stays.
  await p.wait(2.6);
  await p.shot('orders');
  await p.tap('alertTX/bg');
  for (const [i, chapter] of story.entries()) {
    await p.waitFor(`scene${i + 1}/敲门`);
    await p.wait(0.4);
    await p.shot(`door${i + 1}`);
    await p.tap(`scene${i + 1}/敲门`);
    // The search starts 2.5 seconds after the knock.
    await p.wait(2.9);
    await p.shot(`flat${i + 1}`);
    await findClues(p, chapter, i + 1);
    await p.waitFor('btns');
    await p.shot(`choice${i + 1}`);
    // Only the second customer, index 1, is helped.
    await p.tap(i === 1 ? '选择A' : '选择B');
  }
  // Catches the close-up, which the dark covers at 2.
  await p.wait(1);
  await p.shot('scare');
  // Now 7 seconds after the choice: the newspaper came at 6 and the win is due at 9.
  await p.wait(6);
  await p.shot('news');
});
