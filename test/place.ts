/** Small helpers of the engine's tests. */
import { FRAMES_A_SECOND, game, Node, type Picture } from '#engine';

export const FRAME = 1 / FRAMES_A_SECOND;

export function run(seconds: number): void {
  for (let i = 0; i < Math.round(seconds / FRAME); i++) game.step(FRAME);
}

export const box = (
  name: string,
  x: number,
  y: number,
  width: number,
  height: number,
  parent = game.world.root,
): Node => parent.addChild(new Node(name).setPosition(x, y).setSize(width, height));

export const picture = (path: string, width = 100, height = 50): Picture => ({
  bundle: 'test',
  path,
  sheet: 0,
  x: 0,
  y: 0,
  width,
  height,
  full: [width, height],
});

/** A finger that goes from place to place, a frame each, and is lifted there. */
export function swipe(...places: readonly (readonly [number, number])[]): void {
  const { touches } = game.world;
  const [[x, y] = [0, 0]] = places;
  touches.down(x, y);
  for (const [px, py] of places) {
    touches.move(px, py);
    game.step(FRAME);
  }
  const [lx, ly] = places.at(-1) ?? [x, y];
  touches.up(lx, ly);
  game.step(FRAME);
}
