import { type ClickHandler, Component, callHandlers, scaleTo, type Touch, type TouchEvent, type Vec2 } from '#engine';
import { followFinger } from '../followFinger.ts';

/** What the controls share: they follow the fingers on their node, keep these from the nodes above, and have a home. */
export abstract class FingerControl extends Component {
  /** Where the node returns to. */
  protected home: Vec2 = { x: 0, y: 0 };

  /** A finger comes down. */
  protected press?(e: TouchEvent): void;
  /** It has moved. */
  protected move?(e: TouchEvent): void;
  /** It is lifted, anywhere, or taken away. */
  protected abstract release(e: TouchEvent): void;

  override start(): void {
    this.makeHome();
    followFinger(this.node, this, { down: this.hear, move: this.hear, up: this.hear });
  }
  override onDestroy(): void {
    this.node.offOwner(this);
  }

  /** Do the nodes above not hear this? */
  protected keeps(_e: TouchEvent): boolean {
    return true;
  }
  private hear(e: TouchEvent): void {
    if (!this.enabled) return;
    if (this.keeps(e)) e.stopPropagation();
    if (e.type === 'touchstart') this.press?.(e);
    else if (e.type === 'touchmove') this.move?.(e);
    else this.release(e);
  }

  protected makeHome(): void {
    this.home = { x: this.node.x, y: this.node.y };
  }
  /** Takes the home anew when the layout around has settled, unless a finger has been quicker. */
  protected makeHomeAfter(seconds: number): void {
    this.scheduleOnce(() => void (this.world.touches.heldIn(this.node).length === 0 && this.makeHome()), seconds);
  }
  protected goHome(): void {
    this.node.setPosition(this.home.x, this.home.y);
  }

  /** The finger's last step, in the coordinates in which the node moves. */
  protected stepOf({ x, y, dx, dy }: Touch): Vec2 {
    const space = this.node.parent ?? this.node;
    const [from, to] = [space.toLocal({ x: x - dx, y: y - dy }), space.toLocal({ x, y })];
    return { x: to.x - from.x, y: to.y - from.y };
  }
  /** Moves the node by that step. */
  protected follow(touch: Touch): void {
    const { x, y } = this.stepOf(touch);
    this.node.setPosition(this.node.x + x, this.node.y + y);
  }

  /** Answers a tap: the node, or its parent, goes to that scale and back. */
  protected pulse(scale: number, parent: boolean): void {
    (parent ? this.node.parent : this.node)?.run(scaleTo(0.1, scale), scaleTo(0.1, 1));
  }
}

/** How far a finger is from where it came down. */
export const travelOf = ({ x, y, startX, startY }: Touch): number => Math.hypot(x - startX, y - startY);

/** Calls what a prefab has tied to a tap, with the name of its own method. */
export const runHandler = (handler: ClickHandler): void => callHandlers([handler], handler.method);
