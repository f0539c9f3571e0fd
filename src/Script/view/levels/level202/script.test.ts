import { expect, test } from 'vitest';
import { game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, ready, run, shown, swipe, touch } from '#test/playing.ts';

test.each([
  ['硬币', '有钱能使鬼推磨', 200],
  ['鬼吹灯', '鬼吹灯点', 150],
])('%s must come nearer to %s than %i, or it goes back', async (thing, to, within) => {
  const { level } = await ready<FindPicture>(202);
  const state = () => level.showImg.children.map(({ active, x, y }) => [active, x, y]);
  const before = state();
  touch(level, thing, beside(level.part(to), within + 1));
  expect(state()).toEqual(before);
  touch(level, thing, beside(level.part(to), within - 1));
  expect(state()).not.toEqual(before);
});

test('a coin that is seen at the edge of the ghost at the mill pays him', async () => {
  const { level } = await ready<FindPicture>(202);
  level.viewport.pan(0, 999); // down to the coin
  touch(level, '硬币', beside(level.part('鬼推磨'), 50, -100)); // it is held 100 above the finger
  expect(shown(level, '有钱能使鬼推磨')).toEqual([true]);
});

test('the window is pushed down for 100 in one go', async () => {
  const { level } = await ready<FindPicture>(202);
  const seen = [99, 99, 101].flatMap((way) => {
    swipe(level.part('窗户'), 0, -way);
    run(0.6);
    return shown(level, '鬼鬼祟祟');
  });
  expect(seen).toEqual([false, false, true]);
});

test('the door opens at the third knock', async () => {
  const { level } = await ready<FindPicture>(202);
  const seen = [1, 2, 3].flatMap(() => {
    touch(level, '敲门');
    run(2.1);
    return shown(level, '鬼敲门');
  });
  expect(seen).toEqual([false, false, true]);
});

test('the screen is locked while the charm is drawn', async () => {
  const { level } = await ready<FindPicture>(202);
  const locks: boolean[] = [];
  game.events.on(GameEventName.LOCK_SCREEN, (on) => locks.push(on));
  touch(level, '笔', '鬼画符');
  run(4.4);
  expect([locks, shown(level, 'fu', '鬼画符')]).toEqual([[true], [true, false]]);
  run(0.2);
  expect([locks, shown(level, 'fu', '鬼画符')]).toEqual([
    [true, false],
    [false, true],
  ]);
});
