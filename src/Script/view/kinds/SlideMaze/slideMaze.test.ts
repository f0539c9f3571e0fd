/*
 * Plays mazes 158 and 159 with simulated swipes, and tries `Maze.slide` alone on tiny maps. A
 * played test loads a level, swipes, lets time run, then reads what has gathered in `log` and
 * `events`. Winning routes come from `survey`, while the ghost and spike tests use fixed swipes
 * that depend on the layout of map 158.
 */
import { expect, test } from 'vitest';
import { game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { Direction } from '#script/view/base/touch/TouchDirectionControl.ts';
import type { Level158 } from '#script/view/kinds/SlideMaze/Level158.ts';
import { Maze, STEPS } from '#script/view/kinds/SlideMaze/Maze.ts';
import { mazeMap } from '#script/view/kinds/SlideMaze/prefab.ts';
import { survey } from '#script/view/kinds/SlideMaze/survey.ts';
import { finger, play, put, readHint, run } from '#test/playing.ts';

const { right, left, up, down } = Direction;
/**
 * Each swipe covers 100 units, twice the `moveDis` of 50 in the prefab. The 0.35 s after it let
 * the slide end, since the screen is locked until then.
 */
function swipe(...ways: Direction[]): void {
  for (const way of ways) {
    finger({ x: 375, y: 667 }, { x: 375 + 100 * STEPS[way].x, y: 667 + 100 * STEPS[way].y });
    run(0.35);
  }
}

test.each([158, 159])('in %i slides lead to the exit from wherever the player can stop', async (id) => {
  const { maze } = (await play<Level158>(id)).level;
  const { stops, way } = survey(maze);
  expect(way?.length).toBeGreaterThan(15);
  // Surveys afresh from each stop; a cell left in this list would be a dead end.
  expect(stops.filter((stop) => !survey(maze, stop).way)).toEqual([]);
});

test.each([
  [158, 1],
  [158, 2.5],
  [159, 1],
  [159, 1.8],
])('%i can be won by one who takes %d s for each swipe', async (id, pace) => {
  const { level, events } = await play<Level158>(id);
  for (const way of survey(level.maze).way ?? []) {
    swipe(way);
    // `swipe` has already run 0.35 s, so a pace of 1 leaves 0.65 s of standing still.
    run(pace - 0.35);
  }
  run(1);
  expect(events).toEqual(['open gamesucess']);
});

// Cells count row by row from 0: in the 3 by 3 map the start is 4, so right ends at 5 and up at 1.
// With an exit ahead, `stop` is the cell before it.
test.each([
  ['the edge stops a slide', ['...', '.@.', 'E..'], right, 5, false],
  ['also above', ['...', '.@.', 'E..'], up, 1, false],
  ['an exit beside the way does not count', ['#E##', '@..^'], right, 6, false],
  ['one ahead does', ['G.@.E'], right, 3, true],
])('%s', (_, rows, direction, stop, escapes) => {
  const maze = new Maze(mazeMap(rows));
  expect(maze.slide(maze.start, direction)).toEqual({ stop, escapes });
});

test('a swipe into a wall only bumps; one into the exit goes through it and wins', async () => {
  const { level, log } = await play<Level158>(158);
  swipe(down);
  expect(log).toEqual(['撞墙']);
  swipe(...(survey(level.maze).way ?? []));
  // He ends one cell of 45 above the door, not on it.
  expect([level.wo.y - level.men.y, log.at(-1)]).toEqual([45, '笑声']);
  run(1);
  expect(log.at(-1)).toBe('open gamesucess');
});

test('a ghost comes out behind a player who has slid past, follows his next stop, and restarts the level', async () => {
  const { level, events } = await play<Level158>(158);
  swipe(left, up, left);
  expect(level.guiNode.children).toHaveLength(0);
  swipe(up, right);
  expect([level.guiNode.children.length, events]).toEqual([1, []]);
  run(8);
  expect(events).toEqual(['restart']);
});

test('a spike strikes one who stays; revived he is safe for 2 s, and that spike is spent', async () => {
  const { level, events, dare } = await play<Level158>(158);
  swipe(left, up, right);
  expect(events).toEqual([]);
  run(0.35);
  const at = level.defMeIndex;
  // Once struck he is held: this swipe must leave his cell unchanged.
  swipe(left);
  expect([events, level.defMeIndex]).toEqual([['open gameRelive'], at]);

  dare(true);
  game.events.emit('cisi');
  expect([level.wo.opacity, level.wo.child('wudi').active]).toEqual([255, true]);
  // A ghost right on top of him must do nothing for 1.9 s. It goes before the protection ends, so
  // the next 2.1 s test the spent spike alone.
  const ghost = put(level.guiNode, 'gui', level.wo.x, level.wo.y);
  run(1.9);
  ghost.destroy();
  run(2.1);
  expect([events.length, level.wo.child('wudi').active]).toEqual([1, false]);

  game.events.emit('cisi');
  dare(false);
  expect(events.slice(1)).toEqual(['open gameRelive', 'restart']);
});

test.each([
  ['a spike', [left, up, right], 'open gameRelive'],
  ['a ghost', [left, up, left, up, right], 'restart'],
])('%s waits while the hint popup is open', async (_, ways, end) => {
  const { log, events } = await play<Level158>(158);
  swipe(...ways);
  // Copied because `log` keeps growing; the array itself would always equal itself.
  const before = [...log];
  readHint(10);
  expect(log).toEqual(before);
  run(8);
  expect(events).toEqual([end]);
});

test('the screen is locked for as long as a slide takes', async () => {
  await play<Level158>(158);
  const locks: boolean[] = [];
  game.events.on(GameEventName.LOCK_SCREEN, (on) => locks.push(on));
  swipe(left);
  expect(locks).toEqual([true, false]);
});
