import { Component, Skeleton } from '#engine';

/** Lets a doll do one thing after another. */
export class Turns extends Component {
  /** Its clips, and how often each plays before the next. */
  clips: [name: string, times: number][] = [];
  private now = 0;

  override onEnable(): void {
    this.node.on('skeleton', this.next, this);
    this.play();
  }
  override onDisable(): void {
    this.node.off('skeleton', this.next, this);
  }

  private next(what: string): void {
    if (what !== 'complete') return;
    this.now = (this.now + 1) % this.clips.length;
    this.play();
  }
  private play(): void {
    this.node.need(Skeleton).play(...(this.clips[this.now] as [string, number]));
  }
}
