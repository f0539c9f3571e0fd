/*
 * Plays level 57 with a stubbed video, to follow the chances through loss, reward and restart.
 */
import { expect, test, vi } from 'vitest';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import type { Level_57 } from '#script/view/levels/level57/script.ts';
import { answer, quiz } from '#test/kinds/quizzes.ts';
import { finger, run } from '#test/playing.ts';

test('a wrong answer costs a chance and is asked again; a video gives one back; the last restarts', async () => {
  vi.spyOn(GamePlatform, 'showRewardedVideoAd').mockImplementation((done) => void done(true));
  const { level, events } = await quiz<Level_57>(57);
  answer(level, false);
  expect([level.failLabel.text, level.progressLabel?.text]).toEqual(['2', '（1/8）']);
  finger(level.addCountBtn);
  // The video has brought 2 back to 3, so two wrong answers leave 1 and nothing has restarted yet.
  for (const _ of 'ab') answer(level, false);
  expect([level.failLabel.text, events]).toEqual(['1', []]);
  answer(level, false);
  // The restart is looked for only after a moment of play has run.
  run(0.05);
  expect(events).toEqual(['restart']);
});

test('a double reward hides the chances, and no number of wrong answers restarts', async () => {
  // The 2 makes it a double reward, after which five wrong answers, more than the three chances,
  // must not restart.
  vi.spyOn(GamePlatform, 'showRewardedVideoAd').mockImplementation((done) => void done(true, 2));
  const { level, events } = await quiz<Level_57>(57);
  finger(level.addCountBtn);
  for (const _ of 'abcde') answer(level, false);
  run(0.1);
  expect([level.failLabel.node.shown, level.addCountBtn.shown, events]).toEqual([false, false, []]);
});
