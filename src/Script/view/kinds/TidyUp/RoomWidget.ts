import { DESIGN } from '#engine';
import { SafeWidget, safeAreaInsets } from '#script/control/widgets/parts/SafeWidget.ts';

/** A window as high as the screen leaves room for, and never wider than what it shows. */
export class RoomWidget extends SafeWidget {
  /** Width to height of the picture behind it. */
  ratio = 1;
  /** On a screen wider than a phone's it keeps so much more free above and below, and shows the whole picture. */
  wide: { top: number; bottom: number } | null = null;

  override apply(): void {
    super.apply();
    const { node } = this;
    const screen = this.world.root;
    const wide = screen.width / screen.height > DESIGN.width / DESIGN.height ? this.wide : null;
    const safe = safeAreaInsets(screen);
    const [top, bottom] = [safe.top + (wide?.top ?? 0), safe.bottom + (wide?.bottom ?? 0)];
    node.height -= top + bottom;
    node.y += (bottom - top) / 2;
    node.width = Math.min(node.width, node.height * this.ratio);
    if (wide) node.height = node.width / this.ratio;
  }
}
