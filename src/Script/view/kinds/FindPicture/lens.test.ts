import { expect, test } from 'vitest';
import { game, type Vec2 } from '#engine';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import type { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import { slide } from '#test/kinds/finds.ts';
import { ready, run, swipe } from '#test/playing.ts';

/** The middle of the magnifying glass. */
const glass = ({ lens }: FindPicture): Vec2 => (lens as Lens).node.toWorld();
/** How far the hole is from the middle of the glass, on the screen. */
const gap = (level: FindPicture): number => {
  const [a, b] = [glass(level), level.part('放大镜').toWorld()];
  return Math.round(Math.hypot(a.x - b.x, a.y - b.y));
};

test('the glass shows what lies under it, however the picture is moved and zoomed', async () => {
  const { level } = await ready<FindPicture>(272, 0.5);
  const [hole, oil] = [level.part('放大镜'), level.part('地沟油')];
  const wide = (): number => Math.round(hole.width * level.showImg.scale);
  expect([gap(level), wide(), oil.active]).toEqual([0, 126, false]);
  game.world.touches.wheel(375, 700, -1);
  expect([gap(level), wide()]).toEqual([0, 126]);
  slide((level.lens as Lens).node, level.part('地沟油'));
  expect([gap(level), oil.active]).toEqual([0, true]);
});

test.each([
  [14, 1],
  [15, 0],
])('a touch on the glass that has come %i far finds %i', async (way, found) => {
  const { level } = await ready<FindPicture>(272);
  slide((level.lens as Lens).node, level.part('地沟油'));
  swipe(glass(level), way);
  expect(level.answerNum).toBe(found);
});

test('near the edge the glass moves a zoomed picture on, but never leaves it', async () => {
  const { level } = await ready<FindPicture>(272);
  level.viewport.zoom(0.4);
  const { touches } = game.world;
  const from = glass(level);
  touches.down(from.x, from.y);
  for (let x = from.x; x > 45; x -= 10) {
    touches.move(x, from.y);
    run(0.02);
  }
  const before = level.showImg.x;
  run(0.1);
  expect([level.showImg.x > before, gap(level)]).toEqual([true, 0]);
  const at = glass(level);
  touches.move(0, from.y);
  run(0.02);
  expect(glass(level)).toEqual(at);
  touches.up(0, from.y);
  const still = level.showImg.x;
  run(0.1);
  expect(level.showImg.x).toBe(still);
});

test.each([false, true])('on a smaller screen the glass comes back, put away meanwhile: %s', async (away) => {
  const { level } = await ready<FindPicture>(272);
  const { node } = level.lens as Lens;
  const top = (): number => level.showMask.worldBox().y + level.showMask.worldBox().height;
  game.world.resize(750, 1624);
  run(0.1);
  node.y += top() - 10 - glass(level).y;
  node.active = !away;
  game.world.resize(750, 1334);
  run(0.1);
  node.active = true;
  run(0.1);
  expect(glass(level).y).toBeLessThan(top());
  const before = glass(level);
  swipe(before, 0, -30);
  expect(glass(level).y).toBeCloseTo(before.y - 30);
});
