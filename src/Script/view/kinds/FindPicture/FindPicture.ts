import { game, type Node, register, type Touch, type TouchEvent, type Vec2 } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { startle } from '#script/view/base/moves.ts';
import { PictureViewport, type ViewForm } from '#script/view/base/PictureViewport.ts';
import { AnswerBar, type IconFlight } from './AnswerBar.ts';
import { Lens } from './Lens.ts';
import { PhotoWidget } from './PhotoWidget.ts';
import { Prop, type PropRule } from './Prop.ts';

register({ Lens, PhotoWidget });

/** A touch that ends farther from its start is no tap on a thing. */
const TAP_REACH = 10;

/**
 * A large picture in which odd things are to be found. A child of the picture that holds a hidden "Circle" is an answer and
 * bears its name; other children may be tapped without harm, and a tap on the bare picture costs time. An answer that has
 * been found emits 'found'.
 */
export class FindPicture extends LevelGameBase {
  /** Takes the touches of the picture that lies in it. */
  eventNode!: Node;
  showMask!: Node;
  showImg!: Node;
  /** The bar of found answers, and a slot to fill it up with. */
  answerFather: Node | null = null;
  answerItem: Node | null = null;
  maxImageScale = 2;
  /** How many answers win the level. */
  answerCount = 10;
  isPunishTime = true;
  /** Answers that stand in the picture several times: finding one rings them all. */
  twins: string[] = [];
  /** What is heard when an answer is found, by its name. The win waits for it. */
  says: Record<string, string> = {};
  /** A glass that shows answers which the picture hides. */
  lens: Lens | null = null;

  /** How this kind of find level differs from the usual: its viewport, which of two things under a finger counts, the icons. */
  view: ViewForm = { fit: 'width' };
  upperFirst = true;
  icons: IconFlight = 'shrinks';

  viewport!: PictureViewport;
  /** Answers found so far. */
  answerNum = 0;
  private bar: AnswerBar | null = null;
  private readonly passed = new Set<Node>();
  private heldUntil = 0;

  override onLoad(): void {
    super.onLoad();
    const { showImg: picture, showMask: mask, maxImageScale: maxScale } = this;
    this.viewport = this.eventNode.add(PictureViewport, { picture, mask, maxScale, ...this.view });
    this.eventNode.on('tap', this.onTap, this);
    if (this.answerFather) this.bar = new AnswerBar(this.answerFather, this.answerItem, this.answerCount);
    if (this.lens) this.lookThrough(this.lens);
  }

  override start(): void {
    this.setUp();
  }

  /** What a level adds: things to drag and tap, what a found answer sets off. */
  protected setUp(): void {}

  /** The child of the picture with that name, or else what only the glass shows, or else a child of the level. */
  part(name: string): Node {
    return this.showImg.find(name) ?? this.lens?.hidden.find(name) ?? this.node.child(name);
  }

  /** Taps on the picture pass over these: what only covers or decorates something. */
  pass(...parts: (Node | string)[]): void {
    for (const part of parts) this.passed.add(typeof part === 'string' ? this.part(part) : part);
  }

  /** Makes a part of the picture a thing to drag, push or tap on its own. */
  prop(part: Node | string, rule: PropRule): Prop {
    const node = typeof part === 'string' ? this.part(part) : part;
    this.pass(node);
    return new Prop(node, rule, this.viewport);
  }

  /** Makes a part answer taps. The picture takes the same tap too, so that it can cost time. `once`: only the first one counts. */
  button(name: string, tapped: (part: Node) => void, once = false): void {
    const node = this.part(name);
    this.pass(node);
    const onEnd = ({ touch }: TouchEvent): void => {
      if (Math.hypot(touch.x - touch.startX, touch.y - touch.startY) > TAP_REACH) return;
      if (once) node.off('touchend', onEnd);
      tapped(node);
    };
    node.on('touchend', onEnd);
  }

  /** Counts an answer, and wins the level with the last one. False when it has been found before, or is none. */
  find(answer: Node): boolean {
    const ring = answer.find('Circle');
    if (!ring || ring.active) return false;
    MySoundMag.instance.playSound('level13/成功', GameResourcesPath.res1);
    this.ring(answer);
    const { name, ...notes } = this.card(answer);
    const icon = game.assets.get(`level${this.levelNum}`)?.picture(`img/w${name}`) ?? null;
    this.bar?.fill(this.answerNum, name, icon, answer.toWorld(), 2 * this.showImg.scale, this.icons, notes);
    this.answerNum++;
    this.found(answer);
    if (this.answerNum >= this.answerCount) this.complete(this.held);
    return true;
  }
  /** What the bar says of an answer: the name, which is also that of its icon, and texts for other labels of the slot. */
  protected card(answer: Node): { name: string; [label: string]: string } {
    return { name: answer.name };
  }
  protected found(answer: Node): void {
    const line = this.says[answer.name];
    if (line) this.holdWin(Math.max(this.held, this.voice.play(line)));
    answer.emit('found', answer);
  }
  /** The last answer has been found. Something goes on for so many seconds still. */
  protected complete(held: number): void {
    this.win(2 + held);
  }
  private ring(answer: Node): void {
    const all = this.twins.includes(answer.name)
      ? this.showImg.children.filter((c) => c.name === answer.name)
      : [answer];
    for (const node of all) {
      node.child('Circle').active = true;
      this.pass(node);
    }
  }

  /** A level won within so many seconds waits for the rest of them: a line is being spoken. */
  holdWin(seconds: number): void {
    this.heldUntil = game.world.time + seconds;
  }
  /** What is left of it. */
  private get held(): number {
    return this.secondsUntil(this.heldUntil);
  }

  /** A tap on the glass finds what shows there, or else what lies beneath. It is never a miss. */
  private lookThrough(lens: Lens): void {
    lens.viewport = this.viewport;
    this.pass(lens.hole);
    lens.node.on('tap', (touch: Touch) => {
      const hit = this.under(touch, [...this.showImg.children, ...lens.hidden.children]);
      if (hit) this.tapped(hit);
    });
  }

  private onTap(touch: Touch): void {
    const hit = this.under(touch);
    if (hit) this.tapped(hit);
    else if (this.isPunishTime) this.timer.punish();
    this.timer.begin();
  }
  /** A tap has met something that is not passed over. */
  protected tapped(thing: Node): void {
    this.find(thing);
    thing.run(startle());
  }
  /** The one of these things, or of all in the picture, that a tap there means. */
  private under(point: Vec2, things = this.showImg.children): Node | undefined {
    const order = this.upperFirst ? [...things].reverse() : things;
    return order.find((node) => node.active && !this.passed.has(node) && this.viewport.hits(point, node));
  }
}
