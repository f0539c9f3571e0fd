import { Component } from '../core/component.ts';
import type { TouchEvent } from '../core/touch.ts';

/** Swallows every touch on its node, and takes the fingers off everything else when it comes on. */
export class TouchBlocker extends Component {
  override onEnable(): void {
    for (const type of ['touchstart', 'touchmove', 'touchend', 'touchcancel', 'wheel'] as const) {
      this.node.on(type, (e: TouchEvent) => e.stopPropagation(), this);
    }
    this.world.touches.releaseAll(this.node);
  }
  override onDisable(): void {
    this.node.offOwner(this);
  }
}
