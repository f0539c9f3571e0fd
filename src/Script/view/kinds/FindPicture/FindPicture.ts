import {
  Component,
  type Label,
  Node,
  register,
  type Sprite,
  type Touch,
  type TouchEvent,
  type Vec2,
  within,
} from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { type CloseUpOptions, growCloseUp } from '#script/view/base/closeUp.ts';
import { hudOf } from '#script/view/base/Hud.ts';
import { startle } from '#script/view/base/moves.ts';
import { AnswerBar, type IconFlight } from './AnswerBar.ts';
import { Lens } from './Lens.ts';
import { type LayoutOptions, makeRoom } from './layout.ts';
import { MoreBelow } from './MoreBelow.ts';
import { PhotoWidget } from './PhotoWidget.ts';
import { PictureLevel } from './PictureLevel.ts';

/** A thumb that taps at the frame may roll over it, less far than this. */
const ROLL = 15;

/** A tap on its node is meant for that part of the picture: for the hat, if it hits the man under it. */
export class TapArea extends Component {
  part = '';
}

register({ Lens, MoreBelow, TapArea, PhotoWidget });

/** An icon is at most that large in its slot. */
const ICON = 85;

/**
 * A large picture in which odd things are to be found. A child of the picture that holds a hidden "Circle" is an answer and
 * bears its name; other children may be tapped without harm, and a tap on the bare picture costs time. An answer that has
 * been found emits 'found'.
 */
export class FindPicture extends PictureLevel {
  /** The bar of found answers, and a slot to fill it up with. */
  answerFather: Node | null = null;
  answerItem: Node | null = null;
  /** Where each scene has a bar of its own: all of them. */
  answerFatherArray: Node[] = [];
  /** How many answers win the level. */
  answerCount = 10;
  /** A tap that hits nothing costs time. */
  isPunishTime = true;
  /** The bar gets its slots. */
  isMakeAnswer = true;
  /** Answers that stand in the picture several times: finding one rings them all. */
  twins: string[] = [];
  /** A glass that shows answers which the picture hides. */
  lens: Lens | null = null;

  /**
   * How this kind of find level differs from the usual: which of two things under a finger counts, the icons, the layout.
   * Its own prefab has everything in its place already, and no layout.
   */
  upperFirst = true;
  icons: IconFlight = 'shrinks';
  layout: LayoutOptions | null = {};
  /** False: bar, buttons and title stay as they are. */
  laysOut = true;
  /** False: whatever is tapped is an answer, also without a ring. */
  needsRing = true;

  /** Answers found so far, which is also the next free slot. */
  answerNum = 0;
  /** The icons and names of the slots, in their order. */
  answerIcons: Sprite[] = [];
  answerLabels: Label[] = [];
  /** What taps are tried on: the picture's children at the start, and what the level has added by `search`. */
  checkNodeArray: Node[] = [];
  /** A level that is won now waits for the whole seconds of this: a line is being spoken. It runs down by itself. */
  delayTime = 0;

  private bar: AnswerBar | null = null;
  /** What is searched although it is no child of the picture. */
  private readonly nested: Node[] = [];
  /** What each thing is fixed to that takes its own taps. */
  private readonly plates = new Map<Node, Node>();
  /** What the finger has come down on. */
  private touched?: Node;

  override onLoad(): void {
    super.onLoad();
    if (this.lens) this.lookThrough(this.lens);
  }
  override start(): void {
    super.start();
    this.eventNode.on('tap', this.onTap, this);
    if (this.isMakeAnswer && this.answerFather) this.makeBar(this.answerFather);
    this.scheduleOnce(this.ChangeView, 0.1);
    this.scheduleOnce(() => this.viewport.refit(), 0.2);
    for (const child of this.showImg.children) this.file(child);
    this.setUp();
  }
  override update(dt: number): void {
    if (this.delayTime > 0) this.delayTime = Math.max(0, this.delayTime - dt);
  }

  /** What a level adds: things to drag and tap, what a found answer sets off. */
  protected setUp(): void {}

  /** Makes room for the picture: bar, buttons and title grow smaller, and the window gets its margins. */
  ChangeView(): void {
    if (this.laysOut) hudOf(this).shrink('gametitle', 'vvs', 'backhome');
    if (this.laysOut && this.layout) makeRoom(this, this.layout);
    this.viewport.refit();
  }

  /** The child of the picture with that name, or else what a layer or the glass shows, or else a child of the level. */
  override part(name: string): Node {
    const inside = (): Node | undefined => this.nested.find((thing) => thing.name === name);
    return this.showImg.find(name) ?? inside() ?? this.lens?.hidden.find(name) ?? super.part(name);
  }
  /** Taps are tried on the children of this node too, while they show, and never on the node itself. */
  search(layer: Node): void {
    this.ignoreTaps(layer);
    for (const thing of layer.children) this.file(thing);
    this.nested.push(...layer.children);
  }
  private file(thing: Node): void {
    this.clickNodeData[thing.name] = thing;
    this.specialData[`click_${thing.uuid}`] = 0; // 1 while it must take no taps
    this.checkNodeArray.push(thing);
  }

  // ---- Answers

  /** Counts an answer, and wins the level with the last one. False when it has been found before, or is none. */
  OnAnswer(answer: Node): boolean {
    console.log(answer.name);
    const ring = answer.find('Circle');
    if (ring ? ring.active : this.needsRing) return false;
    MySoundMag.instance.playSound('level13/成功', GameResourcesPath.res1);
    this.ring(answer);
    const { name, ...notes } = this.card(answer);
    this.ShowAnswer(name, answer.toWorld(), notes);
    this.answerNum++;
    this.found(answer);
    if (this.answerNum >= this.answerCount) this.complete(this.secondsUntil(this.world.time + this.delayTime));
    return true;
  }
  /** Opens one of the level's `growingPages`. The tap that closes it finds the answer. */
  study(answer: Node, page: string, options: Omit<CloseUpOptions, 'closed'> = {}): void {
    growCloseUp(this.node.child(page), { ...options, closed: () => this.OnAnswer(answer) });
  }
  /** Fills the next slot; its icon comes from that point of the screen. `notes` are texts for further labels of the slot. */
  ShowAnswer(name: string, from: Vec2, notes: Record<string, string> = {}): void {
    const icon = this.answerIcons[this.answerNum];
    if (!icon) return;
    GameUtil.LoadSprite(`img/w${name}`, icon, this.levelNum);
    icon.node.scale = 0.9 * this.LimitSpriteMaxSize(icon, ICON);
    this.bar?.fill(this.answerNum, { nameLabel: name, ...notes });
    this.bar?.fly(this.answerNum, from, 2 * this.showImg.scale, this.icons);
  }
  /** What the bar says of an answer: the name, which is also that of its icon, and texts for other labels of the slot. */
  protected card(answer: Node): { name: string; [label: string]: string } {
    return { name: answer.name };
  }
  /** An answer has been counted. */
  protected found(answer: Node): void {
    answer.emit('found', answer);
  }
  /** The last answer has been found. Something goes on for so many seconds still. */
  protected complete(held: number): void {
    this.win(2 + held);
  }
  /** Finds are counted anew, up to `count`, and go to that bar of `answerFatherArray`. */
  useBar(index: number, count: number): void {
    this.answerFatherArray.forEach((bar, i) => void (bar.active = i === index));
    this.answerFather = this.answerFatherArray[index] ?? null;
    this.answerCount = count;
    this.answerNum = 0;
    if (this.answerFather) this.makeBar(this.answerFather);
  }
  private makeBar(father: Node): void {
    this.bar = new AnswerBar(father, this.answerItem, this.answerCount);
    this.answerIcons = this.bar.icons;
    this.answerLabels = this.bar.labels;
  }
  private ring(answer: Node): void {
    const all = this.twins.includes(answer.name)
      ? this.showImg.children.filter((c) => c.name === answer.name)
      : [answer];
    for (const node of all) {
      const ring = node.find('Circle');
      if (ring) ring.active = true;
      this.ignoreTaps(node);
    }
  }

  // ---- Taps

  override button(name: string, tapped: (part: Node, finger: Vec2) => void, once = false): void {
    super.button(name, tapped, once);
    this.preventMiss(name);
  }
  /** Puts a plate behind a thing that takes its own taps. The picture judges them too, and they are no misses then. */
  preventMiss(name: string): void {
    const thing = this.part(name);
    const plate = new Node('底座').setSize(thing.width, thing.height);
    this.showImg.addChild(plate, this.upperFirst ? 0 : undefined); // whatever else lies there comes first
    this.plates.set(thing, plate);
    this.layPlates();
  }
  /** Each is where its thing is, for as long as that shows and has not been found. */
  private layPlates(): void {
    for (const [thing, plate] of this.plates) {
      plate.active = thing.shown && !thing.find('Circle')?.active;
      plate.setWorldPosition(thing.toWorld());
    }
  }
  override onTouchStart(e: TouchEvent): void {
    this.layPlates();
    this.touched = this.hitAt(e.touch);
    super.onTouchStart(e);
  }

  /** A tap has met something that is not passed over. */
  protected tapped(thing: Node, _finger?: Touch): void {
    const area = thing.get(TapArea);
    const meant = area ? this.part(area.part) : thing;
    if (!meant.shown) return;
    this.OnAnswer(meant);
    meant.run(startle());
  }
  /** A tap there has met nothing. */
  protected missed(_at: Vec2): void {
    if (this.isPunishTime) this.TimePunish();
  }
  /** The thing in the picture that a tap there hits. Without one it is a miss. */
  hitAt(point: Vec2): Node | undefined {
    if (!within(point, this.showMask.worldBox())) return undefined; // the frame hides the rest
    const things = this.upperFirst
      ? [...this.plates.values(), ...this.checkNodeArray]
      : [...this.nested, ...this.showImg.children];
    return this.under(point, things);
  }
  private onTap(touch: Touch): void {
    const rolledOut = this.moveLength < ROLL && !within(touch, this.showMask.worldBox());
    const hit = rolledOut ? this.touched : this.hitAt(touch);
    if (hit) this.tapped(hit, touch);
    else this.missed(touch);
    this.gameStartFlag = true;
  }
  /** A tap on the glass finds what shows there, or else what lies beneath. It is never a miss. */
  private lookThrough(lens: Lens): void {
    lens.viewport = this.viewport;
    this.ignoreTaps(lens.hole);
    lens.node.on('tap', (touch: Touch) => {
      const hit = this.seenAt(touch, lens);
      if (hit) this.tapped(hit, touch);
    });
  }
  /** What a tap on the glass hits. */
  seenAt(point: Vec2, { hidden }: Lens): Node | undefined {
    return this.under(point, [...new Set([...this.checkNodeArray, ...hidden.children])]);
  }
  /** The one of these things that a tap there means. */
  protected under(point: Vec2, things: readonly Node[]): Node | undefined {
    const order = this.upperFirst ? [...things].reverse() : things;
    return order.find((node) => this.takesTaps(node) && this.CheckInRect(point, node));
  }
  /** Is a tap tried on this thing? */
  protected takesTaps({ shown, uuid }: Node): boolean {
    return shown && this.specialData[`click_${uuid}`] !== 1 && !this.clickNodeArray.includes(uuid);
  }
}
