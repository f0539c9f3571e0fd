import { Component, type Mask, type TouchEvent, type Vec2 } from '#engine';

/** The finger on its node draws into a mask. The line trails it by one step. */
export class DarwImage extends Component {
  /** A drawn mask. */
  mask!: Mask;
  /** How wide the line is. */
  CLEAR_LINE_WIDTH = 20;

  /** The last two points of this stroke. */
  private points: readonly Vec2[] = [];

  override onEnable(): void {
    this.node.on('touchmove', this.draw, this).on('touchend', this.lift, this).on('touchcancel', this.lift, this);
  }
  override onDisable(): void {
    this.node.offOwner(this);
    this.lift();
  }

  private draw({ touch }: TouchEvent): void {
    const at = this.mask.node.toLocal(touch);
    const [from, to] = this.points;
    if (from && to) this.mask.line(from.x, from.y, to.x, to.y, this.CLEAR_LINE_WIDTH);
    else this.mask.circle(at.x, at.y, this.CLEAR_LINE_WIDTH / 2);
    this.points = [...this.points.slice(-1), at];
  }
  private lift(): void {
    this.points = [];
  }
}
