import { expect, test } from 'vitest';
import type { Level_222 } from '#script/view/levels/level222/script.ts';
import { greyScene } from '#test/kinds/loose.ts';

test('of two points in reach the last one listed is taken, not the nearest', async () => {
  const { level } = await greyScene<Level_222>(222);
  const at = level.pointFather.child('草木皆兵').toWorld();
  const taken = (limit: number) => level.GetMinDistance(at, ['草木皆兵', '草木皆兵1'], limit)?.name;
  expect([100, 50, 0].map(taken)).toEqual(['草木皆兵1', '草木皆兵', undefined]);
});
