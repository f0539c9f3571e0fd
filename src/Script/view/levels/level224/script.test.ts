/*
 * Plays the level through the test helpers by dragging props and running game time, then checks
 * mood, screen lock, events and fail view. Each test gets its own level from `square`. Mood counts
 * in tenths of the bar and begins at 5, so an expected 5 after a single drag means that the prop
 * did nothing.
 */
import { expect, test } from 'vitest';
import { game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import type { Level_224 } from '#script/view/levels/level224/script.ts';
import { give } from '#test/kinds/props.ts';
import { finger, play, run } from '#test/playing.ts';

async function square() {
  const { level, events } = await play<Level_224>(224);
  const locks: boolean[] = [];
  // Records each change of the lock in order, so tests can check both its last state and the whole
  // sequence.
  game.events.on(GameEventName.LOCK_SCREEN, (on) => void locks.push(on));
  const mood = () => Math.round((level.happyBar?.progress ?? 0) * 10);
  return { level, events, locks, mood };
}

test.each([
  // prop, on, how she feels after one and after two of them
  ['车', '5点钟', 4, 3],
  ['车', { x: 375, y: -50 }, 4, 3], // beyond the screen
  ['香蕉', '大妈', 6, 6],
  ['钥匙', '狗笼', 6, 6],
  ['钥匙', '司机', 5, 5],
  ['剪刀', '音响', 4, 4],
  ['喇叭', '围观群众1', 4, 4],
  ['喇叭', '围观群众2', 4, 4],
  ['喇叭', '超市门口', 5, 5],
  ['溜冰鞋', '大妈', 6, 6],
  ['钟', '5点钟', 6, 6],
  ['水桶', '大妈', 4, 4],
  ['钟', '大妈', 5, 5],
])('%s: %s', async (prop, on, once, twice) => {
  const { level, events, mood } = await square();
  for (const feels of [once, twice]) {
    // A used prop may have left the strip, as the banana does; the second round then only lets
    // time pass, and the mood must hold.
    if (level.props.child(prop).active) give(level, prop, on);
    // Longer than the longest lock a prop sets here, 5.9 seconds for the car.
    run(7);
    expect(mood()).toBe(feels);
  }
  expect([events, level.locked, level.gameFail.active]).toEqual([[], false, false]);
});

test('she falls for a bargain as soon as one can see the supermarket', async () => {
  const { level, events } = await square();
  give(level, '钥匙', '司机');
  run(5);
  give(level, '喇叭', '超市门口');
  run(4.8);
  expect(events).toEqual([]);
  // The win is already under way, so this fail must not replace it.
  level.ShowGameFailView(0);
  run(1);
  expect([events, level.gameFail.active]).toEqual([['open gamesucess'], false]);
});

test.each([
  ['the banana skin', ['香蕉', '香蕉皮'], 6],
  ['a firecracker', ['刮炮'], 6],
  ['five cars', ['车', '车', '车', '车', '车'], 7.9],
])('%s: nothing can be touched until the fail view shows, and that begins anew', async (_, props, after) => {
  const { level, events, locks } = await square();
  for (const prop of props) {
    run(7);
    // Forgets the locks of earlier props, so that the checks below see only those of the last one.
    locks.length = 0;
    give(level, prop, '大妈');
  }
  // Stops just short of the expected moment; the next 0.3 seconds step over it.
  run(after - 0.2);
  expect([level.gameFail.active, locks.at(-1)]).toEqual([false, true]);
  run(0.3);
  expect([level.gameFail.active, locks.at(-1)]).toEqual([true, false]);
  // A win that comes after the fail must bring no event.
  level.win();
  run(3);
  expect(events).toEqual([]);
  run(0.3);
  finger(level.gameFail.child('shibaibg/resetBtn'));
  run(0.3);
  expect(events).toEqual(['restart']);
});

test('what is in the hand when the level ends does nothing any more', async () => {
  const { level, mood, events } = await square();
  give(level, '钥匙', '司机');
  run(5);
  const [from, to] = [level.props.child('喇叭').toWorld(), level.part('超市门口').toWorld()];
  game.world.touches.down(from.x, from.y);
  game.world.touches.move(to.x, to.y);
  run(0.1);
  level.ShowGameFailView(1);
  // With the bus gone this drop would win, had the level not ended while the finger was down.
  game.world.touches.up(to.x, to.y);
  run(6);
  expect([mood(), events, level.gameFail.active]).toEqual([5, [], true]);
});

test('the first target under the finger decides', async () => {
  const { level, mood } = await square();
  const at = level.part('狗笼').toWorld();
  const { x, y } = level.content.toLocal(at);
  // Puts her over the cage. The key would earn 6 there, so 5 proves that she was taken as the
  // target.
  level.part('大妈').setPosition(x, y);
  give(level, '钥匙', at);
  run(3);
  expect(mood()).toBe(5);
});

test.each([
  ['溜冰鞋', '大妈', 0.83, 6],
  ['溜冰鞋', '大妈', 0.85, 5],
  ['钟', '5点钟', 0.69, 6],
  ['钟', '5点钟', 0.71, 5],
])('%s let go on %s, %f of the way to its edge', async (prop, on, share, feels) => {
  const { level, mood } = await square();
  const { x, y, width, height } = level.part(on).worldBox();
  // A share of 0 is the middle and 1 the right edge. The cases lie just on either side of the
  // factors in `CheckInRect`, 0.84 for her and 0.7 for the rest.
  give(level, prop, { x: x + (width / 2) * (1 + share), y: y + height / 2 });
  run(1);
  expect(mood()).toBe(feels);
});

test.each([
  [0.69, 6],
  [0.71, 5],
])('a thing of the strip grasped %f of the way to its edge', async (share, feels) => {
  const { level, mood } = await square();
  const { x, y, width, height } = level.props.child('钟').worldBox();
  // Here the finger ends on the middle of the target, and only the point where it grasped the
  // thing varies.
  finger({ x: x + (width / 2) * (1 + share), y: y + height / 2 }, level.part('5点钟'));
  run(1);
  expect(mood()).toBe(feels);
});

test.each([
  ['车', '大妈', 5.9],
  ['喇叭', '围观群众1', 4.2],
  ['溜冰鞋', '大妈', 3.2],
  ['水桶', '大妈', 4],
])('%s on %s locks the screen for %f seconds', async (prop, on, seconds) => {
  const { level, locks } = await square();
  give(level, prop, on);
  run(seconds - 0.1);
  expect(locks).toEqual([true]);
  run(0.2);
  expect(locks).toEqual([true, false]);
});
