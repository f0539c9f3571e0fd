import { DESIGN, game, type Vec2 } from '#engine';
import { coordinate } from './system.ts';

/** How the world lies on the host's screen: all over it, unless whoever starts the game knows better. */
export const hostScreen = {
  /** Pixels of the screen (y down) in world coordinates (y up). */
  toWorld(x: number, y: number): Vec2 {
    const point = coordinate({ x, y }, 2);
    const { width, height } = game.world.root; // larger than the design on long and on wide screens
    return { x: (point.x / DESIGN.width) * width, y: height - (point.y / DESIGN.height) * height };
  },
};
