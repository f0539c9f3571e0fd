import { Component, type Picture, Sprite } from '#engine';

/** Shows one of several pictures. */
export class UICheckImg extends Component {
  /** What shows them; the node's own sprite when there is none. */
  img: Sprite | null = null;
  imgArr: Picture[] = [];
  private _check = 0;
  /** How far the cycle of `star` has come. */
  private index = 0;

  /** Index of the picture that shows; none does when there is no such picture. */
  get check(): number {
    return this._check;
  }
  set check(index: number) {
    this._check = index;
    if (this.node) this.selectNode();
  }

  override onLoad(): void {
    this.node.ck = this;
    this.img ??= this.node.get(Sprite);
    this.selectNode();
  }
  /** Shows one after another for ever, ten a second. */
  star(): void {
    this.schedule(this.next, 0.1);
  }
  private next(): void {
    this.index = (this.index + 1) % Math.max(1, this.imgArr.length);
    this.check = this.index;
  }
  /** Shows what the number says. */
  selectNode(): void {
    if (this.img) this.img.picture = this.imgArr[this._check] ?? null;
  }
}
