import type { Touch } from '#engine';
import { LockingControl } from './LockingControl.ts';

/** A control whose node follows the finger, as far as its properties let it. */
export abstract class DragControl extends LockingControl {
  /** Returns home when it is let go. */
  isBackLoacTion = true;
  /** Follows the finger on this axis. */
  ismoveX = true;
  ismoveY = true;
  /** 1 both ways, 2 only to the left, 3 only to the right. */
  touchDis: 1 | 2 | 3 = 1;
  /** Lies above its siblings while it is dragged. */
  isZindex = true;

  /** Its place among them at home. */
  protected homeZ = 0;

  /** Where it is now becomes its home. */
  shuaxingLoca(): void {
    super.makeHome();
  }
  protected override makeHome(): void {
    super.makeHome();
    this.homeZ = this.node.zIndex;
  }

  /** Takes the finger's last step, first across, then up or down; `moved` hears of each. */
  protected slide(touch: Touch, moved?: () => void): void {
    const { x, y } = this.stepOf(touch);
    if (this.ismoveX && { 1: true, 2: x < 0, 3: x > 0 }[this.touchDis]) {
      this.node.x += x;
      moved?.();
    }
    if (this.ismoveY) {
      this.node.y += y;
      moved?.();
    }
  }
}
