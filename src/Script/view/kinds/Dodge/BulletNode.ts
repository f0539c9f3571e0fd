import { call, game, type Node, scaleTo } from '#engine';
import { Bullet } from './Bullet.ts';

/** The event by which a chaser tells the level and all other chasers that it has caught the player. */
export const CAUGHT = 'hitTheTarget';

declare module '#engine' {
  interface GameEvents {
    [CAUGHT]: [];
  }
}

/** A chaser: it grows out of nothing, and then catches the player once it is within the player's box. */
export class BulletNode extends Bullet {
  /** It has grown, and can catch. */
  IsCollision = false;

  override onLoad(): void {
    game.events.on(CAUGHT, this.GameOver, this);
  }
  override start(): void {
    this.node.setScale(0).run(
      scaleTo(0.3, 1),
      call(() => void (this.IsCollision = true)),
    );
  }
  override onDestroy(): void {
    game.events.offOwner(this);
  }

  /** Starts the chase. */
  setTarget(target: Node): void {
    this.target = target;
    this.IsMove = true;
  }

  step(dt: number): void {
    const { node, target } = this;
    const isThere = Math.abs(node.x - target.x) <= target.width / 2 && Math.abs(node.y - target.y) <= target.height / 2;
    this.chase(dt);
    if (isThere) this.hitTheTarget();
  }

  private hitTheTarget(): void {
    if (this.IsCollision) game.events.emit(CAUGHT);
  }
}
