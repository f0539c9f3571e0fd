import { expect, test } from 'vitest';
import type { SurvivalScene } from '#script/view/kinds/Survival/SurvivalScene.ts';
import { play, run, touch } from '#test/playing.ts';

test.each([
  [216, '披肩'],
  [216, '袜子'],
  [223, '袜子'],
])('level %i: %s comes back when it is let go beyond the screen', async (id, name) => {
  const { level } = await play<SurvivalScene>(id);
  touch(level, name, { x: -40, y: 300 });
  run(0.4);
  expect([level.part(name).active, level.part(name).opacity, level.tasks[0].size]).toEqual([true, 255, 3]);
});
