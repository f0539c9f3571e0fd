/*
 * Plays the level through taps and checks three rules of the row and the pool on one running
 * level, so each step relies on the one before.
 */
import { expect, test } from 'vitest';
import type { level7 } from '#script/view/levels/level7/script.ts';
import { Answer_level7, answerNode_level7 } from '#script/view/levels/level7/tiles.ts';
import { finger, play, run } from '#test/playing.ts';

test('a gap in the row is filled first, a wrong phrase is built anew, and few characters make a small pool', async () => {
  const { level } = await play<level7>(7);
  const row = () => level.node.all(Answer_level7).map(({ label }) => label.text);
  const spell = (characters: string): void => {
    // Waiting 0.25 outlasts the 0.2 glide, so a label sent back is home again before it is next
    // wanted.
    for (const character of characters) {
      finger(level.node.all(answerNode_level7).find(({ label }) => label.text === character)?.node ?? level.node);
      run(0.25);
    }
  };
  spell('吃瓜众');
  finger(level.answerContent1.child('Answer1'));
  spell('群');
  expect(row()).toEqual(['吃', '群', '众', '']);
  // Swapped in before the last tap, so that the rebuild after the wrong phrase draws from four
  // characters only.
  level.levelData = { Answer: ['吃瓜群众'], SoundTime: {} };
  spell('瓜');
  // The row is full, so this tap must change nothing.
  finger(level.answerContent1.child('Answer0'));
  expect(row().join('')).toBe('吃群众瓜');
  run(1);
  expect([row().join(''), level.NowIndex, level.answerContent2.children.length]).toEqual(['', 0, 4]);
});
