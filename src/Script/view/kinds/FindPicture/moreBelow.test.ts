import { beforeEach, expect, test } from 'vitest';
import { room } from '#art/kit/index.ts';
import { game } from '#engine';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { findLevel } from '#script/view/kinds/FindPicture/prefab.ts';
import { beside, finger, playPrefab, run, swipe } from '#test/playing.ts';

let level: FindPicture;
const open = async (height: number): Promise<void> => {
  ({ level } = await playPrefab<FindPicture>(
    findLevel(FindPicture, { place: room({ w: 1500, h: height }), picture: [] }),
  ));
  run(0.3);
};
beforeEach(() => open(1800));
const sign = () => level.node.subtree().find(({ name }) => name === '下面还有');
const below = (): number => Math.round(level.showMask.worldBox().y - level.showImg.worldBox().y);

test('a sign tells that the picture goes on below, where much of it does', async () => {
  expect([below(), sign()?.shown]).toEqual([162, true]);
  await open(1500);
  expect([below(), sign()?.shown]).toEqual([15, false]);
});

test('a tap on it brings that up, and neither it nor a second one is a tap on the picture', () => {
  const inWindow = beside(sign()!, 0, 20);
  finger(inWindow);
  run(0.2);
  finger(inWindow);
  run(0.5);
  expect([below(), sign(), level.gameStartFlag]).toEqual([0, undefined, false]);
  finger(inWindow);
  expect(level.gameStartFlag).toBe(true);
});

test('it stays while the picture does, and when a tap slips', () => {
  const middle = level.showMask.toWorld();
  swipe(middle, 0, -40); // the picture begins at its upper edge
  swipe(middle, 0, 10);
  expect(sign()?.shown).toBe(true);
});

test('a screen that changes its size only hides it for as long as all can be seen', () => {
  const seen = [1624, 1334].map((height) => {
    game.world.resize(750, height);
    return [below(), sign()?.shown];
  });
  expect(seen).toEqual([
    [0, false],
    [81, true],
  ]);
});

test.each([
  ['a finger', () => swipe(level.showMask.toWorld(), 0, 40)],
  ['the level', () => level.viewport.pan(0, 40)],
])('it is gone for good once %s has moved the picture', (_, move) => {
  move();
  level.viewport.pan(0, -40);
  expect([below(), sign()]).toEqual([162, undefined]);
});
