/*
 * Plays the level once: a tap on a correct character first, then the seven wrong ones, with 急 kept
 * for last.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('尊');
  await p.wait(0.4);
  await p.shot('miss');
  await p.tap('步');
  await p.wait(0.5);
  await p.shot('first');
  for (const wrong of ['惯', '矛', '声', '径', '励']) {
    await p.tap(wrong);
    await p.wait(0.4);
  }
  await p.shot('six');
  await p.tap('急');
  await p.wait(0.3);
  await p.shot('last');
});
