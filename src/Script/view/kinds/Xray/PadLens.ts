import {
  animate,
  distance,
  fadeTo,
  type Node,
  quadInOut,
  type Touch,
  type TouchEvent,
  turnBy,
  type Vec2,
} from '#engine';
import { followFinger } from '#script/view/base/followFinger.ts';
import { fadeIn, fadeOut, showNow } from '#script/view/base/moves.ts';
import { type StoryScene, TAP_TRAVEL } from '../StoryScene/StoryScene.ts';
import { inView, XrayLens } from './XrayLens.ts';

export interface PadLensOptions {
  /** Of its window, in the scene's units. */
  size: number;
  /** It 'spins' while its window grows and shrinks; or the window is there at once, and all around it 'fades'. */
  comes: 'spins' | 'fades';
  /** A tap beside the window closes it, as its button does. */
  closesBeside: boolean;
}
export const padLenses = {
  mirror: { comes: 'spins', closesBeside: false },
  magnifier: { comes: 'fades', closesBeside: true },
} satisfies Record<string, Omit<PadLensOptions, 'size'>>;

export interface PadLensRule extends PadLensOptions {
  maskArr: readonly Node[];
  /** It has opened, or was moved. */
  moved?(): void;
  /** A finger was lifted where it came down, or nearly there. */
  tapped?(touch: Touch): void;
  /** It begins to close, and has closed. */
  closing?(): void;
  closed?(): void;
}

/** How dark it is around the window. */
const DIM = 50;
const SPIN = 0.5;
/** So far from the edge of the view the button can be hit. */
const BUTTON = 50;

/** A lens from the bag: it opens where it was dropped, is dragged by the pad that lies on it, and has a button that closes it. */
export class PadLens extends XrayLens {
  private readonly pad: Node;
  private readonly glass: Node;
  private readonly button: Node;
  /** How far its button lies from its middle. */
  private readonly aside: Vec2;

  constructor(
    private readonly story: StoryScene,
    /** As `padLens` of prefab.ts makes it. */
    private readonly maskAlert: Node,
    private readonly rule: PadLensRule,
  ) {
    super(maskAlert.child('maskItem'));
    this.maskArr = rule.maskArr;
    this.pad = maskAlert.child('触摸');
    this.glass = this.maskItem.child('遮罩');
    this.button = maskAlert.child('maskBtn');
    this.aside = { x: this.button.x, y: this.button.y };
  }

  /** How far its middle is from a node, on the screen. */
  distanceTo(node: Node): number {
    return distance(this.maskItem.toWorld(), node.toWorld());
  }

  /** From now on it can be dragged and closed. */
  setMask(): void {
    const { story, pad } = this;
    followFinger(pad, this, { down: () => story.viewport.hold(), move: this.onMove, up: this.onRelease });
    pad.find('把手')?.on('touchend', () => {}, this); // so that the handle takes touches, too
    story.onTap(this.button, () => this.close());
    if (this.rule.closesBeside) story.onTap(this.glass.child('bg'), () => this.close());
  }

  /** Opens it, or opens it anew, on a point of the screen. */
  openMask(point: Vec2): void {
    const { maskAlert, glass, rule } = this;
    const { size } = rule;
    for (const node of [glass, ...this.maskArr]) node.setSize(size, size);
    this.moveOnScreen(point);
    this.story.schedule(this.align); // those who hold hidden pictures may walk about
    if (rule.comes === 'fades') fadeIn(maskAlert, 0.2);
    else {
      showNow(maskAlert);
      fadeIn(this.maskItem, 0.1);
      glass.setSize(0, 0);
      glass.child('bg').opacity = 0;
      this.spin([glass], size, DIM, 360);
    }
    rule.moved?.();
  }
  /** Closes it; the scene is locked meanwhile. */
  close(): void {
    const { story, maskAlert, rule } = this;
    const windows = [this.glass, ...this.maskArr];
    const done = (): void => {
      for (const node of windows) node.setSize(0, 0);
      maskAlert.active = false;
      story.unschedule(this.align);
      story.unlock();
      rule.closed?.();
    };
    story.locked = true;
    rule.closing?.();
    if (rule.comes === 'fades') {
      for (const node of windows) node.setSize(0, 0);
      fadeOut(maskAlert, 0.2);
      story.scheduleOnce(done, 0.2);
      return;
    }
    this.spin(windows, 0, 0, -360);
    story.timeline([
      [SPIN, () => fadeOut(this.maskItem, 0.1)],
      [SPIN + 0.1, done],
    ]);
  }
  /** The glass runs all of it: on a hidden mask an action would wait. */
  private spin(windows: readonly Node[], size: number, dim: number, degrees: number): void {
    const { glass } = this;
    glass.stop();
    for (const node of windows) glass.run(animate(SPIN, node, { width: size, height: size }));
    glass.child('bg').run(fadeTo(SPIN, dim));
    glass.child('img').run(turnBy(SPIN, degrees, quadInOut));
  }

  /** Also its pad and its button. All of them stay in view: beneath the bag nobody could reach them. */
  override moveTo(place: Vec2): void {
    const { maskAlert, pad, button, aside } = this;
    const keep = ({ x, y }: Vec2, margin?: number): Vec2 =>
      maskAlert.toLocal(inView(maskAlert.toWorld({ x, y }), this.story.viewport.mask, margin));
    const at = keep(place);
    super.moveTo(at);
    pad.setPosition(at.x, at.y);
    const rim = keep({ x: at.x + aside.x, y: at.y + aside.y }, BUTTON);
    button.setPosition(rim.x, rim.y);
  }
  private onMove({ touch }: TouchEvent): void {
    this.moveBy(touch.dx, touch.dy);
    this.rule.moved?.();
  }
  private onRelease({ touch }: TouchEvent): void {
    this.story.viewport.letGo();
    if (Math.hypot(touch.x - touch.startX, touch.y - touch.startY) <= TAP_TRAVEL) this.rule.tapped?.(touch);
  }
}
