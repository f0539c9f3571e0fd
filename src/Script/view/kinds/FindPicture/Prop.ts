import { distance, moveTo, type Node, type Running, type TouchEvent, type Vec2 } from '#engine';
import type { PictureViewport } from '#script/view/base/PictureViewport.ts';
import { ChildMoveEvent } from './ChildMoveEvent.ts';

/** What a thing in the picture does under a finger. Let go, it tries `tap`, `drop`, `swipe` and `missed` in this order. */
export interface PropRule {
  /** It follows the finger. */
  drag?: boolean;
  /** Held, it lies over everything else, so many times as large. */
  lifts?: number;
  /** Picked up, it jumps under the finger. */
  snaps?: boolean;
  /** Held near the window's edge, it moves the picture on. */
  scrolls?: boolean;
  /** A finger comes down on it. */
  held?(): void;
  /** The finger moves, measured in the picture's own units. */
  moved?(dx: number, dy: number): void;
  /** Let go where it was touched. */
  tap?(): void;
  /** Let go close to one of these. */
  drop?: Drop | readonly Drop[];
  /** Let go after a way of more than `over` on the screen, or in the picture's own units; `now`: without waiting for that. */
  swipe?: { way: Way; over: number; inPicture?: boolean; now?: boolean; do(): void };
  /** Let go, and nothing else took it. */
  missed?(): void;
  /** A missed one goes back to where it was picked up: at once, or within so many seconds. */
  back?: boolean | number;
}
interface Drop {
  on: Node;
  /** Only while this holds. */
  when?(): boolean;
  /** How close, in the picture's own units. Without it the finger must be on the other thing, which must be shown. */
  within?: number;
  /** `within` counts on the screen: zooming in makes it harder. */
  onScreen?: boolean;
  /** The thing can be used again afterwards. */
  again?: boolean;
  do(): void;
}

const WAYS = {
  left: (dx: number) => Math.max(0, -dx),
  right: (dx: number) => Math.max(0, dx),
  up: (_: number, dy: number) => Math.max(0, dy),
  down: (_: number, dy: number) => Math.max(0, -dy),
  any: (dx: number, dy: number) => Math.abs(dx) + Math.abs(dy),
};
type Way = keyof typeof WAYS;

/** A touch on a prop that travels that far is no tap. */
const TAP_TRAVEL = 15;
/** Above all that lies in the picture. */
const OVER = 999;

/** A thing in the picture that is touched on its own: the picture does not move then, and a miss costs nothing. */
export class Prop {
  private readonly relay: ChildMoveEvent;
  /** Where it was picked up. */
  private home: Vec2 = { x: 0, y: 0 };
  private held = false;
  private flight: Running | null = null;
  private travel = 0;
  private swiped = 0;

  constructor(
    private readonly node: Node,
    private readonly rule: PropRule,
    private readonly view: PictureViewport,
  ) {
    this.relay = node.get(ChildMoveEvent) ?? node.add(ChildMoveEvent);
    this.relay.StartSet(this.onStart.bind(this), this.onMove.bind(this), this.onEnd.bind(this));
  }

  /** It has done its part: from now on touches go to the picture. A finger that holds it loses it. */
  retire(): void {
    this.relay.offEvent();
    this.release();
  }
  /** It takes no touches for so many seconds. */
  pause(seconds: number): void {
    this.relay.SetCantClick(seconds);
    this.release();
  }
  /** Back to where it was picked up. Whoever catches it on its way does not change that. */
  goHome(seconds = 0): void {
    const { x, y } = this.home;
    if (seconds) this.flight = this.node.run(moveTo(seconds, x, y));
    else this.node.setPosition(x, y);
  }

  /** A finger comes down on it. */
  onStart({ touch }: TouchEvent): void {
    if (!this.view.hold(() => this.putDown())) return;
    this.held = true;
    if (!this.flight || this.flight.done) this.home = { x: this.node.x, y: this.node.y };
    this.flight?.stop();
    this.travel = this.swiped = 0;
    const finger = this.view.picture.toLocal(touch);
    if (this.rule.snaps) this.node.setPosition(finger.x, finger.y);
    this.lift();
    this.rule.held?.();
  }
  private lift(): void {
    const { node, view } = this;
    const { lifts, scrolls } = this.rule;
    if (lifts) {
      node.zIndex += OVER;
      node.setScale(node.scaleX * lifts, node.scaleY * lifts);
    }
    if (scrolls) view.node.on('shift', this.stay, this);
  }
  private release(): void {
    if (this.held) this.view.letGo();
  }
  private putDown(): void {
    this.held = false;
    const { node, view } = this;
    const { lifts, scrolls } = this.rule;
    if (lifts) {
      node.zIndex -= OVER;
      node.setScale(node.scaleX / lifts, node.scaleY / lifts);
    }
    if (!scrolls) return;
    view.lean(null);
    view.node.off('shift', this.stay, this);
  }
  /** The picture moves, and the thing stays under the finger. */
  private stay(dx: number, dy: number): void {
    const { node, view } = this;
    node.setPosition(node.x - dx / view.picture.scale, node.y - dy / view.picture.scale);
  }

  /** The finger moves. */
  onMove(e: TouchEvent): void {
    if (!this.held) return;
    const { touch } = e;
    const { rule, node } = this;
    const scale = this.view.picture.scale;
    const [dx, dy] = [touch.dx / scale, touch.dy / scale];
    if (rule.drag) node.setPosition(node.x + dx, node.y + dy);
    if (rule.scrolls) this.view.lean(touch);
    this.travel += WAYS.any(touch.dx, touch.dy);
    rule.moved?.(dx, dy);
    if (!rule.swipe) return;
    this.swiped += rule.swipe.inPicture ? WAYS[rule.swipe.way](dx, dy) : WAYS[rule.swipe.way](touch.dx, touch.dy);
    if (rule.swipe.now && this.swiped > rule.swipe.over) this.onEnd(e);
  }

  /** The finger is lifted or taken away. */
  onEnd({ touch }: TouchEvent): void {
    if (!this.held) return;
    this.release();
    if (this.taken(touch)) return;
    const { missed, moved, drag, back } = this.rule;
    missed?.();
    if (back) this.goHome(back === true ? 0 : back);
    else if (drag) {
      this.view.keep(this.node);
      moved?.(0, 0);
    }
  }

  private taken(finger: Vec2): boolean {
    const { tap, drop = [], swipe } = this.rule;
    if (tap && this.travel < TAP_TRAVEL) {
      tap();
      return true;
    }
    const hit = [drop].flat().find((d) => this.reaches(d, finger));
    if (hit) {
      if (!hit.again) this.retire();
      hit.do();
      return true;
    }
    if (!swipe || this.swiped <= swipe.over) return false;
    swipe.do();
    return true;
  }
  private reaches({ on, within, onScreen, when }: Drop, finger: Vec2): boolean {
    if (when && !when()) return false;
    if (within === undefined) return on.shown && this.view.CheckInRect(finger, on);
    return (onScreen ? distance(this.node.toWorld(), on.toWorld()) : distance(this.node, on)) < within;
  }
}
