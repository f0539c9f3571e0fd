import { type Action, call, fadeTo, moveBy, type Node, scaleTo, type Vec2 } from '#engine';
import { CenterEvent, type Removed } from '#script/control/event/CenterEvent.ts';
import { EventCenter } from '#script/control/event/EventCenter.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { LinkGameItem } from '#script/view/kinds/SpellWords/LinkGameItem.ts';

/** Between two tiles. */
export const JOINT = 5;
/** Seconds in which tiles close a gap. */
export const SLIDE = 0.5;

/** A tile that is also reached across a corner, and moves into the gaps that found words leave. */
export class LevelItem_27 extends LinkGameItem {
  /** Behind the character of a tile that is found. */
  ziBg!: Node;
  /** Found, it fades away; otherwise it stays marked. */
  isWillHide = false;
  /** It is on its way into a gap. */
  private aniFlag = false;

  /** Where it lies, counted from 0 at the upper left. */
  get column(): number {
    return (this.itemIndex - 1) % this.HorizontalNum;
  }
  get row(): number {
    return Math.floor((this.itemIndex - 1) / this.HorizontalNum);
  }

  override onLoad(): void {
    this.ziBg.active = this.isWillHide;
    EventCenter.on(CenterEvent.tilesRemoved, this.fall, this);
    EventCenter.on(CenterEvent.tilesMoveLeft, this.closeUp, this);
  }
  override onDestroy(): void {
    EventCenter.removeAllListeners(this);
  }

  protected override selectItem(finger: Vec2, last: number, before: number, add: Step, remove: Step): void {
    if (!this.aniFlag) super.selectItem(finger, last, before, add, remove);
  }
  protected override isNeighbour(other: number): boolean {
    const [column, row] = [(other - 1) % this.HorizontalNum, Math.floor((other - 1) / this.HorizontalNum)];
    return Math.max(Math.abs(column - this.column), Math.abs(row - this.row)) === 1;
  }
  protected override click(): void {
    MySoundMag.instance.playSound('level14/选中音效', GameResourcesPath.res1);
  }

  /** Part of a word, it stays where it is in the wall. */
  override MoveAni1(): void {}
  override MoveAni2(): void {}
  override isOk(): void {
    super.isOk();
    this.ziBg.active = true;
    const farewell: Action[] = this.isWillHide ? [fadeTo(0.5, 0)] : [scaleTo(0.2, 1.2), scaleTo(0.2, 1)];
    this.node.run(...farewell);
  }

  private fall(removed: Removed): void {
    this.slide(0, removed[this.column]?.rowIdList.filter((row) => row > this.row).length ?? 0);
  }
  private closeUp(empty: readonly number[]): void {
    this.slide(-empty.filter((column) => column < this.column).length, 0);
  }
  /** Takes its new number at once, so that the next gap may be closed in the very frame in which it arrives. */
  private slide(right: number, down: number): void {
    if (this.isLock || (!right && !down)) return;
    const { node } = this;
    this.aniFlag = true;
    this.itemIndex += down * this.HorizontalNum + right;
    node.run(
      moveBy(SLIDE, right * (node.width + JOINT), -down * (node.height + JOINT)),
      call(() => void (this.aniFlag = false)),
    );
  }
}

type Step = (tile: number) => void;
