import { beforeEach, expect, test } from 'vitest';
import { room } from '#art/kit/index.ts';
import { game } from '#engine';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { findLevel } from '#script/view/kinds/FindPicture/prefab.ts';
import { beside, finger, playPrefab, run, swipe } from '#test/playing.ts';

let level: FindPicture;
beforeEach(async () => {
  ({ level } = await playPrefab<FindPicture>(
    findLevel(FindPicture, { place: room({ w: 1500, h: 1800 }), picture: [] }),
  ));
  run(0.3);
});
const sign = () => level.node.walk().find(({ name }) => name === '下面还有');
const below = (): number => Math.round(level.showMask.worldBox().y - level.showImg.worldBox().y);

test('a sign tells that the picture goes on below, on screens where much of it does', () => {
  const shows = [1334, 1500, 1624, 1334].map((height) => {
    game.world.resize(750, height);
    run(0.05);
    return [below() > 60, sign()?.shown];
  });
  expect(shows).toEqual([true, false, false, true].map((much) => [much, much]));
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

test('it stays when a tap slips, and is gone for good once the picture has been moved', () => {
  const middle = level.showMask.toWorld();
  swipe(middle, 0, 10);
  expect(sign()?.shown).toBe(true);
  swipe(middle, 0, 40);
  swipe(middle, 0, -100);
  expect([below() > 60, sign()]).toEqual([true, undefined]);
});
