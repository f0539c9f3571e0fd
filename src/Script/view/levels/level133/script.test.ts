/*
 * Checks that the fireworks wait until both the banner and the couplet are unwrapped, in either
 * order, by counting the bangs in the log.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, ready, run, touch } from '#test/playing.ts';

/**
 * One unit past the 150 the swipe asks for; -149 in the cases falls short.
 */
const BANNER = ['横幅盖', -151, 0] as const;
/**
 * Likewise just past 100, with -99 as the failing neighbour.
 */
const COUPLET = ['对联盖右', 0, -101] as const;

test.each([
  [[BANNER, ['对联盖左', 0, -99] as const], 0],
  [[['横幅盖', -149, 0] as const, COUPLET], 0],
  [[BANNER, COUPLET], 3],
  [[COUPLET, BANNER], 3],
])('the pulls %j set off %i fireworks', async (pulls, bangs) => {
  const { level, log } = await ready<FindPicture>(133);
  touch(level, '调解书');
  touch(level, 'otherView');
  for (const [cover, dx, dy] of pulls) touch(level, cover, beside(level.part(cover), dx, dy));
  // The last bang comes 1 second after the unveiling, so 1.1 takes in all three.
  run(1.1);
  expect(log.slice(1)).toEqual(Array(bangs).fill('烟花'));
});
