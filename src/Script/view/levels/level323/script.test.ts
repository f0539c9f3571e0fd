import { expect, test } from 'vitest';
import type { Level_323 } from '#script/view/levels/level323/script.ts';
import { dared } from '#test/kinds/stories.ts';
import { run, touch } from '#test/playing.ts';

test.each([
  [11, 'open gameconfirm'],
  [12, 'open gamesucess'],
])('with %d eyes found, a miss in the last seconds leads to "%s" alone', async (found, popup) => {
  const { level, events } = await dared<Level_323>(323, 0.7);
  expect(level.timeDie).toBe(60);
  for (let eye = 1; eye <= found; eye++) touch(level, level.content.find(`mask${eye}`) ?? `${eye}X`);
  level.timeDie = 3;
  touch(level, '1X');
  run(1.1);
  expect(events).toEqual([popup]);
});

test('only what hides has eyes to find', async () => {
  const { level } = await dared<Level_323>(323, 0.7);
  touch(level, '员工');
  expect([level.answerCount, level.timeDie]).toEqual([0, 55]);
});
