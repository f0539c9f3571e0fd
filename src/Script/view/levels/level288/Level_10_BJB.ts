import { Component, clamp, moveTo, type Node, type TouchEvent } from '#engine';
import { followFinger } from '#script/view/base/followFinger.ts';
import { PAGE } from './data.ts';

/** A page that is pulled further than this turns. */
const TURNS = 160;

/** The notebook's screen: two pages, one below the other. A drag turns them, and a tap chooses the one that shows. */
export class Level_10_BJB extends Component {
  mask!: Node;
  group!: Node;
  page = 0;
  private cb: ((page: number) => void) | null = null;
  private dragged = false;

  override onLoad(): void {
    this.node.ts = this;
    followFinger(this.mask, this, { down: () => void (this.dragged = false), move: this.pull, up: this.release });
  }

  /** Who hears which page was chosen. */
  setCB(cb: (page: number) => void): void {
    this.cb = cb;
  }

  private pull({ touch }: TouchEvent): void {
    if (touch.dy === 0) return;
    this.dragged = true;
    this.group.stop();
    this.group.y = clamp(this.group.y + touch.dy, 0, PAGE);
  }
  private release(): void {
    if (!this.dragged) {
      this.mask.offOwner(this);
      this.cb?.(this.page);
      return;
    }
    if (Math.abs(this.group.y - this.page * PAGE) > TURNS) this.page = 1 - this.page;
    this.group.run(moveTo(0.2, 0, this.page * PAGE));
  }
}
