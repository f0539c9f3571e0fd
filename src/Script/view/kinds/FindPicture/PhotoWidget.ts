import { Widget } from '#engine';
import { edges, SafeWidget } from '#script/view/parts/SafeWidget.ts';

/** As large as a photo of its shape can be between the margins, below the notch, and in their middle. */
export class PhotoWidget extends SafeWidget {
  /** Width to height. */
  ratio = 1;

  override apply(): void {
    super.apply();
    const notch = edges(this.world.root).top;
    const width = Math.min(this.node.width, (this.node.height - notch) * this.ratio);
    this.node.y -= notch / 2;
    this.node.setSize(width, width / this.ratio);
    for (const child of this.node.children) child.get(Widget)?.apply(); // window and frame follow the photo, not the margins
  }
}
