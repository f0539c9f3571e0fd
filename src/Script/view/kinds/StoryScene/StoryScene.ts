import { game, moveTo, type Node, Skeleton, scaleTo, type Touch, type TouchEvent } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { closeUp } from '#script/view/base/closeUp.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockForm } from '#script/view/base/LevelTimer.ts';
import type { VoiceForm } from '#script/view/base/LevelVoice.ts';
import { fadeIn, fadeOut, showOnly } from '#script/view/base/moves.ts';
import { PictureViewport, type ViewForm } from '#script/view/base/PictureViewport.ts';
import { Speech } from '#script/view/base/Speech.ts';
import { warnOfHorror } from '#script/view/base/warnOfHorror.ts';
import { Drag, type DragRule } from './Drag.ts';
import { type Ending, endings } from './endings.ts';

/** A node of the story, or its name or path. */
export type Part = Node | string;
export type Parts = Part | readonly Part[];

/** Its countdown, where it has one: `override clock = { ...storyClock, seconds: 60 }`. */
export const storyClock = { unit: '', loud: false, buzz: true } satisfies ClockForm;

/** A release that far from where the finger came down is no tap. */
const TAP_REACH = 30;
/** Nor is a touch that travels further over the scene. */
const TAP_TRAVEL = 10;
/** How fast the view goes to an edge of the scene: pixels a second. */
const SLIDE = 4 * 58;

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
  override clock: ClockForm = storyClock;
  override speech: VoiceForm = { overlap: true };
  /** What does not answer while somebody speaks. */
  linesLock: 'nothing' | 'scene' | 'screen' = 'nothing';
  ending: Ending = endings.plain;

  /** Something happens: nothing in the scene answers until `unlock`. The player can still look around. */
  locked = false;
  /** Game time until which nothing answers either. */
  private deafUntil = 0;
  viewport!: PictureViewport;
  /** Where parts are looked for first. */
  scene!: Node;
  /** The last tap that a part has answered. */
  protected answered: Touch | null = null;
  protected lines!: Speech;
  private playsMusic = false;

  override onLoad(): void {
    super.onLoad();
    const picture = this.content;
    const mask = picture.parent as Node;
    this.scene = picture;
    this.viewport = mask.add(PictureViewport, {
      picture,
      mask,
      pinch: 0,
      wheel: -0.02,
      tapTravel: TAP_TRAVEL + 0.001,
      ...this.view,
    });
    this.viewport.enabled = !this.frightening;
    this.lines = new Speech(this.voice, picture, this.speakItem, this.tips);
  }
  override start(): void {
    if (this.frightening) warnOfHorror(() => this.scheduleOnce(this.raiseCurtain, 0.3));
    else this.raiseCurtain();
  }
  private raiseCurtain(): void {
    this.viewport.enabled = true;
    this.begin();
    if (this.time) this.timer.begin();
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
  /** Somebody says something, in a bubble; several may say it together. `sound` is heard where it is not the line. */
  say(who: Parts, line: Line, seconds = 2, sound?: string): void {
    if (this.linesLock === 'scene') this.lockFor(seconds);
    if (this.linesLock === 'screen') this.lockScreen(seconds);
    for (const speaker of this.parts(who)) this.lines.say(speaker, line, seconds, sound);
  }
  /** The story tells something, in the caption. */
  tell(line: Line, seconds = 2): void {
    this.lines.tell(line, seconds);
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
  /** Shows one of a part's children, by its name or place, instead of the others. */
  pose(part: Part, which: string | number): void {
    showOnly(this.part(part), which);
  }
  /** Dolls go on in another clip. */
  act(who: Parts, clip: string): void {
    for (const node of this.parts(who)) node.all(Skeleton)[0]?.play(clip, 0);
  }
  /** A part jumps into the player's face. */
  pop(part: Part): void {
    const node = this.part(part);
    const { scale } = node;
    node.active = true;
    node.scale = scale * 0.2;
    node.run(scaleTo(0.2, scale));
  }
  /** Something changes while the screen is black for a moment. */
  inTheDark(change: () => void): void {
    const { hei } = this;
    if (hei) this.show(hei);
    this.scheduleOnce(() => {
      change();
      if (hei) this.hide(hei);
    }, 0.5);
  }

  /** Moves the view, usually to the middle of the picture. */
  look(x = 0, y = 0, seconds = 0.5): void {
    this.content.run(moveTo(seconds, x, y));
  }
  /** Moves the view to one side of the picture. */
  lookTo(side: 'left' | 'right'): void {
    const { content } = this;
    const slide = (dt: number): void => {
      const { x } = content;
      this.viewport.pan(((side === 'left' ? SLIDE : -SLIDE) * dt) / content.scale, 0);
      if (dt > 0 && content.x === x) this.unschedule(slide);
    };
    this.schedule(slide);
  }
  /** Opens a page to look at closely. A tap closes it, though not in its first seconds if it `stays`. */
  page(name: string, { stays = 0, closed = () => {} } = {}): void {
    closeUp(this.alertTX as Node, name, closed, stays);
  }

  // ---- What the player can do

  /** Does nothing in the scene answer just now? */
  get busy(): boolean {
    return this.locked || this.world.time < this.deafUntil;
  }
  /** Nothing in the scene answers for so many seconds from now, whatever was said about that before. */
  lockFor(seconds: number): void {
    this.deafUntil = this.world.time + seconds;
  }
  unlock(): void {
    this.locked = false;
  }
  /** The whole screen takes no touch; the release that comes first ends that. */
  lockScreen(seconds: number): void {
    game.events.emit(GameEventName.LOCK_SCREEN, true);
    this.scheduleOnce(() => game.events.emit(GameEventName.LOCK_SCREEN, false), seconds);
  }

  /** The part answers taps: only `once`, or as often as the player likes; `always` means also while nothing else does. */
  onTap(part: Part, answer: () => void, { once = false, always = false } = {}): void {
    const node = this.part(part);
    const onEnd = ({ touch }: TouchEvent): void => {
      const tapped = Math.hypot(touch.x - touch.startX, touch.y - touch.startY) < TAP_REACH;
      if (!tapped || (this.busy && !always)) return;
      if (once) this.disarm(node);
      this.answered = touch;
      answer();
    };
    node.on('touchend', onEnd, this);
  }
  /** Several ways to go on: the part that is tapped first has its way, and none of them answers again. */
  choose(ways: Record<string, () => void>): void {
    const parts = Object.keys(ways).map((name) => this.part(name));
    Object.values(ways).forEach((go, i) => {
      const choice = (): void => {
        this.disarm(...parts);
        go();
      };
      this.onTap(parts[i] as Node, choice);
    });
  }
  /** The part can be dragged, and dropped on others. */
  drag(part: Part, { onto = [], ...rule }: Omit<DragRule, 'onto'> & { onto?: readonly Part[] }): void {
    new Drag(this, this.part(part), { ...rule, onto: onto.map((target) => this.part(target)) });
  }
  /** These parts answer nothing any more. */
  disarm(...parts: Part[]): void {
    for (const part of parts) this.part(part).offOwner(this);
  }

  // ---- How it ends

  override win(after = 1): void {
    super.win(after);
  }
  /** The story went wrong, shows its ending and begins anew. */
  override restart(after = this.ending.wait): void {
    if (this.decided) return;
    const { seconds, cover, sounds = [] } = this.ending;
    this.locked = true;
    this.timeline(sounds.map(([at, name]) => [after + at, () => this.voice.play(name)]));
    if (cover) this.timeline([[after + cover[1], () => this.show(this[cover[0]] as Node, cover[2])]]);
    super.restart(after + seconds);
  }
}
