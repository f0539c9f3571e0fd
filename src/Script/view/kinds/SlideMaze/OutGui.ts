import { type Collider, distance, type Node } from '#engine';
import { CELL } from './Maze.ts';
import { MazeCell } from './MazeCell.ts';

/** The name of the box that lies for a moment over the way that the player has slid. */
export const PATH_BOX = 'checkGameNode';
/** Where a ghost steps out. */
export const Side = { left: 1, right: 2 } as const;
export type Side = (typeof Side)[keyof typeof Side];

/** A cell that lets out one ghost when the player comes beside it, or has slid past. */
export class OutGui extends MazeCell {
  /** Shut, and open. */
  bg1!: Node;
  bg2!: Node;
  /** Its ghost is out. */
  isOut = false;
  private onCreateGui!: (cell: number, side: Side) => void;

  /** Tells it who makes the ghost. */
  setOnCreateGui(create: (cell: number, side: Side) => void): void {
    this.onCreateGui = create;
  }

  override onEnable(): void {
    this.open(false);
    this.node.on('collide', this.onCollisionEnter, this);
  }
  override onDisable(): void {
    this.node.offOwner(this);
  }
  override update(): void {
    const { node, nowRole: player } = this;
    if (distance(node, player) <= 60 && Math.abs(node.x - player.x) >= CELL) this.release();
  }

  private onCollisionEnter({ node }: Collider): void {
    if (node.name === PATH_BOX || node === this.nowRole) this.release();
  }
  private release(): void {
    if (this.isOut) return;
    this.isOut = true;
    this.onCreateGui(this.nowIndex, this.nowRole.x > this.node.x ? Side.right : Side.left);
    this.scheduleOnce(() => this.open(true), 0.15);
  }
  private open(isOpen: boolean): void {
    this.bg1.active = !isOpen;
    this.bg2.active = isOpen;
  }
}
