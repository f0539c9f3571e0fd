/*
 * Checks that the man's mood follows the glass and that the verdict holds back until the current
 * line is over.
 */
import { expect, test } from 'vitest';
import { Skeleton } from '#engine';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { inspect } from '#test/kinds/finds.ts';
import { ready, run } from '#test/playing.ts';

test('the glass unnerves him, and the check waits for what is being said', async () => {
  const { level, log } = await ready<DebtLevel>(267);
  inspect(level, '男1');
  expect(level.part('男生').need(Skeleton).animation).toBe('daiji3');
  for (const name of ['二手鲜花', '保镖老爸']) level.OnAnswer(level.part(name));
  // The second answer replaces the delay of the first, so the wait comes from the last clue alone.
  const waits = 1 + Math.floor(level.delayTime);
  level.NowCheck();
  expect(waits).toBe(1 + Math.floor(level.lengthOf(level.clue.str)));
  const last = level.priceDataMap.失败?.str;
  // Stops 0.1 seconds short of the verdict; the next run goes 0.1 past it.
  run(waits - 0.1);
  expect(log).not.toContain(last);
  run(0.2);
  expect(log.at(-1)).toBe(last);
});
