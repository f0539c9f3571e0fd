import { Component, fadeTo, type Node, remove, timed, together } from '#engine';
import { PictureViewport } from '#script/view/base/PictureViewport.ts';

/** So much of a picture may lie below its window untold. */
const UNTOLD = 60;

/**
 * Shows a sign while much of a picture lies below its window. Touched, it brings that up. Once the picture has been moved the
 * sign is gone for good.
 */
export class MoreBelow extends Component {
  sign!: Node;
  /** What the picture's viewport listens on. */
  eventNode!: Node;

  /** The window's size when the picture shifted last. */
  private size = '';

  override start(): void {
    this.sign.once('touchstart', this.bringUp, this);
    this.eventNode.on('shift', this.follow, this);
    this.follow(0, 0);
  }

  /** In a window of another size the picture has only been fitted in anew. */
  private follow(_dx: number, dy: number): void {
    const { width, height } = this.viewport.mask;
    const size = `${width} x ${height}`;
    if (size !== this.size) {
      this.size = size;
      this.sign.active = this.below > UNTOLD;
    } else if (Math.abs(dy) >= 1 && !this.viewport.isTap) {
      this.eventNode.offOwner(this);
      this.sign.destroy();
    }
  }
  /** The sign takes touches until it has faded, so that a second tap is no miss. */
  private bringUp(): void {
    this.eventNode.offOwner(this);
    const rise = timed(0.5, () => (k) => this.viewport.pan(0, this.below * k));
    this.sign.run(together(rise, fadeTo(0.5, 0)), remove());
  }

  private get viewport(): PictureViewport {
    return this.eventNode.need(PictureViewport);
  }
  /** How much of the picture lies below the window. */
  private get below(): number {
    const { mask, picture } = this.viewport;
    return mask.worldBox().y - picture.worldBox().y;
  }
}
