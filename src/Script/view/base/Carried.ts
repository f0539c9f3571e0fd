import { call, moveTo, type Node, type Running, type Touch, type Vec2 } from '#engine';
import { calm } from './moves.ts';
import type { PictureViewport } from './PictureViewport.ts';

/** How a thing is carried. */
export interface CarryOptions {
  /** In the hand and on its way home it lies so far in front of what is beside it; 0: it stays in its layer. */
  inFront?: number;
  /** Held, it is so many times as large. */
  grows?: number;
  /** It moves only across, or only up and down. */
  along?: 'x' | 'y';
  /** When the picture moves it keeps its place there, and leaves the finger. */
  slides?: boolean;
}

/** A touch that travels that far is no tap. */
const TAP_TRAVEL = 15;

/** A thing in a picture that can be carried: it follows the finger, and knows its way home. */
export class Carried {
  /** Where it was taken. */
  home: Vec2 | null = null;
  /** The finger that has it, how far that has come, and whether the thing goes with it. */
  touch: Touch | null = null;
  travel = 0;
  follows = false;
  /** What shows in its place, and goes where it goes. */
  ghost: Node | null = null;

  private flight: Running | null = null;
  /** Its own `zIndex`, until it lies again. */
  private layer: number | null = null;

  constructor(
    readonly node: Node,
    private readonly view: PictureViewport,
    private readonly options: CarryOptions = {},
  ) {}

  get tapped(): boolean {
    return this.travel < TAP_TRAVEL;
  }
  /** It is not back yet. */
  get flies(): boolean {
    return !!this.flight && !this.flight.done;
  }

  /** A finger takes it from where it lies. Whoever catches it on its way home does not change where that is. */
  take(touch: Touch, follows = true): void {
    const { node, view, options } = this;
    this.flight?.stop();
    if (this.layer === null) this.home = calm(node);
    this.touch = touch;
    this.travel = 0;
    this.follows = follows;
    this.resize(options.grows);
    if (!follows) return;
    this.raise();
    if (!options.slides) view.node.on('shift', this.stay, this);
  }
  /** The finger has moved. */
  move(): void {
    if (!this.touch) return;
    const { dx, dy } = this.touch;
    this.travel += Math.abs(dx) + Math.abs(dy);
    if (this.follows) this.moveBy(dx, dy);
  }
  /** The finger has it no more. */
  letGo(): void {
    if (!this.touch) return;
    this.touch = null;
    this.resize(1 / (this.options.grows ?? 1));
    this.view.drift = { x: 0, y: 0 };
    this.view.node.off('shift', this.stay, this);
  }

  /** It lies where it is. */
  lay(): void {
    this.node.zIndex = this.layer ?? this.node.zIndex;
    this.layer = null;
  }
  /** Back to where it was taken: at once, or within so many seconds. */
  goHome(seconds = 0, landed = (): void => {}): void {
    const { x, y } = this.home ?? this.node;
    const arrive = (): void => {
      this.lay();
      landed();
    };
    if (!seconds) {
      this.node.setPosition(x, y);
      arrive();
      return;
    }
    this.raise();
    this.flight = this.node.run(moveTo(seconds, x, y), call(arrive));
  }

  private raise(): void {
    this.layer ??= this.node.zIndex;
    this.node.zIndex = this.layer + (this.options.inFront ?? 999);
  }
  private resize(times = 1): void {
    this.node.setScale(this.node.scaleX * times, this.node.scaleY * times);
  }
  /** The picture has moved under the finger. */
  private stay(dx: number, dy: number): void {
    if (this.travel) this.moveBy(-dx, -dy);
  }
  /** So far on the screen, whatever it lies in. */
  private moveBy(dx: number, dy: number): void {
    const { node, options, ghost } = this;
    const from = node.toWorld();
    const { x, y } = node.parent?.toLocal({ x: from.x + dx, y: from.y + dy }) ?? node;
    node.setPosition(options.along === 'y' ? node.x : x, options.along === 'x' ? node.y : y);
    ghost?.setWorldPosition(node.toWorld());
  }
}
