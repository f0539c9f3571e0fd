import {
  backOut,
  call,
  game,
  Label,
  moveTo,
  type Node,
  type ProgressBar,
  remove,
  Skeleton,
  scaleTo,
  type Touch,
  type TouchEvent,
  type Vec2,
  wait,
} from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { cameFrom, followFinger } from '#script/view/base/followFinger.ts';
import { HitArea } from '#script/view/base/HitArea.ts';
import type { VoiceOptions } from '#script/view/base/LevelVoice.ts';
import { shake, shakeHead, showNow } from '#script/view/base/moves.ts';
import { PictureViewport, type ViewportOptions } from '#script/view/base/PictureViewport.ts';
import { unlockScreen } from '#script/view/base/screenLock.ts';
import { type Part, type Parts, StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { thingAt } from '#script/view/kinds/StoryScene/thingAt.ts';
import { Meter } from './Meter.ts';

/** One use of a thing: the first that applies where it is let go decides. */
export interface Rule {
  /** On this part, whether that shows or not; anywhere without it. */
  on?: Part;
  /** What must be there, what must not, and whatever else must hold. */
  shown?: Parts;
  hidden?: Parts;
  when?(finger: Vec2): boolean;
  do(): void;
}
/** How a thing is in the hand. */
export interface UseOptions {
  /** It looks like this part, which may be hidden. What looks like a part of its own stays in its place meanwhile. */
  look?: Part;
  /** It can be used while a skit plays, and holds none up. */
  always?: boolean;
  /** Asked at each touch: can it be taken? */
  when?(): boolean;
  taken?(copy: Node): void;
  /** It has flown back. */
  returned?(): void;
}

/** A finger that is lifted no further from where it came down has only tapped. */
const TAP = 30;

interface Held {
  /** What follows the finger, and what it is a copy of. */
  copy: Node;
  from: Node;
  rules: readonly Rule[];
  how: UseOptions;
  touch: Touch | null;
}

/**
 * A scene, and a strip of things to try on it: a copy of the thing follows the finger, and what it is dropped on decides
 * what happens. A level says in `begin` what is of `use` where, and tells what comes of it like any other story.
 */
export abstract class PropDragScene<Line extends string = string> extends StoryScene<Line> {
  /** What the strip shows: a child for each thing. Empty in a scene without a strip. */
  props!: Node;
  /** How somebody feels, where that decides. */
  happyBar: ProgressBar | null = null;
  /** Says that it went wrong, until the player begins anew. */
  gameFail!: Node;

  /** Seconds in which a thing flies back that was dropped nowhere; 0: it is gone at once. */
  flyBack = 0.25;
  /** A thing in the hand is so many times as large. */
  lifted = 1.35;
  /** A new line cuts the one before it off. */
  override speech: VoiceOptions = {};
  override view: ViewportOptions = { wheel: 0 };
  override bubbleRow = 10;

  /** Where there is a `happyBar`. */
  meter!: Meter;
  private strip!: PictureViewport;
  private held: Held | null = null;
  /** A finger on a thing that could not be taken yet. It takes it as soon as it can. */
  private early: Touch | null = null;
  private readonly past = new Set<string>();

  override onLoad(): void {
    super.onLoad();
    const { props: picture, happyBar } = this;
    const mask = picture.parent as Node;
    this.strip = mask.add(PictureViewport, { picture, mask, pinch: 0, wheel: 0 });
    if (happyBar) this.meter = new Meter(happyBar);
  }

  // ---- Things and what they are good for

  /** A thing can be taken and used. One of the strip stays there meanwhile, one of the scene does not. */
  protected use(part: Part, rules: readonly Rule[], options: UseOptions = {}): void {
    const thing = (typeof part === 'string' && this.props.find(part)) || this.part(part);
    const how = thing.parent === this.props ? { look: thing.child('图'), ...options } : options;
    const take = (e: TouchEvent): void => {
      const { touch } = e;
      const from = cameFrom(touch);
      if (!this.CheckInRect(from, thing) && !HitArea.isAt(from, thing)) return;
      this.early = this.held || this.waits(how) || thing.opacity === 0 ? touch : null;
      if (this.early) return;
      e.stopPropagation(); // strip and scene stay where they are
      if (how.when?.() === false || !this.viewOf(thing).hold(touch)) return;
      const copy = this.copyOf(thing, how);
      this.held = { copy, from: thing, rules, how, touch };
      how.taken?.(copy);
    };
    const move = (e: TouchEvent): void => {
      if (e.touch === this.early) take(e);
      if (e.touch === this.held?.touch && !this.waits(how)) this.follow(this.held.copy, e.touch);
    };
    followFinger(thing, this, { down: take, move, up: this.drop });
  }
  /** Is a point of the screen in the box of a thing or a target? */
  CheckInRect(point: Vec2, node: Node): boolean {
    return this.viewOf(node).CheckInRect(point, node);
  }
  private viewOf(thing: Node): PictureViewport {
    return thing.parent === this.props ? this.strip : this.viewport;
  }

  /** Are all these parts switched on? */
  protected has(parts: Parts): boolean {
    return this.parts(parts).every((part) => part.active);
  }
  /** Is none of them? */
  protected lacks(parts: Parts): boolean {
    return !this.parts(parts).some((part) => part.active);
  }

  private waits({ always }: UseOptions): boolean {
    return always ? this.hasEnded : this.busy;
  }
  private copyOf(thing: Node, { look = thing }: UseOptions): Node {
    showNow(thing);
    const model = this.part(look);
    const copy = (model.parent as Node).addChild(model.clone());
    const clip = model.all(Skeleton)[0]?.animation;
    if (clip) this.playClip(copy, clip); // or it would begin anew
    this.node.addChildInPlace(copy).setWorldPosition(thing.toWorld()).active = true;
    copy.run(scaleTo(0.12, copy.scaleX * this.lifted, copy.scaleY * this.lifted, backOut));
    if (model.parent !== thing) thing.opacity = 0;
    return copy;
  }
  /** What is in the hand goes where the finger is. */
  protected follow(copy: Node, finger: Touch): void {
    copy.setWorldPosition(finger);
  }
  private drop({ touch }: TouchEvent): void {
    const { held } = this;
    if (held?.touch !== touch) return;
    held.touch = null; // a skit that locks the screen takes the finger away once more
    const counts = held.from.active && !this.waits(held.how);
    const rule = counts && held.rules.find((rule) => this.applies(rule, touch));
    const isTap = Math.hypot(touch.x - touch.startX, touch.y - touch.startY) <= TAP;
    if (rule) rule.do();
    else if (isTap)
      held.from.run(shake()); // it wants to be dragged
    else if (counts) thingAt(this.scene, touch)?.run(shakeHead());
    if (!this.held) return;
    if (this.flyBack && !this.locked && !held.how.always) this.lockFor(this.flyBack);
    this.Touch_ChooseMoveAni(this.release());
  }
  protected applies({ on, shown = [], hidden = [], when }: Rule, finger: Vec2): boolean {
    const isThere = !on || this.CheckInRect(finger, this.part(on));
    return isThere && this.has(shown) && this.lacks(hidden) && when?.(finger) !== false;
  }
  private release(): Held {
    const held = this.held as Held;
    held.copy.stop(); // after a short tap it is still growing, to a size that means less in the scene
    this.held = null;
    return held;
  }
  /** The thing flies back to its place. */
  private Touch_ChooseMoveAni({ copy, from, how }: Held): void {
    const { x, y } = (copy.parent as Node).toLocal(from.toWorld());
    const back = (): void => {
      from.opacity = 255;
      how.returned?.();
    };
    copy.run(moveTo(this.flyBack, x, y), call(back), remove());
  }

  // ---- What becomes of the thing that was dropped: without one of these it flies back at once

  /** It stays in the scene, in the hands of the story. */
  protected keep(): Node {
    const { copy, from } = this.release();
    from.opacity = 255;
    return this.content.addChildInPlace(copy);
  }
  /** It plays its part for so many seconds and then flies back. Until it is there the scene is locked. */
  protected lend(seconds: number): Node {
    const held = this.release();
    this.lockFor(seconds + this.flyBack);
    this.scheduleOnce(() => this.Touch_ChooseMoveAni(held), seconds);
    return this.content.addChildInPlace(held.copy);
  }
  /** It plays its part for so many seconds, in which the scene is locked, and is gone; so is the thing, unless it stayed in its place. */
  protected useUp(seconds = 0): Node {
    const { from } = this.held as Held;
    if (!from.opacity) from.active = false;
    const copy = this.keep();
    if (seconds) this.lockFor(seconds);
    copy.run(wait(seconds), remove());
    return copy;
  }

  /** Is this the first time? */
  protected first(what: string): boolean {
    const isFirst = !this.past.has(what);
    this.past.add(what);
    return isFirst;
  }

  // ---- What is heard and said

  /** Only one speaks at a time. */
  override say(who: Parts, line: Line, seconds?: number, sound?: string | null): Node {
    this.lines.quiet();
    return super.say(who, line, seconds, sound);
  }

  // ---- How it ends

  /** A full meter wins, an empty one loses; then the fail view shows after so many seconds. */
  protected CheckHappy(failAfter = 2): void {
    if (this.meter.isEmpty) this.ShowGameFailView(failAfter);
    if (this.meter.isFull) this.win(0);
  }
  /** It went wrong. Nothing can be touched until the fail view says so, and `why` if not for the usual reason. */
  ShowGameFailView(after = 1, why?: string): void {
    this.endLevel(after, () => {
      if (why) this.gameFail.child('shibaibg/话').need(Label).text = why;
      this.openFailView();
      unlockScreen();
    });
  }
  /** How the fail view comes. */
  protected openFailView(): void {
    this.show(this.gameFail);
  }
  /** The player begins anew. */
  OnRestartBtn(): void {
    game.events.emit(GameEventName.GAME_RESET_DEL);
  }
}
