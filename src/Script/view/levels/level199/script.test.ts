/*
 * Plays five whole questions and votes for the real one three times or twice, the two sides of a
 * majority. Where he stands is random, so the vote button is looked up through contestants.
 */
import { expect, test } from 'vitest';
import { FAKE, REAL } from '#script/view/levels/level199/data.ts';
import type { Level_199 } from '#script/view/levels/level199/script.ts';
import { finger, play, run } from '#test/playing.ts';
import { until } from '#test/waiting.ts';

test.each([
  [3, ['open gamesucess']],
  [2, ['restart']],
])('%i of five lamps for the real one lead to %j', async (right, outcome) => {
  const { level, events } = await play<Level_199>(199);
  finger(level.GameTips.child('开始'));
  for (const [i, role] of ['龙王', '唐僧', '唐僧', '牛魔王', '老君'].entries()) {
    if (i) finger(level.RoleList.child('龙王')); // he has no question left
    expect(level.NumLabel.text).toBe(`提问次数${5 - i}/5`);
    finger(level.RoleList.child(role));
    // Taps during a speech are ignored, so both contestants are tapped again and again until the
    // vote opens.
    until(() => {
      finger(level.Player2);
      finger(level.Player1);
      return level.ChooseView.active;
    });
    finger(level.ChooseView.children[level.contestants.findIndex(({ is }) => is === (i < right ? REAL : FAKE))]!);
  }
  run(2.1);
  if (level.GameFail.active) finger(level.GameFail.child('重来'));
  expect(events).toEqual(outcome);
});
