/*
 * Plays the level with simulated taps and checks the lives label together with the windows that
 * were opened, once for running out of lives and once for winning.
 */
import { expect, test } from 'vitest';
import type { Level_38 } from '#script/view/levels/level38/script.ts';
import { finger, play, run } from '#test/playing.ts';
import { until } from '#test/waiting.ts';

/**
 * Waits for the grid to open first, so a call may follow straight after a finished round. The
 * default count is simply more than a round is expected to hold.
 */
function tapCards(level: Level_38, right: boolean, count = 99): void {
  until(() => level.touchNode.active);
  run(0.1);
  for (const { node } of level.faceDown.filter(({ isAnswer }) => isAnswer === right).slice(0, count)) finger(node);
}

test('the third wrong card asks for a revival, which gives five lives', async () => {
  const { level, events, dare } = await play<Level_38>(38);
  // The first round is dealt 3.5 seconds after loading and opens 3 seconds later, so the next tap
  // must cost nothing.
  run(4.5);
  finger(level.faceDown[0]!.node); // while the faces show
  tapCards(level, false, 2);
  expect([level.failLabel.text, events]).toEqual(['1', []]);
  tapCards(level, false, 1);
  dare(true);
  expect([level.failLabel.text, events]).toEqual(['5', ['open gameRelive']]);
});

test('wrong cards after the last right one cost lives, but the level stays won', async () => {
  const { level, events } = await play<Level_38>(38);
  // After the last round the touch area stays on, which lets the wrong cards below still be
  // tapped.
  for (const _ of level.levelData.mapDatas) tapCards(level, true);
  tapCards(level, false, 3);
  run(4);
  expect([level.failLabel.text, events]).toEqual(['0', ['open gamesucess']]);
});
