/** Answers that come out only after the right steps. */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { swipe } from '#test/finds.ts';
import { play, run, touch } from '#test/playing.ts';

test('170: the second tap on the clock brings the vampire, and ticks after the chime', async () => {
  const { level, heard } = await play<FindPicture>(170);
  touch(level, '钟');
  expect(level.part('吸血鬼').active).toBe(false);
  touch(level, '钟');
  // The second tap plays the chime before its own tick, so the order of the sounds matters here.
  expect([level.part('吸血鬼').active, heard]).toEqual([true, ['时钟', '12点报时', '时钟']]);
});

// The coffin needs three swipes of more than about 50 to the left: the two of 60 count, while the
// 49 and the 60 to the right don't, so -51 is the third. The tiger needs just one swipe, longer
// than about 80.
test.each([
  [170, '棺材', '懒鬼', [-60, -60, -49, 60], -51],
  [188, '老虎', '纸老虎', [79], 81],
])('%i: %s hides %s until the last swipe', async (n, cover, answer, tooLittle, enough) => {
  const { level } = await play<FindPicture>(n);
  const pull = (dx: number): boolean => {
    // Starts each time from where the cover is now, since earlier swipes may have moved it.
    swipe(level.part(cover).toWorld(), [dx, 0]);
    return level.part(answer).active;
  };
  expect(tooLittle.map(pull)).not.toContain(true);
  expect(pull(enough)).toBe(true);
});

test('210: a finger that slips on a door finds nothing through it', async () => {
  const { level } = await play<FindPicture>(210);
  // Starts over the one behind the door and slips by 12, too far for a tap, so the door must stay
  // shut and keep him covered.
  swipe(level.part('马桶').toWorld(), [12, 0]);
  run(0.3);
  expect([level.part('关门1').active, level.answerNum]).toEqual([true, 0]);
});

test('210: the win waits for no line', async () => {
  const { level, told } = await play<FindPicture>(210);
  level.answerCount = 1;
  // Stands for a long line still being spoken. The win arrives within 2.1 s, so it can't have
  // waited for these 8 s.
  level.delayTime = 8;
  touch(level, '肥皂');
  run(2.1);
  expect(told).toContain('open gamesucess');
});
