import { distance, type Node, type Touch, type TouchEvent, type Vec2 } from '#engine';
import { Carried } from '#script/view/base/Carried.ts';
import { beckon, shakeHead } from '#script/view/base/moves.ts';
import type { PictureViewport } from '#script/view/base/PictureViewport.ts';
import { ChildMoveEvent } from './ChildMoveEvent.ts';

/** What a thing in the picture does under a finger. Let go, it tries `tap`, `drop`, `swipe` and `missed` in this order. */
export interface PropRule {
  /** It follows the finger. */
  drag?: boolean;
  /** Held, and on its way back, it lies over everything else. */
  lifts?: boolean;
  /** Picked up, it jumps under the finger. */
  snaps?: boolean;
  /** A finger comes down on it. */
  pressed?(): void;
  /** The finger moves: so far in the picture's own units, and as `finger` tells on the screen. */
  moved?(dx: number, dy: number, finger: Touch): void;
  /** Let go where it was touched. False: that was of no use. */
  tap?(): unknown;
  /** Let go close to one of these. */
  drop?: Drop | readonly Drop[];
  /** Let go after a way of more than `over` on the screen, or in the picture's own units; `now`: without waiting for that. */
  swipe?: { way: Way; over: number; inPicture?: boolean; now?: boolean; do(): void };
  /** Let go, and nothing else took it. Without this a thing that was touched in vain shows that it wants to be moved. */
  missed?(): void;
  /** A missed one goes back to where it was picked up: at once, or within so many seconds. */
  back?: boolean | number;
  /** A missed one takes no touches for so many seconds. */
  cooldown?: number;
}
export interface Drop {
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
/** After a touch of no use, a thing to swipe that does nothing else shows which way it wants to go. */
const WISHES: Record<Exclude<Way, 'any'>, [dx: number, dy: number]> = {
  left: [-50, 0],
  right: [50, 0],
  up: [0, 50],
  down: [0, -50],
};

/** A thing in the picture that is touched on its own: the picture does not move then, and a miss costs nothing. */
export class Prop {
  private readonly thing: Carried;
  private swiped = 0;

  constructor(
    private readonly node: Node,
    private readonly rule: PropRule,
    private readonly view: PictureViewport,
  ) {
    this.thing = new Carried(node, view, { inFront: rule.lifts ? 999 : 0 });
  }

  /** It has done its part: from now on touches go to the picture. A finger that holds it loses it. */
  disable(): void {
    this.node.get(ChildMoveEvent)?.offEvent();
    this.release();
  }
  /** It takes no touches for so many seconds. */
  pause(seconds: number): void {
    this.node.get(ChildMoveEvent)?.SetCantClick(seconds);
    this.release();
  }
  /** Back to where it was picked up. Whoever catches it on its way does not change that. */
  goHome(seconds = 0): void {
    this.thing.goHome(seconds);
  }

  /** A finger has come down on it, and has it until the viewport lets go. */
  take(touch: Touch): void {
    const { node, rule, thing, view } = this;
    this.swiped = 0;
    view.loosen = () => this.putDown();
    thing.take(touch, rule.drag ?? false);
    if (rule.snaps) node.setWorldPosition(touch);
    rule.pressed?.();
  }
  private release(): void {
    if (this.thing.touch) this.view.letGo();
  }
  private putDown(): void {
    this.thing.letGo();
    this.thing.lay();
  }

  /** The finger moves. */
  onMove(e: TouchEvent): void {
    const { touch } = e;
    const { rule, thing } = this;
    if (!thing.touch) return;
    const scale = this.view.picture.scale;
    const [dx, dy] = [touch.dx / scale, touch.dy / scale];
    thing.move();
    rule.moved?.(dx, dy, touch);
    if (!rule.swipe) return;
    this.swiped += rule.swipe.inPicture ? WAYS[rule.swipe.way](dx, dy) : WAYS[rule.swipe.way](touch.dx, touch.dy);
    if (rule.swipe.now && this.swiped > rule.swipe.over) this.onEnd(e);
  }

  /** The finger is lifted or taken away. */
  onEnd({ touch }: TouchEvent): void {
    if (!this.thing.touch) return;
    this.release();
    if (this.isTaken(touch)) return;
    const { missed, moved, drag, back, cooldown } = this.rule;
    if (cooldown) this.pause(cooldown);
    if (missed) missed();
    else this.wish();
    if (back) this.goHome(back === true ? 0 : back);
    else if (drag) {
      this.view.keep(this.node);
      moved?.(0, 0, touch);
    }
  }
  private wish(): void {
    const { back, swipe } = this.rule;
    if (swipe && swipe.way !== 'any' && !back) this.node.run(beckon(...WISHES[swipe.way]));
    else if (this.thing.tapped) this.node.run(shakeHead());
  }

  private isTaken(finger: Vec2): boolean {
    const { tap, drop = [], swipe } = this.rule;
    if (tap && this.thing.tapped) return tap() !== false;
    const hit = [drop].flat().find((d) => this.reaches(d, finger));
    if (hit) {
      if (!hit.again) this.disable();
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
