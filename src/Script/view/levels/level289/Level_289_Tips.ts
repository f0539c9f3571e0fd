import { Component, type Node } from '#engine';
import { fadeIn, fadeOut, showOnly } from '#script/view/base/moves.ts';

/** What the magician says beforehand, page by page. A page that is closed tells the parent "next" with its index. */
export class Level_289_Tips extends Component {
  tips!: Node;
  btn!: Node;
  index = 0;

  override onLoad(): void {
    this.node.ts = this;
    this.btn.on('touchend', this.close, this);
  }

  /** Shows a page, and after three seconds its button. */
  setData(index: number): void {
    this.index = index;
    this.node.active = true;
    showOnly(this.tips, index);
    fadeIn(this.tips, 0.2);
    this.btn.active = false;
    this.scheduleOnce(() => void (this.btn.active = true), 3);
  }

  private close(): void {
    this.btn.active = false;
    fadeOut(this.tips, 0.2);
    this.scheduleOnce(() => {
      this.node.active = false;
      this.node.parent?.emit('next', this.index);
    }, 0.2);
  }
}
