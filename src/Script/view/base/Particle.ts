import { animate, Component, call, Particles } from '#engine';

/** Several particle sources, its node's children, that begin and end gently. When all are through, the node goes. */
export class Particle extends Component {
  /** Its children at first: a node that had none stays. */
  private count = 0;

  override onLoad(): void {
    this.node.ts = this;
    this.count = this.node.children.length;
    this.setAuto();
  }
  /** Has every source remove itself when it is through. */
  setAuto(): void {
    for (const source of this.sources) source.removeWhenOver = true;
  }
  private get sources(): Particles[] {
    return this.node.children.flatMap((child) => child.get(Particles) ?? []);
  }

  /** From one particle to all of them in so many seconds. */
  startDelay(seconds: number): void {
    for (const source of this.sources) {
      const { count } = source;
      source.count = 1;
      this.node.run(animate<Particles>(seconds, source, { count }));
    }
  }
  /** `startDelay` under the name by which all helpers take their data. */
  setData(seconds: number): void {
    this.startDelay(seconds);
  }
  /** No new ones. */
  stop(): void {
    for (const source of this.sources) source.stop();
  }
  /** Fewer and fewer, then no new ones. */
  stopDelay(seconds = 2): void {
    for (const source of this.sources) {
      this.node.run(
        animate<Particles>(seconds, source, { count: 1 }),
        call(() => source.stop()),
      );
    }
  }

  override update(): void {
    if (this.count > 0 && this.sources.length === 0) this.node.destroy();
  }
}
