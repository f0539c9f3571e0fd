/*
 * Plays the level from the first hint to the kick, taking five shots on the way.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  const at = (name: string) => p.beside(name, 0, 0);
  await p.tap(at('口门'));
  await p.wait(0.3);
  await p.shot('heart');
  await p.swipe(at('口门'), 90, 0);
  await p.wait(0.8);
  await p.shot('open');
  await p.swipe(at('女'), -60, -160);
  await p.wait(0.8);
  await p.shot('out');
  // Out of order on purpose: any order must do.
  for (const hair of ['点2', '点1', '点3']) await p.swipe(at(hair), 0, 70);
  await p.tap(at('头'));
  // Outlasts the fade of 1 that brings up the bowed head.
  await p.wait(1.1);
  for (let mark = 1; mark <= 6; mark++) {
    await p.tap(at(`戒疤${mark}`));
    if (mark === 4) await p.shot('marks');
  }
  await p.wait(3.7);
  await p.shot('kick');
});
