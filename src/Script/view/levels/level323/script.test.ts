import { expect, test } from 'vitest';
import type { Level_323 } from '#script/view/levels/level323/script.ts';
import { dared } from '#test/kinds/stories.ts';
import { run, touch } from '#test/playing.ts';

test.each([
  [11, 'open gameconfirm'],
  [12, 'open gamesucess'],
])('with %d eyes found, a miss in the last seconds leads to "%s" alone', async (found, popup) => {
  const { level, told } = await dared<Level_323>(323, 0.7);
  expect(level.timeDie).toBe(60);
  for (let eye = 1; eye <= found; eye++) touch(level, level.content.find(`mask${eye}`) ?? `${eye}X`);
  level.timeDie = 3;
  touch(level, '1X');
  run(4); // the boss has the last word
  expect(told).toEqual([popup]);
});

test('his own eyes cost nothing', async () => {
  const { level } = await dared<Level_323>(323, 0.7);
  touch(level, '他的眼睛');
  expect(level.timeDie).toBe(60);
});
