import { type Action, Component, call, Label, moveBy, type Node, NodePool, type Vec2 } from '#engine';

/** Copies of one node that show for a moment on this layer and are used again: `layer.add(Flyers, { model })`. */
export class Flyers extends Component {
  model!: Node;

  private readonly pool = new NodePool(() => this.model.clone());

  override onDestroy(): void {
    this.pool.clear();
  }

  /** Sends one on its way from that place, and gives it to be dressed. */
  send({ x, y }: Vec2, way: Action): Node {
    const flyer = this.node.addChild(this.pool.get()).setPosition(x, y);
    flyer.active = true;
    flyer.opacity = 255;
    flyer.run(
      way,
      call(() => this.pool.put(flyer)),
    );
    return flyer;
  }
  /** Where the model is a label: these words rise from that place for so many seconds. */
  raise(words: string, from: Vec2, seconds: number): void {
    this.send(from, moveBy(seconds, 0, 300)).need(Label).text = words;
  }
}
