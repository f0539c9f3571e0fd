/*
 * Checks the two things the player works in the theatre, the cord and the ghost fire, by what is
 * shown afterwards.
 */
import { expect, test, vi } from 'vitest';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, ready, run, shown, swipe, touch } from '#test/playing.ts';

// The limit lies between 29 and 31. Pulling 80 upwards does nothing, and the cord returns to 470
// in each case.
test.each([
  [29, false],
  [-80, false],
  [31, true],
])('the cord pulled %i down', async (down, dark) => {
  const { level } = await ready<FindPicture>(232);
  swipe(level.part('灯笼开关'), 0, -down);
  run(0.3);
  expect(shown(level, '回头客', '挂票', '鬼火', '长明灯')).toEqual([!dark, dark, dark, false]);
  expect(level.part('灯笼开关').y).toBe(470);
});

test('the lamp is lit from near by and stays lit, and the music plays in the dark only', async () => {
  const { level } = await ready<FindPicture>(232);
  const paused = vi.spyOn(MySoundMag.instance, 'puaseMusic');
  const pull = () => {
    swipe(level.part('灯笼开关'), 0, -40);
    run(0.3);
  };
  pull();
  // At 101 from the wall lamp the fire stays loose; at 99 it lights the lamp and disappears.
  for (const [away, lit] of [
    [101, false],
    [99, true],
  ] as const) {
    touch(level, '鬼火', beside(level.part('壁灯'), away));
    run(0.3);
    expect(shown(level, '长明灯', '鬼火')).toEqual([lit, !lit]);
  }
  pull();
  expect(paused).toHaveBeenCalledOnce();
  // Dark once more, the lamp is still lit and the fire does not return.
  pull();
  expect(shown(level, '长明灯', '鬼火')).toEqual([true, false]);
});
