import { expect, test, vi } from 'vitest';
import { distance, game } from '#engine';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { ZiMoveType } from '#script/view/levels/level64/data.ts';
import { LevelItem_64 } from '#script/view/levels/level64/LevelItem_64.ts';
import type { Level_64 } from '#script/view/levels/level64/script.ts';
import { answer, quiz } from '#test/kinds/quizzes.ts';
import { readHint, run } from '#test/playing.ts';
import { until } from '#test/waiting.ts';

test('a stage waits for the hint, lights twenty fires, and is played again after a wrong answer', async () => {
  const { level } = await quiz<Level_64>(64);
  level.playerNode.setSize(0, 0).setPosition(5000, 0);
  readHint(2);
  run(10.8);
  expect(level.ziFather.children.filter(({ name }) => name === '火')).toHaveLength(20);
  answer(level, false);
  run(1.1);
  expect([level.failLabel.text, level.playerLabel.text, level.gameOpenLabel.text]).toEqual(['2', '孙', '再坚持:10S']);
});

test('no fire breaks out beside the player', async () => {
  const { level } = await quiz<Level_64>(64);
  const player = level.playerNode.setPosition(310, 250);
  for (let i = 0; i < 90; i++) {
    const tile = appendCopy(level.ziFather, level.ziItem);
    tile.need(LevelItem_64).StartSet(player, level, '火', ZiMoveType.原地火);
    expect(distance(tile, player)).toBeGreaterThanOrEqual(80);
  }
});

test('a windmill tile spirals outwards from the middle', async () => {
  const { level } = await quiz<Level_64>(64);
  level.playerNode.setPosition(5000, 0);
  const tile = appendCopy(level.ziFather, level.ziItem);
  tile.need(LevelItem_64).StartSet(level.playerNode, level, '风', ZiMoveType.大风车);
  run(1);
  expect([tile.x, tile.y]).toEqual([expect.closeTo(65 * Math.cos(5), 0), expect.closeTo(65 * Math.sin(5), 0)]);
});

test.each([
  ['stays down through a hit steers on', false, 30],
  ['comes down while the screen is locked does not steer', true, 0],
])('a finger that %s in the next round', async (_, lifted, y) => {
  const { level } = await quiz<Level_64>(64);
  const { touches } = game.world;
  touches.down(375, 667);
  until(() => level.IsGameOver);
  if (lifted) {
    touches.up(375, 667);
    touches.down(375, 667);
  } else touches.down(600, 300, 1); // another one taps meanwhile
  run(2.3);
  touches.move(375, 687);
  run(0.1);
  expect([level.failLabel.text, level.playerNode.y]).toEqual(['2', y]);
});

test.each([
  [true, '3', []],
  [false, '0', ['open gameRelive']],
])('whoever stands still loses three lives, one at a time (in a browser: %s)', async (browser, left, popups) => {
  vi.spyOn(GamePlatform, 'isBrowser').mockReturnValue(browser);
  const { level, events, dare } = await quiz<Level_64>(64);
  for (const lives of ['2', '1', left]) {
    for (let i = 0; i < 100 && !level.IsGameOver; i++) run(0.1);
    run(2.1);
    expect(level.failLabel.text).toBe(lives);
  }
  expect([events, level.IsGameOver]).toEqual([popups, !browser]);
  dare(true);
  expect([level.failLabel.text, level.IsGameOver]).toEqual(['3', false]);
});
