import { Component, type TouchEvent } from '#engine';

/** Keeps touches that begin on its node from the scene behind, which would follow the finger. */
export class StopPropagation extends Component {
  override onLoad(): void {
    this.node.on('touchstart', this.onMaskMouseDown, this);
  }
  /** The touch goes no further. */
  onMaskMouseDown(e: TouchEvent): void {
    e.stopPropagation();
  }
}
