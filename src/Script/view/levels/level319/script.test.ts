/*
 * Plays four sets of choices through the whole level and checks how each ends, when, and what was
 * heard last.
 */
import { expect, test } from 'vitest';
import type { Level_319 } from '#script/view/levels/level319/script.ts';
import { dared, solve } from '#test/kinds/stories.ts';
import { run, touch } from '#test/playing.ts';
import { until } from '#test/waiting.ts';

test.each([
  ['A', 'restart', 3.5, '老人笑'],
  ['BAA', 'restart', 2.5, '惨叫声'],
  ['BBB', 'restart', 3.5, '惨叫声'],
  ['BAB', 'open gamesucess', 9, '老婆，那天多亏了有你。'],
])('the rider who chooses %s comes to "%s" after %d s', async (choices, end, seconds, last) => {
  const { level, events, log } = await dared<Level_319>(319, 2.7);
  touch(level, 'alertTX/bg');
  for (const choice of choices) {
    // Longer than the slowest change of door, 5 seconds after helping the second customer.
    run(5.5);
    touch(level, '敲门');
    run(2.6);
    solve(level);
    run(2.1);
    touch(level, `btns/选择${choice}`);
  }
  // Zero digits allow a difference of just under half a second.
  expect(until(() => events.length > 0)).toBeCloseTo(seconds, 0);
  expect(log.slice(-2)).toEqual([last, end]);
});
