import { Component, type Node, type TouchEvent, within } from '#engine';
import type { PictureViewport } from '#script/view/base/PictureViewport.ts';
import { ChildMoveEvent } from './ChildMoveEvent.ts';

/** The glass stops that many steps before the window's edge. */
const AHEAD = 3;
const TAP_TRAVEL = 15;

/**
 * A magnifying glass over a picture, on the node that is dragged. Under it shows a second picture, in line with the first.
 * The node emits 'tap' with the touch. A thing in the second picture emits 'seen' when it comes under the glass.
 */
export class Lens extends Component {
  /** In the picture: the mask that goes with the glass. Its only child is the second picture. */
  hole!: Node;
  /** How wide the hole is on the screen, however large the picture. */
  size = 126;
  viewport!: PictureViewport;

  private travel = 0;

  override onLoad(): void {
    this.node.add(ChildMoveEvent).StartSet(this.take.bind(this), this.move.bind(this), this.letGo.bind(this));
    this.viewport.node.on('shift', this.look, this);
  }
  override start(): void {
    this.look();
  }
  override onDestroy(): void {
    this.viewport.node.offOwner(this);
  }

  /** The second picture, with whatever only the glass shows. */
  get hidden(): Node {
    return this.hole.children[0] as Node;
  }

  private take(): void {
    this.travel = 0;
    this.look();
  }
  private move({ touch }: TouchEvent): void {
    const { node, viewport } = this;
    const { dx, dy } = touch;
    const { x, y } = node.toWorld();
    if (!within({ x: x + AHEAD * dx, y: y + AHEAD * dy }, viewport.mask.worldBox())) return;
    node.setPosition(node.x + dx, node.y + dy);
    this.travel += Math.abs(dx) + Math.abs(dy);
    viewport.lean(touch);
    this.look();
  }
  private letGo({ touch }: TouchEvent): void {
    this.viewport.lean(null);
    if (this.travel < TAP_TRAVEL) this.node.emit('tap', touch);
  }

  /** Puts the hole under the glass, and leaves the second picture where it is. */
  private look(): void {
    const { hole, hidden, viewport } = this;
    const { picture } = viewport;
    const { x, y } = picture.toLocal(this.node.toWorld());
    hole.setPosition(x, y).setSize(this.size / picture.scale, this.size / picture.scale);
    hidden.setPosition(-x, -y);
    for (const thing of hidden.children) {
      const seen = viewport.CheckNodeRect(thing, hole);
      const news = seen && !thing.active;
      thing.active = seen;
      if (news) thing.emit('seen');
    }
  }
}
