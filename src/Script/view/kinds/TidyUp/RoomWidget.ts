import { edges, SafeWidget } from '#script/view/parts/SafeWidget.ts';

/** A window as high as the screen leaves room for, and never wider than what it shows. */
export class RoomWidget extends SafeWidget {
  /** Width to height of the picture behind it. */
  ratio = 1;

  override apply(): void {
    super.apply();
    const { node } = this;
    const { top, bottom } = edges(this.world.root);
    node.height -= top + bottom;
    node.y += (bottom - top) / 2;
    node.width = Math.min(node.width, node.height * this.ratio);
  }
}
