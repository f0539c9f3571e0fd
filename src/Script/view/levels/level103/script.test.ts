/*
 * Plays level 103 up to its window and checks that the order of the swipes matters. Six finds
 * bring the window, and after that the test swipes at wrong and right moments and lets game time
 * run between them.
 */
import { expect, test } from 'vitest';
import { strokes } from '#test/kinds/strokes.ts';
import { finger, run } from '#test/playing.ts';

test('the window listens to a swipe down first, and then to the sides', async () => {
  const { level, large, write } = await strokes(103);
  // Six finds, as many as textMap asks for. '百346' becomes the strokes 百3, 百4 and 百6.
  for (const set of ['百3456', '百346', '叶45', '叶12345', '百23456', '百123456'])
    write(...[...set.slice(1)].map((n) => set.charAt(0) + n));
  const window = level.node.child('窗户');
  const swipe = (x: number, y: number): void => {
    const from = window.toWorld();
    finger(window, { x: from.x + x, y: from.y + y });
  };
  expect([window.active, large('窗').active]).toEqual([true, false]);
  // Too early: before nightfall a swipe to the side must not count.
  swipe(150, 0);
  swipe(0, -150);
  // Night has fallen 2.5 seconds after the swipe down, so 3 are enough.
  run(3);
  swipe(-150, 0);
  run(2);
  // Sunset and one curtain make two moves. Had the early swipe counted, this would be the third
  // and 帘 would already show.
  expect(large('帘').active).toBe(false);
  swipe(150, 0);
  run(2);
  expect([window.active, large('帘').active]).toEqual([false, true]);
});
