import { Component, Drawing, type TouchEvent, type Vec2 } from '#engine';
import { followFinger } from '#script/view/base/followFinger.ts';

/** Lets a finger draw on its node's `Drawing`. Strokes can be taken back until they are kept. */
export class Sketch extends Component {
  lineWidth = 15;
  strokeColor = 0x000000;

  private readonly strokes: Vec2[][] = [];
  /** So many of them stay for good. */
  private kept = 0;
  /** The one that the finger is drawing. */
  private stroke: Vec2[] | null = null;

  /** Something has been drawn that is not kept yet. */
  get hasNewStrokes(): boolean {
    return this.strokes.length > this.kept;
  }

  override onLoad(): void {
    followFinger(this.node, this, { down: this.begin, move: this.extend, up: this.end });
  }

  /** What is drawn by now can no longer be taken back. */
  keep(): void {
    this.kept = this.strokes.length;
  }
  /** Takes the last new stroke back, and tells whether there was one. */
  undo(): boolean {
    if (!this.hasNewStrokes) return false;
    this.strokes.pop();
    this.node.need(Drawing).clear();
    for (const stroke of this.strokes) stroke.forEach((point, i) => void this.join(stroke[i - 1], point));
    return true;
  }

  private begin({ touch }: TouchEvent): void {
    this.stroke = [this.node.toLocal(touch)];
    this.strokes.push(this.stroke);
  }
  private extend({ touch }: TouchEvent): void {
    if (!this.stroke) return;
    const point = this.node.toLocal(touch);
    this.join(this.stroke[this.stroke.length - 1], point);
    this.stroke.push(point);
  }
  private end(): void {
    this.stroke = null;
  }
  private join(from: Vec2 | undefined, to: Vec2): void {
    if (from)
      this.node.need(Drawing).line(from.x, from.y, to.x, to.y, { line: this.strokeColor, width: this.lineWidth });
  }
}
