import { Component, type Node, type Touch, type TouchEvent } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import type { VoiceOptions } from '#script/view/base/LevelVoice.ts';
import { shakeHead } from '#script/view/base/moves.ts';
import { PictureViewport, type ViewportOptions } from '#script/view/base/PictureViewport.ts';
import { Speech } from '#script/view/base/Speech.ts';
import * as screenLock from '#script/view/base/screenLock.ts';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import { Drag, type DragOptions, type DragRule, drags } from './Drag.ts';
import { type Ending, endings } from './endings.ts';
import { type Part, type Parts, StoryPicture } from './StoryPicture.ts';
import { thingAt } from './thingAt.ts';

export type { Part, Parts };

/** Its countdown, where it has one: `override clock: ClockOptions = { ...storyClock, seconds: 60 }`. */
export const storyClock = {
  unit: '',
  loud: false,
  pulse: 'swells',
  buzz: true,
  videos: 'unasked',
  rescue: 'one',
} satisfies ClockOptions;

/** How a part takes taps. */
export interface TapRule {
  /** It answers one tap, and nothing after that. */
  once?: boolean;
  /** It answers while the scene is locked, too. */
  always?: boolean;
  /** It answers when the finger comes down, and keeps that touch from the picture. Usually it does when the finger lifts. */
  on?: 'press' | 'release';
  /** A release further than this from where the finger came down is no tap. */
  within?: number;
}

/** A touch that travels further is no tap on the picture. */
export const TAP_TRAVEL = 10;
const PINCH = 0.05;

class Danger extends Component {}

/**
 * A story: people who talk, things to tap and to drag, one way to win and many funny ones to lose. What a level adds reads
 * like its story: what can be tried (`onTap`, `choose`, `drag`), and what comes of it (a `timeline` of `say`, `showCaption`,
 * `show`, `hide`, `setState` ...). `Line` are the lines that have a voice.
 */
export abstract class StoryScene<Line extends string = string> extends StoryPicture {
  override levelNum = 1;
  /** The bubble to copy, and the caption. */
  speakItem: Node | null = null;
  tips: Node | null = null;
  /** Says that it went wrong. */
  alertSB: Node | null = null;

  // How one story differs from the others.
  /** Asks the player first whether he dares. */
  frightening = false;
  view: ViewportOptions = {};
  /** Two fingers zoom the picture. Otherwise a second finger does not exist. */
  pinches = false;
  dragging: DragOptions = drags.ghost;
  override clock: ClockOptions = storyClock;
  /** The countdown shows nothing in its first second, and then all the time that it has. */
  clockBlank = false;
  override speech: VoiceOptions = { overlap: true };
  /** What does not answer while somebody speaks. */
  linesLock: 'nothing' | 'scene' | 'screen' = 'nothing';
  /** Characters in a row of a bubble, if not the usual few: longer rows make it flatter. */
  bubbleRow?: number;
  ending: Ending = endings.plain;

  /** Something happens: nothing in the scene answers until `unlock`. The player can still look around. */
  locked = false;
  viewport!: PictureViewport;
  /** What will kill the player unless he does something is scheduled on it. */
  danger!: Component;
  protected lines!: Speech;
  /** The touch that something has answered last. */
  protected answered: Touch | null = null;
  private playsMusic = false;

  override onLoad(): void {
    super.onLoad();
    const picture = this.content;
    const mask = picture.parent as Node;
    this.viewport = mask.add(PictureViewport, {
      picture,
      mask,
      pinch: this.pinches ? PINCH : 0,
      wheel: -0.02,
      tapTravel: TAP_TRAVEL + 0.001,
      lastFingerPans: true,
      ...this.view,
    });
    this.viewport.enabled = !this.frightening;
    this.viewport.node.on('tap', this.onFinger, this);
    this.danger = this.node.add(Danger);
    this.lines = new Speech(this, picture, this.speakItem, this.tips, this.bubbleRow);
  }
  override start(): void {
    super.start();
    if (this.frightening) warnOfHorror(() => this.scheduleOnce(this.raiseCurtain, 0.3));
    else this.raiseCurtain();
  }
  private raiseCurtain(): void {
    this.viewport.enabled = true;
    if (this.time) this.startClock();
    this.begin();
  }
  /** Its first second begins now, and not when the level was made. */
  private startClock(): void {
    this.gameStartFlag = true;
    this.initTimeCounter();
    if (!this.clockBlank) return;
    this.timeDie++;
    this.blankClock();
  }
  override onDestroy(): void {
    if (this.playsMusic) MySoundMag.instance.stopBGM();
  }

  /** The story begins. */
  protected abstract begin(): void;

  // ---- What is heard and said

  /** Plays music of the level until it ends. */
  music(name = 'bgm'): void {
    this.playsMusic = true;
    this.voice.music(name);
  }
  /**
   * Somebody says something, in a bubble; several may say it together. `sound` is heard where it is not the line, null is
   * silent. Gives the bubble, of the first of them.
   */
  say(who: Parts, line: Line, seconds = 2, sound?: string | null): Node {
    if (this.linesLock === 'scene') this.lockFor(seconds);
    if (this.linesLock === 'screen') this.lockScreen(seconds);
    return this.parts(who).map((speaker, i) => this.lines.say(speaker, line, seconds, i ? null : sound))[0] as Node;
  }
  /** The story tells something, in the caption. */
  showCaption(line: Line, seconds = 2, sound?: string): void {
    this.lines.showCaption(line, seconds, sound);
  }
  /** The caption says something that nobody speaks. */
  note(words: string, seconds = 3): void {
    this.lines.showCaption(words, seconds, null);
  }
  /** The caption goes. */
  hideCaption(): void {
    this.lines.hideCaption();
  }

  // ---- What the player can do

  /** Does nothing in the scene answer just now? */
  get busy(): boolean {
    return this.locked || this.hasEnded;
  }
  /** Locks the scene and unlocks it so many seconds from now, whatever was said about that before. */
  lockFor(seconds: number): void {
    this.locked = true;
    this.scheduleOnce(this.unlock, seconds);
  }
  unlock(): void {
    this.locked = false;
  }
  /** The whole screen takes no touch; of several times the first to end ends them all. */
  lockScreen(seconds: number): void {
    screenLock.lock(this);
    this.scheduleOnce(() => screenLock.unlock(this), seconds);
  }

  /** A tap on the picture. What has no answer to it shakes its head. */
  protected onFinger(touch: Touch): void {
    if (this.busy || touch === this.answered) return;
    const thing = thingAt(this.scene, touch);
    const listens = (node: Node): boolean => node.listens('touchstart') || node.listens('touchend');
    if (thing && !thing.subtree().some(listens)) thing.run(shakeHead());
  }

  /** The part answers taps. The picture judges the same release after it. */
  onTap(part: Part, answer: () => void, { once, always, on, within = Number.POSITIVE_INFINITY }: TapRule = {}): void {
    const node = this.part(part);
    const onTouch = (event: TouchEvent): void => {
      const { x, y, startX, startY } = event.touch;
      if (Math.hypot(x - startX, y - startY) > within) return;
      if (always ? this.hasEnded : this.busy) return;
      if (on === 'press') event.stopPropagation();
      if (once) this.disable(node);
      this.answered = event.touch;
      answer();
    };
    node.on(on === 'press' ? 'touchstart' : 'touchend', onTouch, this);
  }
  /** Several ways to go on: the part that is tapped first has its way, and none of them answers again. */
  choose(ways: Record<string, () => void>, rule: Omit<TapRule, 'once'> = {}): void {
    const parts = Object.keys(ways);
    for (const [part, go] of Object.entries(ways)) {
      const choice = (): void => {
        this.disable(...parts);
        go();
      };
      this.onTap(part, choice, rule);
    }
  }
  /** The part can be dragged, and dropped on others. */
  drag(part: Part, { on = [], ...rule }: Omit<DragRule, 'on'> & { on?: readonly Part[] }): void {
    new Drag(this, this.part(part), { ...this.dragging, ...rule, on: this.parts(on) });
  }
  /** These parts answer nothing any more. */
  disable(...parts: Part[]): void {
    for (const node of this.parts(parts)) {
      Drag.of(node)?.disable();
      node.offOwner(this);
    }
  }

  // ---- How it ends

  protected override pausedWithClock(): Component[] {
    return [this.danger];
  }
  override win(after = 1): void {
    super.win(after);
  }
  /** The story went wrong, shows its ending and begins anew. */
  override restart(after?: number, ending = this.ending): void {
    if (this.hasEnded) return;
    const { seconds, cover, sounds = [] } = ending;
    const wait = after ?? ending.wait;
    this.locked = true;
    this.timeline(sounds.map(([at, name]) => [wait + at, () => this.PlaySound(name)]));
    if (cover) {
      const [node, at, fade] = cover;
      this.timeline([[at === 'now' ? 0 : wait + at, () => this.show(this[node] as Node, fade)]]);
    }
    super.restart(wait + seconds);
  }
}
