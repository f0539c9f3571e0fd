import { Collider, distance, type Label, type Node, type Touch, type TouchEvent, type Vec2, within } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { Carried } from '#script/view/base/Carried.ts';
import { Lives } from '#script/view/base/Lives.ts';
import { soundVerdict } from '#script/view/base/verdict.ts';
import { AnswerBar } from '#script/view/kinds/FindPicture/AnswerBar.ts';
import { QuietFind } from '#script/view/kinds/FindPicture/variants.ts';
import { LINES, type RegionQuestData } from './data.ts';

/** A finger picks up an icon that is nearer than this on the screen. */
const REACH = 50;
/** How large an icon is in its slot. */
const ICON = 68;

/** The bar is full at first, and each of its things is to be dragged to the island that it comes from. */
export class Level_43 extends QuietFind {
  override levelNum = 43;
  levelData!: RegionQuestData;
  /** Shows the tries that are left, and how many there are at first. */
  failLabel: Label | null = null;
  failTime = 3;
  /** The icons of the slots, each with the name of its item. */
  answerArray: Node[] = [];

  /** No touch is a tap: nothing is found or missed here, and the clock never starts. */
  override view: QuietFind['view'] = { fit: 'whole', tapTravel: 0, lastFingerPans: true };
  override isMakeAnswer = false;

  private lives!: Lives;
  /** The icon under the finger. */
  private held: Carried | null = null;

  override onLoad(): void {
    this.eventNode = this.node;
    super.onLoad();
  }
  protected override setUp(): void {
    const { failLabel, failTime } = this;
    this.lives = this.node.add(Lives, { failLabel, failTime, out: () => this.restart(0.5) });
    if (this.answerFather) this.fillBar(new AnswerBar(this.answerFather, this.answerItem, this.answerCount));
  }
  private fillBar(bar: AnswerBar): void {
    this.answerArray = bar.icons.map((icon, i) => {
      const item = this.levelData.Answer[i] ?? '';
      bar.fill(i, { nameLabel: item });
      GameUtil.LoadSprite(`img/${item}`, icon, this.levelNum);
      icon.node.scale = this.LimitSpriteMaxSize(icon, ICON);
      icon.node.name = item;
      return icon.node;
    });
  }

  /** The first region that holds this point of the screen. What the window hides holds none. */
  CheckIn(point: Vec2): Node | undefined {
    if (!within(point, this.showMask.worldBox())) return undefined;
    const region = this.showImg.children.find((child) => child.get(Collider)?.holds(point));
    if (region) console.log(region.name);
    return region;
  }

  override onTouchStart(e: TouchEvent): void {
    if (this.held) return;
    const icon = this.answerArray.find((it) => it.active && distance(it.toWorld(), e.touch) < REACH);
    if (icon && this.viewport.hold()) this.pickUp(icon, e.touch);
    else super.onTouchStart(e);
  }
  override onTouchMove(e: TouchEvent): void {
    super.onTouchMove(e); // the map stays while an icon is held
    this.held?.move();
  }
  override onTouchUp(e: TouchEvent): void {
    super.onTouchUp(e);
    if (!this.held) return;
    const icon = this.held.node;
    this.held.letGo();
    this.held.goHome();
    this.held = null;
    if (icon.parent) icon.parent.zIndex = 0;
    const region = this.CheckIn(e.touch);
    if (!region) return;
    const right = this.levelData.Quest[icon.name] === region.name;
    soundVerdict(right);
    if (right) this.place(icon, region);
    else this.lives.lose();
  }

  private pickUp(icon: Node, finger: Touch): void {
    this.held = new Carried(icon, this.viewport);
    this.held.take(finger);
    if (icon.parent) icon.parent.zIndex = 1; // over the other slots
  }
  private place(icon: Node, region: Node): void {
    icon.active = false;
    region.children.forEach((child, i) => void (child.active = i === 0));
    if (icon.name in LINES) {
      this.scheduleOnce(() => this.PlaySound(icon.name), 1);
      this.delayTime = 4;
    }
    if (++this.answerNum === this.answerCount) this.win(Math.max(1, this.delayTime));
  }
}
