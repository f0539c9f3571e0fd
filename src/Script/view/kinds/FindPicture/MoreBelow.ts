import { Component, fadeTo, type Node, quadOut, remove, timed, together } from '#engine';
import { ClickType, PictureViewport } from '#script/view/base/PictureViewport.ts';

/** So much of a picture may lie below its window untold. */
const UNTOLD = 60;

/**
 * Shows a sign while the picture goes on below its window. Touched, it brings that up. Once the picture has been moved the
 * sign is gone for good.
 */
export class MoreBelow extends Component {
  sign!: Node;
  /** What the picture's viewport listens on. */
  eventNode!: Node;

  override onLoad(): void {
    this.eventNode.on('shift', this.look, this);
    this.sign.once('touchstart', this.bringUp, this);
  }

  private look(_dx: number, dy: number): void {
    const { picture, minImageScale, clickType, moveLength, tapTravel } = this.viewport;
    const isPulled = dy !== 0 && clickType === ClickType.panning && moveLength >= tapTravel; // a tap may slip a little
    if (isPulled || picture.scale > minImageScale) {
      this.eventNode.offOwner(this);
      this.sign.destroy();
    } else this.sign.active = this.below > UNTOLD;
  }
  /** The sign takes touches until it has faded, so that a second tap is no miss. */
  private bringUp(): void {
    const { viewport, below, sign } = this;
    this.eventNode.offOwner(this);
    let risen = 0;
    const rise = timed(
      0.35,
      () => (k) => {
        viewport.pan(0, below * k - risen);
        risen = below * k;
      },
      quadOut,
    );
    sign.run(together(rise, fadeTo(0.5, 0)), remove());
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
