/*
 * Plays level 234 without a screen and checks its three special rules: the ticket that opens the
 * platform, the taps that lead out of it, and the push on the tricycle. Each test starts a fresh
 * level, and a timeDie still at 999 shows that nothing was counted as a miss.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, ready, run, shown, swipe, touch } from '#test/playing.ts';

test('the ticket is found before it opens the station, which a bare spot leaves and its button, both for free', async () => {
  const { level, log } = await ready<FindPicture>(234);
  level.gameStartFlag = true;
  // The first drag ends on the entrance and still only finds the ticket. The platform needs a
  // second one.
  touch(level, '车票', '进站口');
  expect([level.answerNum, ...shown(level, '蒙版')]).toEqual([1, false]);
  for (const exit of ['蒙版', 'closeBtn']) {
    touch(level, '车票', '进站口');
    expect(shown(level, '月台', '春运')).toEqual([true, false]);
    touch(level, exit);
    expect(shown(level, '月台', '春运', '请注意倒车')).toEqual([false, true, false]);
    expect(level.timeDie).toBe(999);
  }
  // The platform was entered twice, but the train is announced on the first visit only.
  expect(log.filter((sound) => sound === '列车到站')).toHaveLength(1);
});

test('on the platform a tap on the board, a train or people does not lead out', async () => {
  const { level } = await ready<FindPicture>(234);
  touch(level, '车票');
  touch(level, '车票', '进站口');
  level.viewport.pan(0, -999); // up to the board
  touch(level, beside(level.part('蒙版'), 0, 695));
  const areas = level.part('站内').children.filter(({ name }) => name.startsWith('垫子'));
  for (const area of areas) touch(level, area);
  // The length check matters: if the areas were renamed, the loop would touch nothing and the test
  // would pass for no reason.
  expect([areas.length > 0, ...shown(level, '蒙版'), level.timeDie]).toEqual([true, true, 999]);
});

// The limit is 50, so 49 and 51 sit on either side of it, and -90 is far enough but goes the wrong
// way.
test.each([
  [49, 0],
  [-90, 0],
  [51, 100],
])('the tricycle pushed %i to the right', async (push, way) => {
  const { level } = await ready<FindPicture>(234);
  const from = level.part('行车记录仪').x;
  touch(level, '三轮车');
  level.viewport.pan(0, 999); // down to the street
  // Pushing twice shows that two pushes of 49 do not add up, and that after one of 51 the second
  // moves nothing further.
  for (let i = 0; i < 2; i++) swipe(level.part('三轮车拖动'), push);
  run(3.1);
  expect(level.part('行车记录仪').x - from).toBeCloseTo(way);
  expect(shown(level, '请注意倒车')).toEqual([way > 0]);
});
