/*
 * Plays the level with simulated taps and time, checking repeated taps and the list that has
 * nothing to find.
 */
import { expect, test } from 'vitest';
import { Label } from '#engine';
import type { Level_126 } from '#script/view/levels/level126/script.ts';
import { part, playChanged } from '#test/kinds/hunts.ts';
import { finger, play, run } from '#test/playing.ts';

test('a word of the list counts or costs at its first tap only', async () => {
  // Nodes keep the shown word as their name, so 波菜 is still found after it has turned into 菠菜.
  const { level } = await play<Level_126>(126);
  for (const word of ['大葱', '大葱', '波菜', '波菜']) finger(part(level, word));
  // Mending takes two fades of 0.2 seconds, so 0.5 covers both.
  run(0.5);
  const shown = part(level, '波菜').need(Label).text;
  expect([level.timeDie, level.titleLab?.text, shown]).toEqual([994, '剩余错字：1/9', '菠菜']);
});

test('a list without a wrong word is won', async () => {
  const { events } = await playChanged<Level_126>(126, (level) => {
    // Only the price differs, and prices are not counted.
    level.levelJsonData = { originWord: [['葱', '1元']], showWord: [['葱', '9元']] };
  });
  run(4);
  expect(events).toEqual(['open gamesucess']);
});
