import { game, type Vec2 } from '#engine';
import { oneOf } from '#script/common/shuffled.ts';
import { onScreen } from './sight.ts';

export const chance = (share: number): boolean => game.random() < share;

/** The way home and the hint: touched as often as the rest they would leave no time to play. */
const RARE = ['backhome', 'vvs'];

/** A place on something that is shown, mostly on what hears touches there. */
function somewhere(): Vec2 {
  const { root, touches } = game.world;
  const nodes = root.subtree().filter((n) => n.shown && n.width > 0);
  const hearing = nodes.filter((n) => n.listens('touchstart') || n.listens('touchend'));
  for (let tries = 0; tries < 50; tries++) {
    const isSure = chance(0.7);
    const node = oneOf(isSure ? hearing : nodes);
    const [x, y] = [game.random() - node.anchorX, game.random() - node.anchorY];
    const at = node.toWorld({ x: x * node.width, y: y * node.height });
    const meets = onScreen(game, at) && touches.pick(at, ['touchstart', 'touchend']).at(-1);
    if (meets && (!isSure || meets === node) && (!RARE.includes(meets.name) || chance(0.03))) return at;
  }
  return { x: game.random() * root.width, y: game.random() * root.height };
}

/** A finger that taps, drags and swipes without sense. */
export class Finger {
  /** Places still to come; null while it is up. */
  private way: Vec2[] | null = null;
  private rest = 0;

  constructor(private readonly id: number) {}

  /** One frame. When it has been lifted it rests for so many frames, one of these numbers. */
  move(rests: readonly number[]): void {
    const { touches } = game.world;
    if (this.rest-- > 0) return;
    const next = this.way?.shift();
    if (!this.way || !next) {
      const from = somewhere();
      this.way = this.wayFrom(from);
      touches.down(from.x, from.y, this.id);
    } else if (this.way.length) touches.move(next.x, next.y, this.id);
    else {
      this.way = null;
      this.rest = oneOf(rests);
      touches.up(next.x, next.y, this.id);
    }
  }
  /** Half of them stay where they are; some leave the window, as a mouse can. */
  private wayFrom(from: Vec2): Vec2[] {
    const outside = { x: from.x + game.random() * 2000 - 1000, y: from.y + game.random() * 2000 - 1000 };
    const to = oneOf([from, from, from, somewhere(), somewhere(), outside]);
    const steps = oneOf([1, 2, 4, 8, 30, 60]);
    return Array.from({ length: steps }, (_, i) => ({
      x: from.x + ((to.x - from.x) * (i + 1)) / steps,
      y: from.y + ((to.y - from.y) * (i + 1)) / steps,
    }));
  }
  /** The system takes it away. */
  cancel(): void {
    this.way = null;
    game.world.touches.cancel(this.id);
  }
}
