import { animate, Component, call, Particles } from '#engine';

/** Several particle sources, its node's children, that begin and end gently. When all are through, the node goes. */
export class Particle extends Component {
  private filled = false;

  override onLoad(): void {
    this.filled = this.node.children.length > 0;
    for (const source of this.sources) source.removeWhenOver = true;
  }
  private get sources(): Particles[] {
    return this.node.children.flatMap((child) => child.get(Particles) ?? []);
  }

  /** From one particle to all of them in so many seconds. */
  easeIn(seconds: number): void {
    for (const source of this.sources) {
      const { count } = source;
      source.count = 1;
      this.node.run(animate<Particles>(seconds, source, { count }));
    }
  }
  /** No new ones. */
  stop(): void {
    for (const source of this.sources) source.stop();
  }
  /** Fewer and fewer, then no new ones. */
  easeOut(seconds = 2): void {
    for (const source of this.sources) {
      this.node.run(
        animate<Particles>(seconds, source, { count: 1 }),
        call(() => source.stop()),
      );
    }
  }

  override update(): void {
    if (this.filled && this.sources.length === 0) this.node.destroy();
  }
}
