/*
 * Tries out `HeldDrag` on a bare `StoryScene`, without a real level. `Table` puts two things in
 * the same spot on a picture at half scale, so 100 px of finger travel are 200 units for a thing.
 * The tests send touches and let frames pass, then compare the places of the things and of the
 * picture.
 */
import { expect, test } from 'vitest';
import { game, type Node } from '#engine';
import type { ViewForm } from '#script/view/base/PictureViewport.ts';
import { HeldDrag } from '#script/view/kinds/StoryScene/HeldDrag.ts';
import { StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { FRAME, finger, playBare, put, run } from '#test/playing.ts';

class Table extends StoryScene {
  /**
   * Says whether a thing stays where it is let go. The y is the finger's on the screen, not the
   * thing's in the picture: 1067 passes, although the cup then lies at 800.
   */
  readonly held = new HeldDrag(this, { raises: true, dropped: (_, { y }) => y > 1000 });
  /**
   * Fields are set in the order they are written, so `held` must stand above this one.
   */
  override view: ViewForm = { listener: this.held };
  override pinches = true;
  protected override begin(): void {
    this.held.things = this.parts(['below', 'cup']);
  }
}
function table(): { level: Table; cup: Node } {
  const { level } = playBare(Table, (root) => {
    // At half scale the picture is 2000 px wide in a window of 750, which leaves it room to move
    // sideways.
    const content = put(put(root, 'window', 0, 0, 750, 1334), 'content', 0, 0, 4000).setScale(0.5);
    for (const name of ['below', 'cup']) put(content, name, 0, 0, 200);
    return { content };
  });
  return { level, cup: level.part('cup') };
}

test('the later of two things is held, and stays only where the level keeps it', () => {
  const { level, cup } = table();
  finger(cup, { x: 475, y: 667 });
  // The finger went 100 px, which is 200 units; the cup is already on its way home, hence the
  // loose bound. The thing below and the picture have not moved.
  expect([cup.x > 150, cup.zIndex > 0, level.part('below').x, level.content.x]).toEqual([true, true, 0, 0]);
  finger(cup, { x: 500, y: 700 }); // caught on its way back, it has the same home
  run(0.3);
  expect([cup.x, cup.y, cup.zIndex]).toEqual([0, 0, 0]);
  finger(cup, { x: 375, y: 1067 });
  run(0.3);
  // 1067 is 400 px above the middle, and 400 / 0.5 = 800.
  expect([cup.y, cup.zIndex]).toEqual([800, 0]);
});

test('a finger that came down on a thing in a locked scene holds it once the scene is free', () => {
  const { level, cup } = table();
  level.lockFor(0.2);
  game.world.touches.down(375, 667);
  run(0.3);
  game.world.touches.move(475, 667);
  run(0.1);
  expect(Math.round(cup.toWorld().x)).toBe(475);
});

// The last column is ten frames' worth: 10 × 12 = 120 px. The third finger is near the left side
// as well, but so high up that the picture rests.
test.each([
  ['left', 40, 667, 120],
  ['right', 660, 667, -120],
  ['neither side', 60, 1320, 0],
])('held near %s, the picture goes 12 px a frame under the thing', (_, x, y, way) => {
  const { level, cup } = table();
  game.world.touches.down(375, 667);
  game.world.touches.move(x, y);
  // One frame goes by before the measuring starts, so that the move itself is not measured.
  game.step(FRAME);
  const before = level.content.x;
  for (let i = 0; i < 10; i++) game.step(FRAME);
  expect(level.content.x - before).toBeCloseTo(way);
  expect(level.content.y).toBe(0);
  expect(Math.abs(cup.toWorld().x - x)).toBeLessThan(0.01);
});

test('a locked picture only zooms by the wheel, and a release that it missed spoils the next drag', () => {
  const { level } = table();
  const { touches } = game.world;
  const pan = (): number => {
    finger({ x: 100, y: 300 }, { x: 200, y: 300 });
    return level.content.x;
  };
  // The lock comes between press and release, so the picture never learns that this finger was
  // lifted.
  touches.down(100, 300);
  level.locked = true;
  touches.up(100, 300);
  touches.wheel(100, 300, -1);
  expect([pan(), level.content.scale]).toEqual([0, 0.48]);
  level.unlock();
  // The first drag after unlocking is lost to the missed release; the second moves the picture by
  // its full 100 px.
  expect([pan(), pan()]).toEqual([0, 100]);
});
