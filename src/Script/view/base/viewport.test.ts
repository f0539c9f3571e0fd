import { expect, test } from 'vitest';
import { game } from '#engine';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { Level_12, Level_215 } from '#script/view/kinds/FindPicture/variants.ts';
import { stage } from '#test/kinds/finds.ts';
import { FRAME, run, swipe } from '#test/playing.ts';

const centre = { x: 375, y: 667 };
const round = (...numbers: number[]) => numbers.map((n) => Math.round(n * 1000) / 1000);

/** Two fingers, first `spread` apart, then as far as each of the steps says. */
function pinch(...spreads: number[]): void {
  const { touches } = game.world;
  const half = (spreads[0] ?? 0) / 2;
  touches.down(centre.x - half, centre.y, 0);
  touches.down(centre.x + half, centre.y, 1);
  for (const spread of spreads.slice(1)) {
    touches.move(centre.x - spread / 2, centre.y, 0);
    touches.move(centre.x + spread / 2, centre.y, 1);
    game.step(FRAME);
  }
}

test('a picture larger than its window can be moved, but leaves no gap; a smaller one stays in the middle', () => {
  const { level, picture } = stage(FindPicture);
  swipe(centre, 50, 50);
  expect(round(picture.scale, picture.x, picture.y)).toEqual([0.5, 0, 0]);
  level.viewport.zoom(0.5);
  swipe(centre, 100, -40);
  expect(round(picture.x, picture.y)).toEqual([100, -40]);
  swipe(centre, 900, -900);
  expect(round(picture.x, picture.y)).toEqual([350, -350]);
});

test('each step of two fingers changes the scale by 0.05, within its bounds', () => {
  const { level, picture } = stage(FindPicture);
  pinch(100, 140, 180, 180, 160);
  expect(round(picture.scale)).toEqual([0.55]);
  game.world.touches.cancel(0);
  game.world.touches.cancel(1);
  pinch(100, 90, 80);
  expect(round(picture.scale, level.answerNum)).toEqual([0.5, 0]);
});

test.each([
  [FindPicture, 0],
  [Level_12, 40],
])('after a pinch in %o the finger that stays moves the picture by %i', (type, moved) => {
  const { level, picture } = stage(type);
  level.viewport.zoom(1);
  pinch(100, 100);
  const { touches } = game.world;
  touches.up(325, centre.y, 0);
  touches.move(465, centre.y, 1);
  game.step(FRAME);
  expect(picture.x).toBe(moved);
});

test.each([
  ['a picture zooms in towards the player, and out otherwise', {}, [1.01, 0.99, 0.99]],
  ['a scene does the opposite', { wheel: -0.02 }, [0.98, 1.02, 1.02]],
] as const)('%s', (_, view: FindPicture['view'], scales) => {
  const zoomed = [-1, 1, 0].map((scroll) => {
    const { level, picture } = stage(FindPicture, { view });
    level.viewport.zoom(1 - picture.scale);
    game.world.touches.wheel(centre.x, centre.y, scroll);
    return round(picture.scale)[0];
  });
  expect(zoomed).toEqual(scales);
});

test.each<FindPicture['view']>([{}, { wheel: -0.02 }])(
  'fingers that spread on a trackpad zoom in, with %j, too',
  (view) => {
    const { level, picture } = stage(FindPicture, { view });
    level.viewport.zoom(1 - picture.scale);
    const zoomed = [1, -1, -1].map((scroll) => {
      game.world.touches.wheel(centre.x, centre.y, scroll, 0, 0, true);
      return Math.sign((round(picture.scale)[0] ?? 0) - 1);
    });
    expect(zoomed).toEqual([1, 0, -1]);
  },
);

test('a picture that is too small for the least scale is still seen to fill its window', () => {
  const { level, picture } = stage(FindPicture, { view: { fit: 'own', minImageScale: 0.4 } });
  level.viewport.zoom(1 - picture.scale);
  level.viewport.zoom(-1);
  expect(picture.scale).toBe(0.5);
});

test('how the picture begins on a phone, on a tablet, and after the window was made smaller', () => {
  const scales = [FindPicture, Level_215].map((type) => {
    const { level, picture } = stage(type);
    level.showMask.setSize(700, 350);
    game.world.resize(750, 1400);
    const phone = picture.scale;
    game.world.resize(1000, 1334);
    return [phone, picture.scale];
  });
  expect(scales).toEqual([
    [0.5, 0.25],
    [0.25, 0.25],
  ]);
});

test('fingers are free again for the next level', () => {
  const { level } = stage(FindPicture);
  expect(game.world.touches.multiTouch).toBe(true);
  level.node.destroy();
  run(0.1);
  expect([game.world.touches.multiTouch, game.world.root.listenerCount]).toEqual([false, 0]);
});
