/*
 * Plays the level to its end, stopping for screenshots at the bowl, the settlement, the covers,
 * the fireworks and the letter.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['猿告', '贝告', '冤大头', '狮爷']) await p.tap(odd);
  await p.tap('金钵');
  // The guest is let out at 0.5 and the bowl returns at 1.5, so 1.2 catches her in flight with the
  // light on.
  await p.wait(1.2);
  await p.shot('bowl');
  await p.tap('调解书');
  await p.wait(0.5);
  await p.shot('peace');
  await p.tap('otherView');
  await p.shot('covers');
  // Both pulls go 10 beyond their limits of 150 and 100. One strip is enough, as the other comes
  // off with it.
  await p.swipe('横幅盖', -160, 0);
  await p.swipe('对联盖左', 0, -110);
  await p.wait(1.2);
  await p.shot('fireworks');
  // Hidden until the bowl has settled, which the waits so far have covered.
  await p.tap('家书');
  await p.wait(0.5);
  await p.shot('letter');
  await p.tap('otherView');
  for (const odd of ['白吃白住', '横幅', '春联', '明镜高悬', '围观群粽', '罐罐相护']) await p.tap(odd);
});
