import { Component, type Touch, type TouchEvent } from '#engine';
import { cameFrom, followFinger } from '#script/view/base/followFinger.ts';

type Handler = ((e: TouchEvent) => void) | null;

/** Hands the touches of its node to whoever drags it. */
export class ChildMoveEvent extends Component {
  /** Despite its name: touches are handed on. While it is false they are swallowed. */
  cantClick = true;
  private to: { start?: Handler; move?: Handler; up?: Handler } = {};
  /** A finger that came down while touches were swallowed. It counts as soon as it moves afterwards, if it is still there. */
  private early: Touch | null = null;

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
    this.early = this.cantClick ? null : e.touch;
    if (this.cantClick) this.to.start?.(e);
  }
  onChildTouchMove(e: TouchEvent): void {
    if (!this.cantClick) return;
    if (e.touch === this.early && e.target.contains(cameFrom(e.touch))) this.onChildTouchStart(e);
    this.to.move?.(e);
  }
  onChildTouchUp(e: TouchEvent): void {
    if (this.cantClick) this.to.up?.(e);
  }

  private resume(): void {
    this.cantClick = true;
  }
}
