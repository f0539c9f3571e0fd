/*
 * Plays the two trickiest chains of the level with real touches: the key with its padlock, and the
 * sliding cabinet with a win during the slide. Distances and times are picked just to either side
 * of the limits in the level class.
 */
import { expect, test } from 'vitest';
import { game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, hold, ready, run, shown, swipe, touch } from '#test/playing.ts';

test('only the key opens the locked door, and it does not come back to its drawer', async () => {
  const { level } = await ready<FindPicture>(186);
  const drawer = level.part('钥匙').toWorld();
  for (const place of [drawer, beside(level.part('锁').toWorld(), 60), level.part('牌匾').toWorld()])
    touch(level, place);
  run(0.2);
  expect([level.timeDie > 198, ...shown(level, '钥匙', '账本')]).toEqual([true, true, false]);
  // 81 is just beyond the limit of 80, so the key must go back; 79 below is just within it.
  touch(level, '钥匙', beside(level.part('锁').toWorld(), -81));
  expect(shown(level, '账本')).toEqual([false]);
  touch(level, '钥匙', beside(level.part('锁').toWorld(), -79));
  // The drawer's door is already open, so a further tap must not bring out the used key.
  touch(level, drawer);
  run(0.2);
  expect(shown(level, '钥匙', '锁', '账本')).toEqual([false, false, true]);
});

test('the cabinet takes its things aside and back, and the win stays locked', async () => {
  const { level, events } = await ready<FindPicture>(186);
  const places = () => ['左柜子', '地契'].map((name) => level.part(name).x);
  // Opens the deed's drawer, because the slide takes along only things that are showing.
  touch(level, level.part('地契').toWorld());
  for (let i = 0; i < 2; i++) swipe(level.part('墙壁机关'), 31);
  // The slide starts 1.6 after the second turn, so at 1.5 nothing has moved yet.
  run(1.5);
  expect(places()).toEqual([-566, -566]);
  hold(level.part('黄金屋'), 2.2); // still there when the slide locks the screen
  expect(places()).toEqual([-1135, -1135]);
  const locks: boolean[] = [];
  game.events.on(GameEventName.LOCK_SCREEN, (locked) => void locks.push(locked), locks);
  // Makes the golden house the last find, so that the win falls together with the cabinet's slide
  // back.
  level.answerNum = level.answerCount - 1;
  touch(level, '黄金屋');
  run(2.1);
  expect(places()).toEqual([-566, -566]);
  // Two locks overlap and a single unlock follows: the end of the slide must not free the screen
  // on its own.
  expect(locks).toEqual([true, true, false]); // the popup unlocks it
  expect(events).toEqual(['open gamesucess']);
});
