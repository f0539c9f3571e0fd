import { Component, type TouchEvent } from '#engine';
import { followFinger } from '#script/view/base/followFinger.ts';

type Handler = ((e: TouchEvent) => void) | null;

/** Hands the touches of its node to whoever drags it. */
export class ChildMoveEvent extends Component {
  /** Despite its name: touches are handed on. While it is false they are swallowed. */
  cantClick = true;
  private to: { start?: Handler; move?: Handler; up?: Handler } = {};

  override onLoad(): void {
    followFinger(this.node, this, {
      down: this.onChildTouchStart,
      move: this.onChildTouchMove,
      up: this.onChildTouchUp,
    });
  }

  /** Who hears of the touches from now on, in place of whoever did before. `up`: the finger is lifted or taken away. */
  StartSet(start?: Handler, move?: Handler, up?: Handler): void {
    this.to = { start, move, up };
  }
  /** Swallows everything for so many seconds, also the rest of a drag under way. */
  SetCantClick(seconds: number): void {
    this.cantClick = false;
    this.scheduleOnce(this.resume, seconds);
  }
  /** No more touches: the node is as if it had no relay. */
  offEvent(): void {
    this.node.offOwner(this);
  }

  onChildTouchStart(e: TouchEvent): void {
    if (this.cantClick) this.to.start?.(e);
  }
  onChildTouchMove(e: TouchEvent): void {
    if (this.cantClick) this.to.move?.(e);
  }
  onChildTouchUp(e: TouchEvent): void {
    if (this.cantClick) this.to.up?.(e);
  }

  private resume(): void {
    this.cantClick = true;
  }
}
