/**
 * A player's hand, for the walkthroughs that win the levels. The same walkthrough runs without a screen and in Chromium.
 *
 *     export default walk(async (p) => {
 *       await p.tap('猫');
 *       await p.drag('钥匙', '锁');
 *       await p.shot('open');
 *     });
 */
import type { Node, Vec2 } from '#engine';

/**
 * What a finger goes to: a node by its name or path ("抽屉/钥匙"), looked up in the level first and then on the whole
 * screen; the node itself; or a place in the level's own coordinates (0, 0 is the middle of the screen, y goes up).
 */
export type Target = string | Node | Vec2;

/**
 * Whatever touches a node first waits until a player could do so too: it is there, shown, on the screen, not under
 * something else, and the screen is not locked. A picture larger than its window is dragged until the node shows. After
 * `patience` seconds of game time it fails and says why.
 */
export interface Player {
  /** The level's root node. */
  readonly level: Node;
  /** Seconds to wait for something that cannot be touched yet; 15 unless the walkthrough sets it. */
  patience: number;

  tap(target: Target): Promise<void>;
  doubleTap(target: Target): Promise<void>;
  /** Keeps a finger on the target. */
  hold(target: Target, seconds: number): Promise<void>;
  /** Takes the first target along the others and lets go over the last, which may be a hidden node. */
  drag(from: Target, ...to: Target[]): Promise<void>;
  /** Moves a finger from the target by so much, quickly: `swipe('画', -300, 0)`. */
  swipe(from: Target, dx: number, dy: number): Promise<void>;
  /** Two fingers on the target move apart (2 = to twice their distance) or together (0.5). */
  pinch(target: Target, factor: number): Promise<void>;
  /** Turns the mouse wheel over the target; positive = away from the player. */
  wheel(target: Target, scroll: number): Promise<void>;
  /** Types into an edit box, in place of what stood there, and ends the typing. */
  type(target: string | Node, text: string): Promise<void>;

  /** Puts a finger down and leaves it there, for what the moves above cannot do. A second `finger` is 1. */
  down(target: Target, finger?: number): Promise<void>;
  /** Takes a finger that is down to the target in so many seconds; 0 is one frame. As fast as `drag` without them. */
  move(to: Target, seconds?: number, finger?: number): Promise<void>;
  /** Lifts it where it is. */
  up(finger?: number): Promise<void>;

  /** Drags what the target lies in (a picture larger than its window, a list) until the target can be touched. */
  bringIntoView(target: Target): Promise<void>;

  /** Lets game time pass. */
  wait(seconds: number): Promise<void>;
  /** Waits until a node is shown, or something holds, and fails after `atMost` seconds (30). */
  waitFor(what: string | (() => boolean), atMost?: number): Promise<void>;
  /** Waits until no cover and no lock keeps touches away. */
  ready(): Promise<void>;

  /** The node of that name or path; fails when there is none. */
  find(name: string): Node;
  /** Is there a node of that name, and is it shown? */
  sees(name: string): boolean;
  /** A place beside a target's middle, for `tap` and the others. */
  beside(target: Target, dx: number, dy: number): Vec2;

  /** Saves a picture of this moment when the walkthrough runs in Chromium: shots/65-1-open.png. */
  shot(name: string): Promise<void>;
}

export type Walk = (player: Player) => Promise<void>;

/** A level's walkthrough: what a player does to win it. The success popup need not be waited for. */
export const walk = (steps: Walk): Walk => steps;
