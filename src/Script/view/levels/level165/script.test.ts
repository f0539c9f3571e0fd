/*
 * Plays the level through fingers and swipes on a clock that moves only with run. The first test
 * follows the poem up to the joining of 白, once for each order of gold and arrow, and the second
 * goes straight to the blows. The waits are tuned to the spoken lines and animations, so a longer
 * line may need a longer run.
 */
import { expect, test } from 'vitest';
import { game, Label, type Node, ProgressBar } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import type { Level_165 } from '#script/view/levels/level165/script.ts';
import { beside, finger, play, run, swipe } from '#test/playing.ts';

test.each([
  ['金', '箭'],
  ['箭', '金'],
])('the poem goes on without any sound, and he shoots after %s and then %s', async (...order) => {
  // The log holds what was played or said, and locks collects each change of the screen lock in
  // order.
  const { level, log } = await play<Level_165>(165);
  const locks: boolean[] = [];
  game.events.on(GameEventName.LOCK_SCREEN, (locked) => locks.push(locked));
  const zi = (name: string): Node => level.ziFather.child(name);
  const put = (name: string, place: Node): void => finger(zi(name), place.toWorld());
  const place = (name: string): Node => level.bgNode.child(name);
  put('岳', place('墙'));
  // The hair is pulled up, back and up again, so the stretch must survive a change of direction.
  for (const dy of [40, -30, 20]) swipe(zi('岳'), 0, dy);
  finger(zi('怒'), beside(zi('岳'), 0, 150));
  run(3.8);
  // The screen was locked once and released once, with no second lock left over.
  expect(locks).toEqual([true, false]);
  put('日', place('天空'));
  // Moves of 15 sideways and 40 upwards are drags and must not count as taps.
  for (const [dx, dy] of [
    [15, 0],
    [0, 40],
  ] as const)
    swipe(zi('岳'), dx, dy);
  expect(log).not.toContain('点头');
  // A finger that slips by 4 and 10, about 10.8 in all, still counts as the first tap.
  swipe(zi('岳'), 4, 10);
  expect(log).toContain('点头');
  run(2.6);
  finger(zi('岳'));
  run(6.1);
  put('秦', place('空白处'));
  run(9.6);
  expect(locks.at(-1)).toBe(false);
  for (const name of order) {
    // Whichever comes first, he must not shoot until the second has been dropped.
    expect(log).not.toContain('看我百步穿杨');
    put(name, name === '金' ? place('金处') : zi('岳'));
    run(3);
  }
  run(3);
  expect(log).toContain('三十功名');
  // The prompt to shoot comes only if the gold is already in place and the arrow is still missing.
  expect(log.includes('射点什么')).toBe(order[0] === '金');

  // The dot counts only once the storm has brought it.
  for (let tap = 0; tap < 2; tap++) finger(zi('金'));
  // The node is asked for its place anew each time, as it may have moved. The finger starts 4
  // inside the upper edge and pulls down, once for each row of SIGNS after the first.
  for (let stretch = 0; stretch < 3; stretch++) swipe(beside(zi('路牌'), 0, zi('路牌').height / 2 - 4), 0, -40);
  expect(place('路牌/里程').need(Label).text).toBe('八千里');
  swipe(zi('日'), 0, 30);
  run(0.4);
  put('日', zi('点'));
  // The sun was dropped on the dot too early, so no 白 may appear yet.
  expect(zi('白').active).toBe(false);
});

test('what is still in the air at the twentieth hit ends nothing a second time', async () => {
  const { level, events } = await play<Level_165>(165);
  level.view1.active = false;
  level.view2.active = true;
  // Gives the component time to start, as its buttons are connected only then.
  run(0.1);
  // No time is run between the taps and a shoe flies for 0.4 seconds, so the four beyond the
  // twentieth are already on their way when he gives in.
  for (let hit = 0; hit < 24; hit++) finger(level.view2.child('btnFather/拖鞋'));
  run(2);
  // Each late hit calls win again with the count at 0, yet the success page may open only once.
  expect(events).toEqual(['open gamesucess']);
  expect(level.view2.child('hpBar').need(ProgressBar).progress).toBe(0);
  // After two seconds the flinch of 0.1 is over, and child 1 is the battered face.
  expect(level.view2.child('headNode').children.findIndex(({ active }) => active)).toBe(1);
});
