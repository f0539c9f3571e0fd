import { Component, type TouchEvent } from '#engine';

type Handler = (e: TouchEvent) => void;
interface DragHandlers {
  start?: Handler;
  move?: Handler;
  /** The finger is lifted or taken away. */
  end?: Handler;
}

/** Hands the touches of its node to whoever drags it. */
export class ChildMoveEvent extends Component {
  private to: DragHandlers = {};
  private paused = false;

  override onLoad(): void {
    this.node.on('touchstart', this.onStart, this);
    this.node.on('touchmove', this.onMove, this);
    this.node.on('touchend', this.onEnd, this);
    this.node.on('touchcancel', this.onEnd, this);
  }

  /** Who hears of the touches from now on, in place of whoever did before. */
  relay(to: DragHandlers): void {
    this.to = to;
  }
  /** Swallows everything for so many seconds, also the rest of a drag under way. */
  pause(seconds: number): void {
    this.paused = true;
    this.scheduleOnce(this.resume, seconds);
  }
  private resume(): void {
    this.paused = false;
  }
  /** No more touches: the node is as if it had no relay. */
  stop(): void {
    this.node.offOwner(this);
  }

  private onStart(e: TouchEvent): void {
    if (!this.paused) this.to.start?.(e);
  }
  private onMove(e: TouchEvent): void {
    if (!this.paused) this.to.move?.(e);
  }
  private onEnd(e: TouchEvent): void {
    if (!this.paused) this.to.end?.(e);
  }
}
