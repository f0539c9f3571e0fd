import { animate, backOut, clamp, fadeTo, hide, Label, type ProgressBar, scaleTo, wait } from '#engine';
import { showOnly } from '#script/view/base/moves.ts';

const FULL = 10;

/** How somebody feels, from 0 to 10: a bar with a face that tells the same, and the last change beside it. */
export class Meter {
  constructor(
    private readonly bar: ProgressBar,
    private now = 5,
  ) {
    bar.progress = this.now / FULL;
    this.pullFace();
  }

  get isEmpty(): boolean {
    return this.now < 1;
  }
  get isFull(): boolean {
    return this.now >= FULL;
  }

  /** Goes up, or down. */
  add(points: number): void {
    const { bar } = this;
    this.now += points;
    bar.node.run(animate(0.4, bar, { progress: clamp(this.now / FULL, 0, 1) }));
    this.pullFace();
    this.tell(points);
  }

  /** Angry, neither, or pleased. */
  private pullFace(): void {
    const face = this.bar.node.child('脸');
    showOnly(face, this.now < 4 ? 0 : this.now < 7 ? 1 : 2);
    face.run(scaleTo(0.12, 1.3), scaleTo(0.25, 1, 1, backOut));
  }
  private tell(points: number): void {
    const mark = this.bar.node.child('变化');
    mark.need(Label).text = points > 0 ? `+${points}` : `${points}`;
    mark.stop();
    mark.active = true;
    mark.opacity = 255;
    mark.run(wait(0.8), fadeTo(0.4, 0), hide());
  }
}
