import { Component } from '#engine';

/** Shows one of several things. On its node it stands as `ck`. */
export abstract class Choice extends Component {
  private _check = 0;

  /** Index of what shows; nothing does when there is no such thing. */
  get check(): number {
    return this._check;
  }
  set check(index: number) {
    this._check = index;
    if (this.node) this.selectNode();
  }

  override onLoad(): void {
    this.node.ck = this;
    this.selectNode();
  }
  /** Shows what the number says. */
  abstract selectNode(): void;
}
