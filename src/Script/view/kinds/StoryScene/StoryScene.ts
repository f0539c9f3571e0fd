import {
  call,
  game,
  type Label,
  moveTo,
  type Node,
  Skeleton,
  scaleTo,
  type Touch,
  type TouchEvent,
  type Vec2,
  wait,
} from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { closeUp } from '#script/view/base/closeUp.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockForm } from '#script/view/base/LevelTimer.ts';
import type { VoiceForm } from '#script/view/base/LevelVoice.ts';
import { fadeIn, fadeOut, shakeHead, showNow, showOnly, startle } from '#script/view/base/moves.ts';
import { PictureViewport, type ViewForm } from '#script/view/base/PictureViewport.ts';
import { Speech } from '#script/view/base/Speech.ts';
import { lock } from '#script/view/base/screenLock.ts';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import { Drag, type DragForm, type DragRule, drags } from './Drag.ts';
import { type Ending, endings } from './endings.ts';
import { thingAt } from './thingAt.ts';

/** A node of the story, or its name or path. */
export type Part = Node | string;
export type Parts = Part | readonly Part[];

/** Its countdown, where it has one: `override clock = { ...storyClock, seconds: 60 }`. */
export const storyClock = {
  unit: '',
  loud: false,
  pulse: 'swells',
  buzz: true,
  videos: 'unasked',
  rescue: 'one',
} satisfies ClockForm;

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

/**
 * A story: people who talk, things to tap and to drag, one way to win and many funny ones to lose. What a level adds reads
 * like its story: what can be tried (`onTap`, `choose`, `drag`), and what comes of it (a `timeline` of `say`, `tell`, `show`,
 * `hide`, `pose` ...). `Line` are the lines that have a voice.
 */
export abstract class StoryScene<Line extends string = string> extends LevelGameBase {
  /** The picture with everybody and everything in it. Its parent is the window through which it is seen. */
  content!: Node;
  /** The bubble to copy, and the caption. */
  speakItem: Node | null = null;
  tips: Node | null = null;
  /** Pages to look at closely: "bg" closes them, "group" holds them by name. */
  alertTX: Node | null = null;
  /** Black over everything. */
  hei: Node | null = null;
  /** Says that it went wrong. */
  alertSB: Node | null = null;

  // How one story differs from the others.
  /** Asks the player first whether he dares. */
  frightening = false;
  view: ViewForm = {};
  /** Two fingers zoom the picture. Otherwise a second finger does not exist. */
  pinches = false;
  dragging: DragForm = drags.ghost;
  override clock: ClockForm = storyClock;
  /** The countdown shows nothing in its first second, and then all the time that it has. */
  clockBlank = false;
  override speech: VoiceForm = { overlap: true };
  /** What does not answer while somebody speaks. */
  linesLock: 'nothing' | 'scene' | 'screen' = 'nothing';
  /** So many characters stand in a row of a bubble, if not the usual few. */
  bubbleRow?: number;
  ending: Ending = endings.plain;

  /** Something happens: nothing in the scene answers until `unlock`. The player can still look around. */
  locked = false;
  viewport!: PictureViewport;
  /** Where parts are looked for first. */
  scene!: Node;
  protected lines!: Speech;
  /** The touch that something has answered last. */
  protected answered: Touch | null = null;
  private playsMusic = false;

  override onLoad(): void {
    super.onLoad();
    const picture = this.content;
    const mask = picture.parent as Node;
    this.scene = picture;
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
    this.lines = new Speech(this, picture, this.speakItem, this.tips, this.bubbleRow);
  }
  override start(): void {
    super.start();
    if (this.frightening) warnOfHorror(this, () => this.scheduleOnce(this.raiseCurtain, 0.3));
    else this.raiseCurtain();
  }
  private raiseCurtain(): void {
    this.viewport.enabled = true;
    if (this.time) this.startClock(this.time);
    this.begin();
  }
  /** Its first second begins now, and not when the level was made. */
  private startClock(label: Label): void {
    this.gameStartFlag = true;
    this.initTimeCounter();
    if (!this.clockBlank) return;
    this.timeDie++;
    label.text = '';
  }
  override onDestroy(): void {
    if (this.playsMusic) MySoundMag.instance.stopBGM();
  }

  /** The story begins. */
  protected abstract begin(): void;

  /** The node of that name or path: in the present scene, or else in the picture, or else in the level. */
  part(part: Part): Node {
    if (typeof part !== 'string') return part;
    return this.scene.find(part) ?? this.content.find(part) ?? this.node.child(part);
  }
  parts(parts: Parts): Node[] {
    return [parts].flat().map((part) => this.part(part));
  }
  /** Goes on in another scene of the picture. */
  enter(scene: string): void {
    this.scene.active = this.scene === this.content;
    this.scene = this.content.child(scene);
    this.scene.active = true;
  }

  // ---- What is heard and said

  /** Plays music of the level until it ends. */
  music(name = 'bgm'): void {
    this.playsMusic = true;
    MySoundMag.instance.playBGM(`sound/${name}`, `level${this.levelNum}`, true);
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
  tell(line: Line, seconds = 2, sound?: string): void {
    this.lines.tell(line, seconds, sound);
  }
  /** The caption says something that nobody speaks. */
  note(words: string, seconds = 3): void {
    this.lines.tell(words, seconds, null);
  }
  /** The caption goes. */
  hush(): void {
    this.lines.hush();
  }

  // ---- What is seen

  show(parts: Parts, seconds = 0.2): void {
    for (const part of this.parts(parts)) fadeIn(part, seconds);
  }
  hide(parts: Parts, seconds = 0.2): void {
    for (const part of this.parts(parts)) fadeOut(part, seconds);
  }
  /** Takes parts away at once. */
  remove(...parts: Part[]): void {
    for (const node of this.parts(parts)) node.active = false;
  }
  /** Shows one of a part's children, by its name or place, instead of the others. */
  pose(part: Part, which: string | number): void {
    showOnly(this.part(part), which);
  }
  /** The first doll in a part. */
  doll(who: Part): Skeleton {
    return this.part(who).all(Skeleton)[0] as Skeleton;
  }
  /** Dolls go on in another clip. */
  act(who: Parts, clip: string): void {
    for (const node of this.parts(who)) node.all(Skeleton)[0]?.play(clip, 0);
  }
  /** A part jumps into the player's face. */
  pop(part: Part): void {
    const node = this.part(part);
    const { scale } = node;
    showNow(node);
    node.scale = scale * 0.2;
    node.run(scaleTo(0.2, scale));
  }
  /** Something changes while the screen is black: after so many seconds, when it begins to get light again. */
  inTheDark(change: () => void, seconds = 0.5, fade = 0.2): void {
    const { hei } = this;
    if (hei) this.show(hei, fade);
    this.scheduleOnce(() => {
      if (hei) this.hide(hei, fade);
      change();
    }, seconds);
  }

  /** Moves the view, usually to the middle of the picture. */
  look(x = 0, y = 0, seconds = 0.5): void {
    this.content.run(moveTo(seconds, x, y));
  }
  /** Sets the view at once, usually to the middle of the picture at its usual size. */
  resetView(x = 0, y = 0, scale = 0.5): void {
    this.content.setPosition(x, y).setScale(scale);
  }
  /** Opens a page to look at closely. A tap closes it, though not in its first seconds if it `stays`. */
  page(name: string, { stays = 0, closed = () => {} } = {}): void {
    const pages = this.alertTX as Node;
    closeUp(pages, name, closed, stays);
    const sign = pages.find('继续');
    if (!sign) return;
    sign.active = false;
    pages.run(
      wait(stays),
      call(() => this.show(sign)),
    );
  }

  // ---- What the player can do

  /** Does nothing in the scene answer just now? */
  get busy(): boolean {
    return this.locked || this.decided;
  }
  /** Locks the scene and unlocks it so many seconds from now, whatever was said about that before. */
  lockFor(seconds: number): void {
    this.locked = true;
    this.scheduleOnce(this.unlock, seconds);
  }
  unlock(): void {
    this.locked = false;
  }
  /** A touch came too early, unless it is the one for which everybody waits now. */
  askToWait(touch: Touch): void {
    if (this.locked && !this.decided && touch !== this.answered) game.events.emit(GameEventName.TOO_EARLY, touch);
  }
  /** The whole screen takes no touch; the release that comes first ends that. */
  lockScreen(seconds: number): void {
    lock(this, seconds);
  }

  /** A tap on the picture. What has no answer to it shakes its head. */
  protected onFinger(touch: Touch): void {
    if (this.busy) this.askToWait(touch);
    if (this.busy || touch === this.answered) return;
    const thing = thingAt(this.scene, touch);
    const listens = (node: Node): boolean => node.listens('touchstart') || node.listens('touchend');
    if (thing && ![...thing.walk()].some(listens)) thing.run(shakeHead());
  }

  /** The part answers taps. The picture judges the same release after it. */
  onTap(part: Part, answer: () => void, { once, always, on, within = Number.POSITIVE_INFINITY }: TapRule = {}): void {
    const node = this.part(part);
    const onTouch = (event: TouchEvent): void => {
      const { x, y, startX, startY } = event.touch;
      if (Math.hypot(x - startX, y - startY) > within) return;
      if (always ? this.decided : this.busy) {
        this.askToWait(event.touch);
        return;
      }
      if (on === 'press') event.stopPropagation();
      if (once) this.disarm(node);
      this.answered = event.touch;
      answer();
    };
    node.on(on === 'press' ? 'touchstart' : 'touchend', onTouch, this);
  }
  /** Parts that do nothing but look as if they did: what the caption says when they are tapped. */
  remarks(lines: Readonly<Record<string, string>>): void {
    for (const [part, line] of Object.entries(lines)) {
      const answer = (): void => {
        this.part(part).run(startle());
        this.note(line);
      };
      this.onTap(part, answer, { within: TAP_TRAVEL });
    }
  }
  /** A tool that knows where it belongs: a tap is enough, and so is a pull to wherever. It answers once. */
  onUse(part: Part, answer: () => void): void {
    const tool = this.part(part);
    const missed = ({ x, y }: Vec2): void => {
      tool.setPosition(x, y);
      this.disarm(tool);
      answer();
    };
    this.drag(tool, { tapDrops: true, missed });
  }
  /** Several ways to go on: the part that is tapped first has its way, and none of them answers again. Some are `tools`. */
  choose(
    ways: Record<string, () => void>,
    { tools = [], ...rule }: Omit<TapRule, 'once'> & { tools?: readonly string[] } = {},
  ): void {
    const parts = this.parts(Object.keys(ways));
    Object.values(ways).forEach((go, i) => {
      const choice = (): void => {
        this.disarm(...parts);
        go();
      };
      if (tools.includes(Object.keys(ways)[i] as string)) this.onUse(parts[i] as Node, choice);
      else this.onTap(parts[i] as Node, choice, rule);
    });
  }
  /** The part can be dragged, and dropped on others. */
  drag(part: Part, { onto = [], ...rule }: Omit<DragRule, 'onto'> & { onto?: readonly Part[] }): void {
    new Drag(this, this.part(part), { ...this.dragging, ...rule, onto: this.parts(onto) });
  }
  /** These parts answer nothing any more. */
  disarm(...parts: Part[]): void {
    for (const node of this.parts(parts)) {
      Drag.of(node)?.retire();
      node.offOwner(this);
    }
  }

  // ---- How it ends

  override win(after = 1): void {
    super.win(after);
  }
  /** The story went wrong, shows its ending and begins anew. */
  override restart(after?: number, ending = this.ending): void {
    if (this.decided) return;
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
