/*
 * Plays level 268 with simulated fingers and a clock that run() moves on, starting each test from
 * a level of its own. The tests cover losing, the morgue as a door that counts once, the long
 * press on the greeter, and how the glass passes touches on or leaves them alone.
 */
import { expect, test, vi } from 'vitest';
import { game, type Vec2 } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import type { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import { finger, hold, ready, run, touch } from '#test/playing.ts';

test('ten poor finds lose, and the music ends', async () => {
  const { level, events } = await ready<DebtLevel>(268);
  const stop = vi.spyOn(MySoundMag.instance, 'stopBGM').mockClear();
  for (const name of [
    '收费鞋套',
    '呼吸收费',
    '全身绷带',
    '确诊转盘',
    '可乐吊瓶',
    '兽医执照',
    '杀猪刀',
    '医者人心',
    '太平间',
    '老病号',
  ])
    if (!level.OnAnswer(level.part(name))) finger({ x: 375, y: 667 });
  // Stops 0.1 seconds before both voice lines would have ended, where no restart may have come
  // yet. The 0.2 seconds below then lead 0.1 past the end.
  run(level.lengthOf(level.clue.str) + level.lengthOf(level.priceDataMap.失败?.str) - 0.1);
  expect(events).not.toContain('restart');
  run(0.2);
  expect(events).toContain('restart');
  expect(stop).toHaveBeenCalled();
});

test('the morgue counts once and stays a door, and the greeter needs a whole second', async () => {
  const { level } = await ready<DebtLevel>(268);
  const greeter = level.part('迎宾小姐姐');
  // Her flicker takes 8 times 0.25, so 2 seconds; after 2.2 the true face is out and the finger
  // can find her. A press of 0.9 stays under the second that LongPress asks for, so the count
  // remains 1.
  const press = (seconds: number): void => {
    hold(greeter, seconds);
    run(2.2);
    finger(greeter);
  };
  touch(level, '太平间');
  finger(level.showMask.child('closeViewBtn'));
  expect([greeter.active, level.part('太平间按钮').active]).toEqual([false, true]);
  touch(level, '太平间');
  press(0.9);
  expect([greeter.active, level.answerNum]).toEqual([true, 1]);
  press(1.1);
  expect(level.answerNum).toBe(2);
});

test('she feels a finger through the handle of the glass, but not the glass that is drawn over her', async () => {
  const { level } = await ready<DebtLevel>(268);
  const { touches } = game.world;
  const greeter = level.part('迎宾小姐姐');
  const glass = (level.lens as Lens).node;
  touch(level, '太平间');
  const { x, y } = greeter.toWorld();
  const press = (from: Vec2, over = from): void => {
    hold(from, 1.1, over, { x, y });
    run(2.2);
  };
  press(glass.toWorld());
  expect(greeter.child('真容').active).toBe(false);
  const at = glass.toWorld();
  glass.setPosition(glass.x + x - 60 - at.x, glass.y + y + 60 - at.y); // the handle lies on her
  // Makes sure that the glass really is the topmost thing at her place; otherwise the presses
  // below would reach her directly and prove nothing about the handle.
  expect(touches.pick({ x, y }, ['touchstart'])[0]?.isIn(glass)).toBe(true);
  press({ x, y }, { x: x + 40, y }); // and back
  expect(greeter.child('真容').active).toBe(false);
  press({ x, y });
  expect(greeter.child('真容').active).toBe(true);
  finger({ x, y });
  expect(level.answerNum).toBe(2);
});

test('the corners between the glass and its handle take no taps', async () => {
  const { level } = await ready<DebtLevel>(268);
  const wheel = level.part('确诊转盘').toWorld();
  (level.lens as Lens).node.setWorldPosition({ x: wheel.x - 140, y: wheel.y + 10 });
  finger(wheel);
  expect(level.answerNum).toBe(1);
});
