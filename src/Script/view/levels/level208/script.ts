import { Component, game, Label, type Node, type TouchEvent, type Vec2 } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { fadeIn, showOnly, startle } from '#script/view/base/moves.ts';
import { showTips } from '#script/view/base/tipBanner.ts';
import { showVerdict } from '#script/view/base/verdict.ts';
import { Line } from '#script/view/kinds/DrawLines/Line.ts';
import { type PickOrderData, seatOf } from './data.ts';

/** Seconds that the tick or the cross takes. */
const VERDICT = 0.6;
/** The opacity of the cards while they wait for the next try. */
const PALE = 110;

/** The card of a word. */
export class ItemNode_208 extends Component {
  /** Comes to light. */
  ShowAni(): void {
    fadeIn(this.node, 1);
  }
}

/** What a man does before he leaves the house, to be tapped in the only order that works. */
export class Level_208 extends LevelGameBase {
  override levelNum = 208;
  override locksAtEnd = false;
  override clock: ClockOptions = { unit: '' };

  levelData!: PickOrderData;
  /** Copied for each line and each word. */
  LineNode!: Node;
  ItemNode!: Node;
  /** Holds the words; it lies at the root's origin. */
  ItemList!: Node;
  /** Holds a picture for each word, named by it, and one for each round that goes wrong. */
  illustrations!: Node;
  /** Shows what he says. */
  tipsNode!: Node;

  private GameNum: 1 | 2 = 1;
  /** The cards that are picked, in that order, and the lines between them. */
  private picked: Node[] = [];
  private LineNodeList: Node[] = [];
  /** While a verdict stands, no tap counts. */
  private IsGameOver = false;

  override start(): void {
    super.start();
    this.blankClock();
    this.deal(1);
  }

  private deal(round: 1 | 2): void {
    this.GameNum = GlobalData.GameNum_208 = round;
    this.wipe();
    this.ItemList.destroyChildren();
    this.levelData[`Game${round}`].forEach((word, k) => {
      const item = this.ItemList.addChild(this.ItemNode.clone()).setPosition(...seatOf(k));
      item.name = `ItemNode${k}`;
      item.child('ItemLabel').need(Label).text = word;
      item.active = k === 0;
      item.on('touchend', this.onItemNode, this);
    });
    showOnly(this.illustrations, `开场${round}`);
  }
  /** Nothing is picked, and taps count. */
  private wipe(): void {
    for (const line of this.LineNodeList.splice(0)) line.destroy();
    for (const item of this.picked.splice(0)) item.child('ItemBg').active = false;
    this.ItemList.opacity = 255;
    this.IsGameOver = false;
  }

  private onItemNode({ currentTarget: item }: TouchEvent): void {
    this.gameStartFlag = true;
    if (this.IsGameOver || this.picked.includes(item)) return;
    for (const other of this.ItemList.children) if (!other.active) other.need(ItemNode_208).ShowAni();
    const order = this.levelData[`Game${this.GameNum}answerList`];
    const expected = order[this.picked.length];
    this.pick(item);
    if (wordOf(item) !== expected) this.goWrong(expected);
    else if (this.picked.length === order.length) this.goRight();
  }
  private pick(item: Node): void {
    const last = this.picked[this.picked.length - 1];
    if (last) this.getItemNodePos(last, item);
    this.picked.push(item);
    item.child('ItemBg').active = true;
    showOnly(this.illustrations, wordOf(item));
    this.illustrations.run(startle());
  }

  private goWrong(expected?: string): void {
    console.log('游戏失败');
    const line = this.complaint(expected);
    this.ItemList.opacity = PALE;
    showOnly(this.illustrations, `出错${this.GameNum}`);
    this.PlaySound(line);
    showTips(this.tipsNode, `${line}！`, { stays: 1.8, fades: 0.3 });
    this.showLevelAni(false, () =>
      this.scheduleOnce(() => {
        this.wipe();
        this.pick(this.ItemList.children[0] as Node);
      }, 1.5),
    );
  }
  private complaint(expected?: string): string {
    if (this.GameNum === 1) return expected === '拉' ? '我快憋不住了' : '你这不对吧';
    return game.random() < 0.5 ? '哎呀搞错了' : '这也太快了吧';
  }
  private goRight(): void {
    console.log('游戏胜利');
    MySoundMag.instance.playSound('sound/成功', GameResourcesPath.gamebase);
    this.showLevelAni(true, () => (this.GameNum === 1 ? this.deal(2) : this.win(1.5)));
  }
  private showLevelAni(right: boolean, then: () => void): void {
    this.IsGameOver = true;
    showVerdict(this.node, right, { y: -360 });
    this.scheduleOnce(then, VERDICT);
  }

  /** Joins the edges of two cards that face each other. */
  private getItemNodePos(from: Node, to: Node): void {
    const [line, start] = [appendCopy(this.node, this.LineNode), edgeOf(from, to)];
    this.LineNodeList.push(line);
    line.setPosition(start.x, start.y).add(Line).updateLine(start, edgeOf(to, from));
  }
}

const wordOf = (item: Node): string => item.child('ItemLabel').need(Label).text;

const edgeOf = ({ x, y, width, height }: Node, facing: Node): Vec2 =>
  x === facing.x
    ? { x, y: y + (Math.sign(facing.y - y) * height) / 2 }
    : { x: x + (Math.sign(facing.x - x) * width) / 2, y };
