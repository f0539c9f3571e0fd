import { Component } from '#engine';

/** Shows as many of its node's children as it counts. */
export class UICount extends Component {
  private _count = 0;

  get count(): number {
    return this._count;
  }
  set count(count: number) {
    this._count = count;
    if (this.node) this.selectNode();
  }

  override onLoad(): void {
    this.node.ct = this;
    this.selectNode();
  }
  /** Shows what the number says. */
  selectNode(): void {
    this.node.children.forEach((child, i) => void (child.active = i < this._count));
  }
}
