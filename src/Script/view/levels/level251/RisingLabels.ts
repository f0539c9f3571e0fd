import { call, Label, moveBy, type Node, NodePool } from '#engine';

/** Words that rise from where something has happened, as many at a time as are needed. */
export class RisingLabels {
  private readonly labelNodePool: NodePool;

  constructor(
    template: Node,
    private readonly holder: Node,
  ) {
    this.labelNodePool = new NodePool(() => template.clone());
  }

  /** Lets the words rise from that place. */
  raise(words: string, x: number, y: number): void {
    const label = this.holder.addChild(this.labelNodePool.get()).setPosition(x, y);
    label.need(Label).text = words;
    label.active = true;
    label.run(
      moveBy(0.8, 0, 300),
      call(() => this.labelNodePool.put(label)),
    );
  }
  /** Frees those that wait. */
  clear(): void {
    this.labelNodePool.clear();
  }
}
