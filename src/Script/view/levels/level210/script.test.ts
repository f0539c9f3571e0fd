/*
 * Plays the level with simulated taps and clock steps to pin down how the doors behave over time.
 * Where the clock is checked, a tap on the empty spot goes first, so that the free tap is used up
 * before the ones that matter.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, run, shown, swipe, touch } from '#test/playing.ts';

/** A place with nothing to be found: the first tap is free and starts the clock. */
const bare = { x: 375, y: 1200 };

test.each([
  ['关门1', '马桶'],
  ['关门3', '高跟鞋'],
  ['关门4', '狗撒尿'],
])('the tap that opens %s neither finds %s nor costs time', async (door, who) => {
  const { level } = await ready<FindPicture>(210);
  touch(level, bare);
  touch(level, door);
  touch(level, who);
  // The open door still covers what is behind it, so the tap is refused, yet it is not charged as
  // a miss.
  expect([level.answerNum, level.timeDie]).toEqual([0, 120]);
  // 0.25 is just past the 0.2 seconds after which the script hides the open door.
  run(0.25);
  touch(level, who);
  expect(level.answerNum).toBe(1);
});

test('one door shuts again, as often as it is opened', async () => {
  const { level, log } = await ready<FindPicture>(210);
  touch(level, bare);
  for (const _ of 'ab') {
    touch(level, '关门2');
    expect(shown(level, '关门2', '开门2')).toEqual([false, true]);
    run(1.1);
    expect(shown(level, '关门2', '开门2')).toEqual([true, false]);
  }
  expect(log).toEqual(['女声', '女声']);
  // Two rounds of 1.1 seconds make 2.2, and the clock has dropped by the two whole ones.
  expect(level.timeDie).toBe(118);
});

test('a finger that slips on a door finds nothing through it', async () => {
  const { level } = await ready<FindPicture>(210);
  // The finger moves 12 while it is down, so this must not count as a tap on the door in front.
  swipe(level.part('马桶'), 12);
  run(0.3);
  expect([level.part('关门1').active, level.answerNum]).toEqual([true, 0]);
});

test('the win waits for no line', async () => {
  const { level, events } = await ready<FindPicture>(210);
  level.answerCount = 1;
  level.delayTime = 8;
  touch(level, '肥皂');
  run(2.1);
  expect(events).toContain('open gamesucess');
});
