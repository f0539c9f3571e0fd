import { Component, type Node } from '#engine';

/** Something that flies at the player. Its `Swarm` moves it. */
export abstract class Bullet extends Component {
  /** From `setTarget` until `GameOver`. */
  IsMove = false;
  /** The player, whose parent has the same coordinates as the bullet's. */
  target!: Node;
  /** Units a second. */
  bulletSpeed = 75;

  /** One frame of its flight. There may be two thousand in a frame: it must allocate nothing. */
  abstract step(dt: number): void;

  /** Freezes it. */
  GameOver(): void {
    this.IsMove = false;
    this.node.stop();
    this.node.scaleY = 1;
  }

  /** One frame's way straight towards the player. */
  protected chase(dt: number): void {
    const { node, target } = this;
    const dx = target.x - node.x;
    const dy = target.y - node.y;
    const share = (this.bulletSpeed * dt) / (Math.sqrt(dx * dx + dy * dy) || 1);
    node.setPosition(node.x + dx * share, node.y + dy * share);
  }
}
