import { expect, test } from 'vitest';
import { FULL } from '#script/view/kinds/Survival/Gauge.ts';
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

test('the warmer she is, the higher the thermometer stands, but never above its glass', async () => {
  const { level } = await play<SurvivalScene>(223);
  const heights = [20, 25, 28, 30, 33, 36, 36.5, 37, 40, 42, 45].map((degrees) => {
    level.gauge.UpDateWenNum(degrees);
    run(0.3);
    return level.JinDuTiao.child('进度条进度').height;
  });
  expect(heights).toEqual([...heights].sort((a, b) => a - b));
  expect([new Set(heights).size, heights.at(-1)]).toEqual([10, FULL]);
});
