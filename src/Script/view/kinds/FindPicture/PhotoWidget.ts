import { SafeWidget } from '#script/view/parts/SafeWidget.ts';

/** As large as a photo of its shape can be between the margins, and in their middle. */
export class PhotoWidget extends SafeWidget {
  /** Width to height. */
  ratio = 1;

  override apply(): void {
    super.apply();
    const width = Math.min(this.node.width, this.node.height * this.ratio);
    this.node.setSize(width, width / this.ratio);
  }
}
