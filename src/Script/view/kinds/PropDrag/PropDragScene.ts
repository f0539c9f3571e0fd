import {
  backOut,
  call,
  game,
  moveTo,
  type Node,
  type ProgressBar,
  remove,
  scaleTo,
  type Touch,
  type TouchEvent,
} from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import type { VoiceForm } from '#script/view/base/LevelVoice.ts';
import { shake } from '#script/view/base/moves.ts';
import { PictureViewport } from '#script/view/base/PictureViewport.ts';
import { type Parts, StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { Meter } from './Meter.ts';

/** What comes of a thing: for each part of the scene on which it is of use, or the same wherever it is let go. */
export type Use = Readonly<Record<string, () => void>> | (() => void);

/** A thing in the hand is so many times as large. */
const LIFTED = 1.35;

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
  /** Seconds in which a thing flies back that was dropped nowhere; 0: it is gone at once. */
  flyBack = 0;
  /** A new line cuts the one before it off. */
  override speech: VoiceForm = {};

  /** Where there is a `happyBar`. */
  meter!: Meter;
  private held: { copy: Node; from: Node } | null = null;
  private readonly past = new Set<string>();

  override onLoad(): void {
    super.onLoad();
    const { props: picture, happyBar } = this;
    const mask = picture.parent as Node;
    mask.add(PictureViewport, { picture, mask, pinch: 0, wheel: 0 });
    if (happyBar) this.meter = new Meter(happyBar);
  }

  // ---- Things and what they are good for

  /** A thing can be taken and used. One of the strip stays there meanwhile, one of the scene does not. */
  protected use(name: string, ways: Use): void {
    const thing = this.props.find(name) ?? this.part(name);
    const [onto, hit, missed] =
      typeof ways === 'function' ? [[], undefined, ways] : [this.targets, (on: Node) => ways[on.name]?.(), () => {}];
    thing.on('touchstart', (e: TouchEvent) => e.stopPropagation(), this); // the strip stays where it is
    this.onTap(thing, () => void thing.run(shake()));
    const start = (): void => this.take(thing);
    const moved = (touch: Touch): void => this.carry(touch);
    this.drag(thing, { onto, again: true, along: 'nowhere', start, moved, hit, missed });
    thing.on('touchend', this.letGo, this);
    thing.on('touchcancel', this.letGo, this);
  }
  private take(from: Node): void {
    const isProp = from.parent === this.props;
    const copy = (isProp ? from.child('图') : from).clone();
    (isProp ? from : (from.parent as Node)).addChild(copy);
    this.node.adopt(copy);
    copy.run(scaleTo(0.12, copy.scaleX * LIFTED, copy.scaleY * LIFTED, backOut));
    if (!isProp) from.opacity = 0;
    this.held = { copy, from };
  }
  private carry(touch: Touch): void {
    const { x, y } = this.node.toLocal(touch);
    this.held?.copy.setPosition(x, y);
  }
  /** What has been dropped stays in the scene, in the hands of the story. */
  protected keep(): Node {
    const { copy, from } = this.held as { copy: Node; from: Node };
    from.opacity = 255;
    this.held = null;
    return this.content.adopt(copy);
  }
  private letGo(): void {
    if (!this.held) return;
    const { copy, from } = this.held;
    const { x, y } = this.node.toLocal(from.toWorld());
    this.held = null;
    copy.run(
      moveTo(this.flyBack, x, y),
      call(() => void (from.opacity = 255)),
      remove(),
    );
  }

  /** Is this the first time? */
  protected first(what: string): boolean {
    const isFirst = !this.past.has(what);
    this.past.add(what);
    return isFirst;
  }

  // ---- What is heard and said

  /** Only one speaks at a time. */
  override say(who: Parts, line: Line, seconds?: number, sound?: string): void {
    this.lines.quiet();
    super.say(who, line, seconds, sound);
  }

  // ---- How it ends

  /** A full meter wins, an empty one loses; then the fail view shows after so many seconds. */
  protected judge(failAfter = 2): void {
    if (this.meter.isEmpty) this.fail(failAfter);
    if (this.meter.isFull) this.win(0);
  }
  /** It went wrong. Nothing can be touched until that is said, and then only the way to begin anew. */
  fail(after = 1): void {
    this.decide(after, () => {
      this.show(this.gameFail);
      game.events.emit(GameEventName.LOCK_SCREEN, false);
    });
  }
  /** What is in the hand when it is decided does nothing any more. */
  protected override decide(after: number, then: () => void): void {
    this.locked = true;
    super.decide(after, then);
  }
  /** The player begins anew. */
  startAgain(): void {
    game.events.emit(GameEventName.GAME_RESET_DEL);
  }
}
