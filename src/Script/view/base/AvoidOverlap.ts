import { Component, type Node, overlap, type Rect } from '#engine';
import { safeAreaInsets } from '#script/control/widgets/parts/SafeWidget.ts';
import { tiedTo } from './tiedTo.ts';

/**
 * For what belongs to the scene and is seen whole or not at all: a sign below the title, a head above the tray. It goes down
 * until the title, the clock and the buttons are clear of it, and does not show where something still cuts it off.
 */
export class AvoidOverlap extends Component {
  /** So far it may go down. */
  drop = 0;
  private home = 0;

  override onLoad(): void {
    this.home = this.node.y;
  }
  override onEnable(): void {
    this.world.root.on('resize', this.settle, this);
    this.settle();
  }
  override onDisable(): void {
    this.world.root.offOwner(this);
  }

  /** When the others stand in their places, and again when the level has moved the title. */
  private settle(): void {
    for (const seconds of [0, 0.2]) this.scheduleOnce(() => this.place(), seconds);
  }
  private place(): void {
    const { node, home, drop } = this;
    const { root } = this.world;
    const parent = node.parent as Node;
    const isCutBy = (other: Rect): boolean => overlap(node.worldBox(), other);
    const above = { x: 0, y: root.height - safeAreaInsets(root).top, width: root.width, height: root.height };
    const hanging = [above, ...tiedTo(root, 'top', node)];
    node.y = home;
    for (let low = hanging.find(isCutBy); low && home - node.y <= drop; low = hanging.find(isCutBy)) {
      const { y, height } = node.worldBox();
      node.y -= parent.toLocal({ x: 0, y: y + height }).y - parent.toLocal({ x: 0, y: low.y }).y + 1;
    }
    const { x, y, width } = node.worldBox();
    const isWhole = x >= 0 && y >= 0 && x + width <= root.width && !tiedTo(root, 'bottom', node).some(isCutBy);
    node.opacity = isWhole && home - node.y <= drop ? 255 : 0;
  }
}
