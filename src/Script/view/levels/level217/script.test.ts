/*
 * Plays the level through drops written as a character followed by the name of its point, and
 * checks the changing reach of 火 and the timing of the ending.
 */
import { expect, test } from 'vitest';
import { greyScene } from '#test/kinds/loose.ts';
import { run } from '#test/playing.ts';

// At 60 beside 长明灯1 the drop fails while 灵烛1 and 香炉 are open, where the reach is 50, and holds
// once both have their 火 and it grows to 100.
test.each([
  ['花灵花', '火长明灯1', 60, false],
  ['火灵烛1 火香炉', '火长明灯1', 60, true],
])('after %s: %s, %i beside it, stays: %s', async (before, move, dx, stays) => {
  const { drop, dropAll } = await greyScene(217);
  dropAll(before);
  expect(drop(move, dx)).toBe(stays);
});

test('it waits for its last line and plays its end before it is won', async () => {
  const { log, dropAll } = await greyScene(217);
  dropAll('花灵花 照遗照 布孝布1 布孝布2 火灵烛1 虫灵烛2 火香炉 户香炉');
  dropAll('火长明灯1 丁长明灯2 木棺材 官棺材 木柚子 由柚子 木柿子 市柿子 果苹果');
  // The win has to fall between 12.8 and 13.2 seconds: 13 is what finish gives for an after of 2
  // and a delayTime of 7.
  run(12.8);
  expect(log).toContain('见棺发财大吉大利');
  expect(log).not.toContain('open gamesucess');
  run(0.4);
  expect(log).toContain('open gamesucess');
});
