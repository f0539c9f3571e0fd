import { Component, forever, scaleTo, sequence } from '#engine';

/** Lets its node pulse for ever, once a second. */
export class ScaleNode extends Component {
  override onLoad(): void {
    this.node.run(forever(sequence(scaleTo(0.5, 1.1), scaleTo(0.5, 1))));
  }
}
