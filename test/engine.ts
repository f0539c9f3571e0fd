/** Small helpers of the engine's tests. */
import { FRAMES_A_SECOND, game, Node, type Picture, type Vec2 } from '#engine';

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

/** The middle of a node, or a point of the screen. */
export type Place = Node | Vec2 | readonly [x: number, y: number];
export function pointOf(place: Place): Vec2 {
  if (!(place instanceof Node)) return 'x' in place ? place : { x: place[0], y: place[1] };
  const { x, y, width, height } = place.worldBox();
  return { x: x + width / 2, y: y + height / 2 };
}
/** A finger comes down on a place, goes along the others and is lifted over the last; without any it taps. */
export const finger = (from: Place, ...way: readonly Place[]): void => hold(from, 0, ...way);
/** The same, but first it rests for so many seconds. */
export function hold(from: Place, seconds: number, ...way: readonly Place[]): void {
  const { touches } = game.world;
  let at = pointOf(from);
  touches.down(at.x, at.y);
  run(seconds);
  for (const next of way) {
    at = pointOf(next);
    touches.move(at.x, at.y);
    game.step(FRAME);
  }
  touches.up(at.x, at.y);
  game.step(FRAME);
}
