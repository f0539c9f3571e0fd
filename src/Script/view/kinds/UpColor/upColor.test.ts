/*
 * Checks on level 222 which point wins a drop, and that an accepted character ignores further
 * touches.
 */
import { expect, test } from 'vitest';
import { game } from '#engine';
import type { Level_222 } from '#script/view/levels/level222/script.ts';
import { greyScene } from '#test/kinds/loose.ts';
import { run } from '#test/playing.ts';

test('of two points in reach the last one listed is taken, not the nearest', async () => {
  const { level } = await greyScene<Level_222>(222);
  const at = level.pointFather.child('草木皆兵').toWorld();
  const taken = (limit: number) => level.GetMinDistance(at, ['草木皆兵', '草木皆兵1'], limit)?.name;
  // Measured from the first point itself: 120 reaches both, 50 only that one, and 0 none, because
  // a distance of 0 is not below 0.
  expect([120, 50, 0].map(taken)).toEqual(['草木皆兵1', '草木皆兵', undefined]);
});

test('a character that has its place cannot be pulled off it', async () => {
  const { level, drop } = await greyScene<Level_222>(222);
  drop('丘草木皆兵');
  const character = level.pointFather.child('草木皆兵').child('丘');
  const place = character.toWorld();
  // Accepting took the level's touch handlers off the character, so this pull of 100 must leave it
  // unmoved.
  game.world.touches.down(place.x, place.y);
  game.world.touches.move(place.x + 100, place.y);
  run(0.1);
  expect(character.toWorld()).toEqual(place);
});
