import { Component, type TouchEvent } from '#engine';

/** Keeps touches that begin on its node from the scene behind, which would follow the finger. */
export class StopPropagation extends Component {
  override onLoad(): void {
    this.node.on('touchstart', this.stop, this);
  }
  private stop(e: TouchEvent): void {
    e.stopPropagation();
  }
}
