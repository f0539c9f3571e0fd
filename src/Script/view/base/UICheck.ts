import { Component } from '#engine';
import { showOnly } from './moves.ts';

/** Shows one child of its node at a time. Tapped, it tells its parent ("onCheck" with `checkID`), which decides what shows. */
export class UICheck extends Component {
  checkID = 0;
  private _check = 0;

  /** Index of the child that shows; none does when there is no such child. */
  get check(): number {
    return this._check;
  }
  set check(index: number) {
    this._check = index;
    if (this.node) this.selectNode();
  }

  override onLoad(): void {
    this.node.ck = this;
    this.node.on('touchend', this.onClick, this);
    this.selectNode();
  }
  /** Shows what the number says. */
  selectNode(): void {
    showOnly(this.node, this._check);
  }
  /** Tells the parent of a tap. */
  onClick(): void {
    this.node.parent?.emit('onCheck', this.checkID);
  }
}
