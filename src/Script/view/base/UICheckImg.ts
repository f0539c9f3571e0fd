import { Component, type Picture, Sprite } from '#engine';

/** Shows one of several pictures. */
export class UICheckImg extends Component {
  /** What shows them; the node's own sprite when there is none. */
  img: Sprite | null = null;
  imgArr: Picture[] = [];
  private _check = 0;

  /** Index of the picture that shows; none does when there is no such picture. */
  get check(): number {
    return this._check;
  }
  set check(index: number) {
    this._check = index;
    if (this.node) this.select();
  }

  override onLoad(): void {
    this.img ??= this.node.get(Sprite);
    this.select();
  }
  /** Shows one after another for ever, ten a second. */
  cycle(): void {
    this.schedule(this.next, 0.1);
  }
  private next(): void {
    this.check = (this._check + 1) % Math.max(1, this.imgArr.length);
  }
  private select(): void {
    if (this.img) this.img.picture = this.imgArr[this._check] ?? null;
  }
}
