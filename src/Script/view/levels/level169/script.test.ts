/*
 * Plays the first message with right, wrong, partial and empty input, then checks the hint and the
 * end of time. Each row of the table gives the glyphs typed, the seconds left and the message
 * reached.
 */
import { expect, test } from 'vitest';
import { game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import type { Level_169 } from '#script/view/levels/level169/script.ts';
import { finger, play, run } from '#test/playing.ts';

test.each([
  ['nothing typed is wrong, and free', '', 999, 0],
  ['the wrong order costs time', '吗在', 994, 0],
  ['half of it costs time', '在', 994, 0],
  ['what is typed beyond the boxes is ignored', '在吗哥', 999, 1],
])('%s', async (_, typed, seconds, index) => {
  const { level } = await play<Level_169>(169);
  for (const glyph of typed) finger(level.touchNode.child(glyph));
  finger(level.submitBtn);
  finger(level.deleteBtn);
  // The first message has two boxes, so 在吗哥 is kept as 在吗. The delete just before must change
  // nothing, because typing is locked while the verdict shows.
  expect(level.fontArr.join('')).toBe(typed.slice(0, 2));
  // Just past the 0.5 seconds of the verdict, when the typed glyphs are cleared and a right answer
  // moves the index on.
  run(0.55);
  expect([level.timeDie, level.index, level.fontArr]).toEqual([seconds, index, []]);
});

test('the answer shows how pictures are read, and time runs out', async () => {
  const { level, events, dare } = await play<Level_169>(169);
  game.events.emit(GameEventName.LOOK_ANSWER);
  expect(level.content.child('menuItem1/box/马/Circle').shown).toBe(true);
  // Less than the 5 seconds that a wrong answer costs, so a single mistake uses up the time.
  level.timeDie = 4;
  finger(level.touchNode.child('哥'));
  finger(level.submitBtn);
  dare(false);
  expect(events).toEqual(['open gameconfirm', 'restart']);
});
