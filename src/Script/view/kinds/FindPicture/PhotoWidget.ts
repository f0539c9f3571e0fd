import { DESIGN, type Node, Widget } from '#engine';
import { SafeWidget, safeAreaInsets } from '#script/control/widgets/parts/SafeWidget.ts';
import { cover } from '#script/view/base/PictureViewport.ts';

/**
 * The window of a picture, between the margins and below the notch. It takes the picture's shape, so that all of it shows;
 * on phones one that is `wide` fills the width, and is moved up and down where the room is too low for it.
 */
export class PhotoWidget extends SafeWidget {
  /** Fills it at first. */
  picture!: Node;
  wide = false;

  override apply(): void {
    super.apply();
    const { root } = this.world;
    const notch = safeAreaInsets(root).top;
    const room = this.node.height - notch;
    const ratio = this.picture.width / this.picture.height;
    const isPhone = root.width / root.height <= DESIGN.width / DESIGN.height;
    const width = this.wide && isPhone ? this.node.width : Math.min(this.node.width, room * ratio);
    this.node.y -= notch / 2;
    this.node.setSize(width, Math.min(room, width / ratio));
    for (const child of this.node.children) child.get(Widget)?.apply(); // window and frame follow the photo, not the margins
  }
  override start(): void {
    this.picture.scale = this.node.width / this.picture.width;
    cover(this.picture); // its place in the prefab is that for a short phone
  }
}
