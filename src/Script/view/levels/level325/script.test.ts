/*
 * Plays the level up to the choice between the fathers and checks each way on from there: a
 * button, a swipe on a hand, or closing the hint.
 */
import { expect, test } from 'vitest';
import { game } from '#engine';
import type { Level_325 } from '#script/view/levels/level325/script.ts';
import { findClues } from '#test/kinds/stories.ts';
import { beside, finger, ready, run, tapHintCross, touch } from '#test/playing.ts';

/**
 * The 6.6 s outlast the class and the black screen, 3 + 3.5 s. The 5.3 s outlast the car's
 * arrival, 2 + 3.2 s, after which the second five clues can be found.
 */
async function atChoice() {
  const played = await ready<Level_325>(325, 5);
  const { level } = played;
  finger({ x: 375, y: 667 });
  run(6.6);
  touch(level, '蛇皮袋');
  findClues(level, '镜子', '补丁衣服', '破鞋', '波浪鼓', '寻人启事');
  run(5.3);
  findClues(level, '报纸', '怀表', '录取通知书', '白发', '法拉利');
  return played;
}

// The held finger moves 10 to the left after the button is pressed, which would join the hands if
// they still listened.
test.each(['选养父', '选亲爸'])('%s begins anew after 8 s, whatever hand was held', async (button) => {
  const { level, events } = await atChoice();
  const { x, y } = level.part('手1').toWorld();
  game.world.touches.down(x, y, 1);
  touch(level, `btnList/${button}`);
  game.world.touches.move(x - 10, y, 1);
  run(7.8);
  expect([events, level.part('养爸牵手').active]).toEqual([[], false]);
  run(0.3);
  expect(events).toEqual(['restart']);
});

// Distances count from where the finger came down. The left hand is judged by its first move
// alone, so 51 and then 10 fails; the right hand by every move, so 20 and then -51 succeeds. The
// arrow is a child of the right hand and must not block it.
test.each([
  ['手1', [49], true],
  ['手1', [51, 10], false],
  ['手2', [-49], false],
  ['手2', [20, -51], true],
  ['手2/箭头', [-51], true],
])('a swipe on %s by %j joins them: %s', async (hand, moves, joined) => {
  const { level } = await atChoice();
  const from = level.part(hand).toWorld();
  finger(from, ...moves.map((dx) => beside(from, dx)));
  expect(level.part('养爸牵手').active).toBe(joined);
});

test('nobody chooses by closing the hint', async () => {
  const { level } = await atChoice();
  await tapHintCross();
  expect(level.part('btnList').active).toBe(true);
});
