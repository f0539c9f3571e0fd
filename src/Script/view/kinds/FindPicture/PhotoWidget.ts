import { type Node, Widget } from '#engine';
import { edges, SafeWidget } from '#script/control/view/parts/SafeWidget.ts';

/** As large as a photo of its picture can be between the margins, below the notch, and in their middle. */
export class PhotoWidget extends SafeWidget {
  /** Fills it at first. */
  picture!: Node;

  override apply(): void {
    super.apply();
    const notch = edges(this.world.root).top;
    const ratio = this.picture.width / this.picture.height;
    const width = Math.min(this.node.width, (this.node.height - notch) * ratio);
    this.node.y -= notch / 2;
    this.node.setSize(width, width / ratio);
    for (const child of this.node.children) child.get(Widget)?.apply(); // window and frame follow the photo, not the margins
  }
  override start(): void {
    this.picture.scale = this.node.width / this.picture.width;
  }
}
