import { Component, type Touch, type TouchEvent } from '#engine';

/**
 * A finger that stays on its node: `thief.add(LongPress, { seconds: 2, held: unmask })`. The nodes above hear the touch as
 * ever. `destroy()` ends it.
 */
export class LongPress extends Component {
  /** From here on a press is long. */
  seconds = 1;
  /** Asked when the finger comes down: does it count just now? */
  when = (): boolean => true;
  /** The time is over, and the finger is still down. */
  held?: (touch: Touch) => void;
  /** It is lifted after that: on the node ('touchend') or elsewhere ('touchcancel'). `e.touch` tells how far it has gone. */
  released?: (e: TouchEvent) => void;

  private press: { touch: Touch; isLong: boolean } | null = null;

  override onEnable(): void {
    this.node.on('touchstart', this.down, this).on('touchend', this.up, this).on('touchcancel', this.up, this);
  }
  override onDisable(): void {
    this.node.offOwner(this);
    this.forget();
  }

  private down({ touch }: TouchEvent): void {
    if (this.press || !this.when()) return;
    const press = { touch, isLong: false };
    this.press = press;
    this.scheduleOnce(() => {
      press.isLong = true;
      this.held?.(touch);
    }, this.seconds);
  }
  private up(e: TouchEvent): void {
    if (e.touch !== this.press?.touch) return;
    const { isLong } = this.press;
    this.forget();
    if (isLong) this.released?.(e);
  }
  private forget(): void {
    this.press = null;
    this.unscheduleAll();
  }
}
