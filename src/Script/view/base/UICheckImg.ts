import { type Picture, Sprite } from '#engine';
import { Choice } from './Choice.ts';

/** Shows one of several pictures. */
export class UICheckImg extends Choice {
  /** What shows them; the node's own sprite when there is none. */
  img: Sprite | null = null;
  imgArr: Picture[] = [];
  /** How far the cycle of `star` has come. */
  private index = 0;

  override onLoad(): void {
    this.img ??= this.node.get(Sprite);
    super.onLoad();
  }
  /** Shows one after another for ever, ten a second. */
  star(): void {
    this.schedule(this.next, 0.1);
  }
  private next(): void {
    this.index = (this.index + 1) % Math.max(1, this.imgArr.length);
    this.check = this.index;
  }
  override selectNode(): void {
    if (this.img) this.img.picture = this.imgArr[this.check] ?? null;
  }
}
