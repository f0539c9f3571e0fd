import {
  backOut,
  call,
  game,
  Label,
  moveTo,
  type Node,
  type ProgressBar,
  remove,
  scaleTo,
  type Touch,
  type TouchEvent,
  type Vec2,
} from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import type { VoiceForm } from '#script/view/base/LevelVoice.ts';
import { shake } from '#script/view/base/moves.ts';
import { PictureViewport } from '#script/view/base/PictureViewport.ts';
import { Speech } from '#script/view/base/Speech.ts';
import { type Parts, StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { Meter } from './Meter.ts';

/** What comes of a thing: for each part of the scene on which it is of use, or the same wherever it is let go. */
export type Use = Readonly<Record<string, () => void>> | (() => void);

/** A thing in the hand is so many times as large. */
const LIFTED = 1.35;
/** A finger that is lifted no further from where it came down has only tapped. */
const TAP = 30;
/** Characters in a row of a bubble. */
const ROW = 10;

interface Held {
  /** What follows the finger, and what it is a copy of. */
  copy: Node;
  from: Node;
  ways: Use;
  touch: Touch | null;
}

/**
 * A scene, and a strip of things to try on it: a copy of the thing follows the finger, and what it is dropped on decides
 * what happens. A level names its `targets`, says in `begin` what is of `use` where, and tells what comes of it like any
 * other story.
 */
export abstract class PropDragScene<Line extends string = string> extends StoryScene<Line> {
  /** What the strip shows: a child for each thing. */
  props!: Node;
  /** How somebody feels, where that decides. */
  happyBar: ProgressBar | null = null;
  /** Says that it went wrong, until the player begins anew. */
  gameFail!: Node;

  /** Where things can be dropped. The first of these under the finger decides, even if the thing is of no use there. */
  abstract readonly targets: readonly string[];
  /** So much of a thing's or a target's width and height counts; `hitBoxes` names those that differ. */
  hitBox = 0.7;
  hitBoxes: Readonly<Record<string, number>> = {};
  /** Seconds in which a thing flies back that was dropped nowhere; 0: it is gone at once. */
  flyBack = 0;
  /** A new line cuts the one before it off. */
  override speech: VoiceForm = {};

  /** Where there is a `happyBar`. */
  meter!: Meter;
  private held: Held | null = null;
  private readonly past = new Set<string>();

  override onLoad(): void {
    super.onLoad();
    const { props: picture, happyBar } = this;
    const mask = picture.parent as Node;
    mask.add(PictureViewport, { picture, mask, pinch: 0, wheel: 0 });
    this.lines = new Speech(this, this.content, this.speakItem, this.tips, ROW);
    if (happyBar) this.meter = new Meter(happyBar);
  }

  // ---- Things and what they are good for

  /** A thing can be taken and used. One of the strip stays there meanwhile, one of the scene does not. */
  protected use(name: string, ways: Use, { angle = 0 } = {}): void {
    const thing = this.props.find(name) ?? this.part(name);
    const take = (e: TouchEvent): void => {
      if (this.held || this.busy || !this.CheckInRect(e.touch, thing)) return;
      e.stopPropagation(); // strip and scene stay where they are
      this.held = { copy: this.copyOf(thing, angle), from: thing, ways, touch: e.touch };
    };
    thing.on('touchstart', take, this);
    thing.on('touchmove', this.carry, this);
    thing.on('touchend', this.drop, this);
    thing.on('touchcancel', this.drop, this);
  }
  /** Is a point of the screen in the node's hit box? */
  CheckInRect(point: Vec2, node: Node, factor = this.hitBoxes[node.name] ?? this.hitBox): boolean {
    const at = node.toWorld();
    const half = (factor * (node.parent === this.props ? 1 : this.content.scale)) / 2;
    return Math.abs(point.x - at.x) <= node.width * half && Math.abs(point.y - at.y) <= node.height * half;
  }

  private copyOf(thing: Node, angle: number): Node {
    const isProp = thing.parent === this.props;
    const copy = (isProp ? thing.child('图') : thing).clone();
    (isProp ? thing : (thing.parent as Node)).addChild(copy);
    this.node.adopt(copy).angle += angle;
    copy.run(scaleTo(0.12, copy.scaleX * LIFTED, copy.scaleY * LIFTED, backOut));
    if (!isProp) thing.opacity = 0;
    return copy;
  }
  private carry({ touch }: TouchEvent): void {
    if (this.held?.touch !== touch || this.busy) return;
    const { x, y } = this.node.toLocal(touch);
    this.held.copy.setPosition(x, y);
  }
  private drop({ touch }: TouchEvent): void {
    const { held } = this;
    if (held?.touch !== touch) return;
    held.touch = null; // a skit that locks the screen takes the finger away once more
    const skit = this.busy ? undefined : this.skitOf(held.ways, touch);
    const isTap = Math.hypot(touch.x - touch.startX, touch.y - touch.startY) <= TAP;
    if (skit) skit();
    else if (isTap) held.from.run(shake()); // it wants to be dragged
    this.letGo();
  }
  private skitOf(ways: Use, finger: Vec2): (() => void) | undefined {
    if (typeof ways === 'function') return ways;
    const target = this.parts(this.targets).find((part) => part.shown && this.CheckInRect(finger, part));
    return target && ways[target.name];
  }
  /** What has been dropped stays in the scene, in the hands of the story. */
  protected keep(): Node {
    const { copy, from } = this.held as Held;
    from.opacity = 255;
    this.held = null;
    return this.content.adopt(copy);
  }
  private letGo(): void {
    if (!this.held) return;
    const { copy, from } = this.held;
    const { x, y } = this.node.toLocal(from.toWorld());
    const back = call(() => void (from.opacity = 255));
    this.held = null;
    copy.run(moveTo(this.flyBack, x, y), back, remove());
  }

  /** The whole screen takes no touch while a skit plays; one that decides the level leaves it locked. */
  override lockScreen(seconds: number): void {
    game.events.emit(GameEventName.LOCK_SCREEN, true);
    this.scheduleOnce(() => {
      if (!this.decided) game.events.emit(GameEventName.LOCK_SCREEN, false);
    }, seconds);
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
    this.decide(after, () => {
      if (why) this.gameFail.child('话').need(Label).text = why;
      this.show(this.gameFail);
      game.events.emit(GameEventName.LOCK_SCREEN, false);
    });
  }
  /** The player begins anew. */
  OnRestartBtn(): void {
    game.events.emit(GameEventName.GAME_RESET_DEL);
  }
}
