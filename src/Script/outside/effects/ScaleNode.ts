import { Component } from '#engine';
import { beat } from '#script/view/base/moves.ts';

/** Lets its node pulse for ever, once a second. */
export class ScaleNode extends Component {
  override onLoad(): void {
    this.node.run(beat(0.5, 1.1));
  }
}
