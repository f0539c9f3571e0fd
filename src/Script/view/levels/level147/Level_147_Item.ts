import { Component } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';

/** Shows one of its children, and is as wide as that. */
export class Level_147_Item extends Component {
  /** Not 0: a tap on it is told to its parent, as "onClick" with `check`. */
  click = 0;
  private shown = 0;

  /** Which child shows. A copy of the node shows the same. */
  get check(): number {
    return this.shown;
  }
  set check(index: number) {
    this.shown = index;
    this.given.add('check');
    if (this.node) this.apply();
  }

  override onLoad(): void {
    this.node.ts = this;
  }
  override start(): void {
    if (this.click) this.node.on('touchend', () => this.node.parent?.emit('onClick', this.check), this);
    this.apply();
  }

  private apply(): void {
    showOnly(this.node, this.shown);
    this.node.width = this.node.children[this.shown]?.width ?? this.node.width;
  }
}
