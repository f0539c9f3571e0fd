import type { Touch, TouchEvent, Vec2 } from '#engine';
import { cameFrom } from '../followFinger.ts';
import type { PictureViewport } from '../PictureViewport.ts';
import type { Carried } from './Carried.ts';

/**
 * The player's hand on a picture: it hears the fingers in the viewport's place. One that comes down on a thing holds it, and
 * near the sides of the window the picture goes on under it; any other moves the picture.
 */
export abstract class Hand<Thing extends Carried = Carried> {
  protected held: Thing | null = null;
  /** What the finger came down on too early. It is taken as soon as it can be, if the finger is still there. */
  private wanted: Thing | undefined;

  protected abstract readonly view: PictureViewport;
  /** What a finger there means. */
  protected abstract under(finger: Vec2): Thing | undefined;
  /** Can it be taken just now? */
  protected isFree(_thing: Thing): boolean {
    return true;
  }
  /** It is let go. True: it stays where it is, or where that has put it. */
  protected abstract dropped(thing: Thing, finger: Touch): boolean;
  protected abstract sendHome(thing: Thing): void;

  /** That finger holds the thing from now on. */
  protected hold(thing: Thing, finger: Touch): void {
    this.wanted = undefined;
    this.held = thing;
    thing.take(finger);
  }
  /** What is held goes home, and nothing comes of it. */
  letGo(): void {
    const thing = this.open();
    if (thing) this.sendHome(thing);
  }

  onTouchStart(e: TouchEvent): void {
    if (this.held) return;
    this.reach(e.touch);
    this.takeWanted(e.touch);
    if (!this.held) this.view.onTouchStart(e);
  }
  onTouchMove(e: TouchEvent): void {
    const { view } = this;
    const { touch } = e;
    this.takeWanted(touch);
    if (!this.held) view.onTouchMove(e);
    if (this.held?.touch !== touch) return;
    this.held.move();
    if (this.held?.follows) view.lean({ x: touch.x, y: view.mask.toWorld().y });
  }
  onTouchUp(e: TouchEvent): void {
    this.wanted = undefined;
    const thing = this.open();
    if (!thing) this.view.onTouchUp(e);
    else if (this.dropped(thing, e.touch)) thing.lay();
    else this.sendHome(thing);
  }
  _onMouseWheel(e: TouchEvent): void {
    this.view._onMouseWheel(e);
  }

  /** A finger has come down, and takes nothing yet. */
  protected reach(finger: Touch): void {
    this.wanted = this.under(finger);
  }
  private takeWanted(finger: Touch): void {
    const thing = this.wanted;
    if (!thing || !this.isFree(thing) || this.under(cameFrom(finger)) !== thing || !this.view.hold(finger)) return;
    this.hold(thing, finger);
  }
  private open(): Thing | null {
    const thing = this.held;
    this.held = null;
    if (!thing) return null;
    thing.letGo();
    this.view.letGo();
    return thing;
  }
}
