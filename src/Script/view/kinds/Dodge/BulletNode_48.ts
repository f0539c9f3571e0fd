import type { Node, Vec2 } from '#engine';
import { Bullet } from './Bullet.ts';

/** How a bullet moves. */
export const MoveType = { homing: 0, bouncer: 1, shield: 2, phrase: 3, leftward: 4, rightward: 5, sweep: 6 } as const;
export type MoveType = (typeof MoveType)[keyof typeof MoveType];

/** So far from the middle a bullet that flies straight ends, and one that comes from the side begins. */
export const OUTSIDE = 1000;
const TURNS_AT = 350;
/** Degrees for each unit. */
const ROLL = 2.5;
/** Times the usual speed. */
const SIDE_SPEED = 7;
const STILL: Vec2 = { x: 0, y: 0 };
const HEADINGS: Partial<Record<MoveType, Vec2>> = {
  [MoveType.leftward]: { x: -SIDE_SPEED, y: 0 },
  [MoveType.rightward]: { x: SIDE_SPEED, y: 0 },
};

type Hit = (type: MoveType, bullet: BulletNode_48) => void;

/** A bullet of the three bosses. It hits in every frame in which the player's middle is within its box. */
export class BulletNode_48 extends Bullet {
  /** The share of its picture that hits. */
  core = 1;
  moveType: MoveType = MoveType.homing;
  /** Where one that flies straight goes, in times its `bulletSpeed`. */
  moveDir = STILL;
  /** Where a bouncer is heading. */
  isMoveLeft = true;
  private hit!: Hit;

  /** Sets it off. */
  setTarget(target: Node, hit: Hit, moveType: MoveType, moveDir = HEADINGS[moveType] ?? STILL): void {
    this.target = target;
    this.hit = hit;
    this.moveType = moveType;
    this.moveDir = moveDir;
    this.IsMove = true;
  }

  step(dt: number): void {
    const { node, target, moveType } = this;
    const reach = this.core / 2;
    if (moveType === MoveType.homing) this.chase(dt);
    else if (moveType === MoveType.bouncer) this.bounce(this.bulletSpeed * dt);
    else if (this.moveDir !== STILL) this.fly(this.bulletSpeed * dt);
    if (Math.abs(target.y - node.y) > node.height * reach) return;
    if (Math.abs(target.x - this.middleX) <= node.width * reach && this.IsMove) this.hit(moveType, this);
  }

  /** The middle of its hit box: a sweep of full width reaches to the right from where it is. */
  private get middleX(): number {
    const { node } = this;
    return this.moveType === MoveType.sweep && node.scaleX === 1 ? node.x + node.width / 2 : node.x;
  }

  /** Stops it and takes it away. */
  end(): void {
    this.GameOver();
    this.node.destroy();
  }

  private bounce(far: number): void {
    const { node } = this;
    const way = this.isMoveLeft ? -far : far;
    node.x += way;
    node.angle -= way * ROLL; // it rolls, so that one sees where it is heading
    if (Math.abs(node.x) >= TURNS_AT) this.isMoveLeft = node.x > 0;
  }
  private fly(far: number): void {
    const { node, moveDir } = this;
    node.setPosition(node.x + moveDir.x * far, node.y + moveDir.y * far);
    if (Math.abs(this.moveType === MoveType.phrase ? node.y : node.x) >= OUTSIDE) this.end();
  }
}
