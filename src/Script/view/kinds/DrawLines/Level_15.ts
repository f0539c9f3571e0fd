import { Label, type Node, type Touch, type TouchEvent, type Vec2 } from '#engine';
import { shuffled } from '#script/common/shuffled.ts';
import { CHALKS } from '#script/view/base/chalks.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockForm } from '#script/view/base/LevelTimer.ts';
import { showVerdict, soundVerdict } from '#script/view/base/verdict.ts';
import type { LinkPair } from './LinkPair.ts';
import { stretchLine } from './line.ts';
import { Onlooker } from './Onlooker.ts';

/** What a third tap says where a pair has nothing of its own to say. */
const ENOUGH = '无特殊点击三次效果';

/** Two columns: from each thing on the left a line is drawn to what belongs to it on the right. */
export class Level_15 extends LevelGameBase {
  override clock: ClockForm = { unit: '' };

  levelData: readonly LinkPair[] = [];
  /**
   * The columns, in the order of the pairs. A left item has a sound button "tu" and the handle "eventNode", which lies where
   * the lines begin; a right one is anchored where they end, and its label is "zi".
   */
  itemList1!: Node;
  itemList2!: Node;
  /** Copied for every line. */
  LineNode!: Node;

  private readonly chalks = shuffled(CHALKS);
  private readonly taps = new Map<LinkPair, number>();
  private line: Node | null = null;
  private linked = 0;
  private talksUntil = 0;

  override onLoad(): void {
    super.onLoad();
    const rows = shuffled(this.itemList2.children).map((item) => item.y);
    this.itemList2.children.forEach((item, i) => void (item.y = rows[i] as number));
    this.levelData.forEach((pair, i) => {
      const item = this.itemList1.children[i] as Node;
      item.child('tu').on('click', () => this.speak(pair));
      item
        .child('eventNode')
        .on('touchstart', this.begin, this)
        .on('touchmove', this.draw, this)
        .on('touchend', (e: TouchEvent) => this.end(e, i), this)
        .on('touchcancel', (e: TouchEvent) => this.end(e, i), this);
    });
  }

  private get onlooker(): Onlooker {
    return this.node.all(Onlooker)[0] as Onlooker;
  }

  private speak(pair: LinkPair): void {
    const taps = (this.taps.get(pair) ?? 0) + 1;
    const third = taps > 2;
    this.taps.set(pair, third && !pair.thirdTap ? 0 : taps);
    this.talksUntil = this.world.time + this.voice.play(third ? (pair.thirdTap ?? ENOUGH) : pair.right);
  }

  private begin({ currentTarget: handle, touch }: TouchEvent): void {
    this.timer.begin();
    this.line = this.node.addChild(this.LineNode.clone());
    this.line.active = true;
    this.line.color = this.chalks[this.linked % this.chalks.length] as number;
    this.stretch(handle, touch);
  }
  private draw({ currentTarget: handle, touch }: TouchEvent): void {
    this.stretch(handle, touch);
  }
  private stretch(handle: Node, to: Vec2): void {
    if (this.line) stretchLine(this.line, this.node.toLocal(handle.toWorld()), this.node.toLocal(to));
  }

  private end({ currentTarget: handle, touch }: TouchEvent, i: number): void {
    const hit = this.hit(touch);
    if (hit >= 0) soundVerdict(hit === i);
    if (hit === i) this.link(handle, i);
    else this.line?.destroy();
    if (hit >= 0 && hit !== i) this.onlooker.scold();
    this.line = null;
  }
  /** The right item under the finger. */
  private hit(touch: Touch): number {
    return this.itemList2.children.findIndex((item) => item.contains(touch));
  }
  private link(handle: Node, i: number): void {
    const partner = this.itemList2.children[i] as Node;
    this.stretch(handle, partner.toWorld());
    handle.offOwner(this);
    partner.child('zi').need(Label).text += this.levelData[i]?.more ?? '';
    if (++this.linked < this.levelData.length) return;
    showVerdict(this.node, true, { grow: 1 });
    this.onlooker.cheer();
    this.win(1 + this.secondsUntil(this.talksUntil));
  }
}
