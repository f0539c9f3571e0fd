import { Component, call, fadeTo, hide, type Node } from '#engine';

/** The computer's screen, close up. Its button tells the parent "dn-ok"; a tap beside it only closes it. */
export class Level_13_DN extends Component {
  bg!: Node;
  btn!: Node;
  /** False while it fades. */
  canC = true;

  override start(): void {
    this.bg.on('touchend', this.onClose, this);
    this.btn.on('touchend', this.onClick, this);
  }

  private onClose(): void {
    if (!this.canC) return;
    this.canC = false;
    this.node.run(
      fadeTo(0.2, 0),
      call(() => void (this.canC = true)),
      hide(),
    );
  }
  private onClick(): void {
    if (!this.canC) return;
    this.onClose();
    this.node.parent?.emit('dn-ok');
  }
}
