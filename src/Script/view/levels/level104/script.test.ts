/*
 * Answers one question rightly and one wrongly, and counts the bites that show after each.
 */
import { expect, test } from 'vitest';
import type { Level_104 } from '#script/view/levels/level104/script.ts';
import { answer, quiz } from '#test/kinds/quizzes.ts';
import { finger, run } from '#test/playing.ts';

test('a wrong answer gets a bite, a right one none', async () => {
  const { level } = await quiz<Level_104>(104);
  // A function, so that the bites are counted afresh at each check.
  const bites = () => level.node.child('摊/新包').children.filter(({ active }) => active).length;
  answer(level, true);
  expect(bites()).toBe(0);
  // Lets game time pass before the button to the next question is pressed.
  run(1.4);
  finger(level.nextGameBtn);
  answer(level, false);
  expect(bites()).toBe(1);
});
