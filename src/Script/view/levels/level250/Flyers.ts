import { type Action, call, type Node, NodePool, type Vec2 } from '#engine';

/** Copies of one node that show for a moment and are used again. */
export class Flyers {
  private readonly pool: NodePool;

  constructor(
    model: Node,
    private readonly layer: Node,
  ) {
    this.pool = new NodePool(() => model.clone());
  }

  /** Sends one on its way from that place of the layer, and gives it to be dressed. */
  send({ x, y }: Vec2, way: Action): Node {
    const flyer = this.layer.addChild(this.pool.get()).setPosition(x, y);
    flyer.active = true;
    flyer.opacity = 255;
    flyer.run(
      way,
      call(() => this.pool.put(flyer)),
    );
    return flyer;
  }
}
