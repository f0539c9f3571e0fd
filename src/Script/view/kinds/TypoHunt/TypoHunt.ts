import {
  backOut,
  clamp,
  distance,
  game,
  Label,
  Layout,
  type Node,
  register,
  scaleTo,
  type TouchEvent,
  type Vec2,
} from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { Commentator } from '#script/view/base/Commentator.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockForm } from '#script/view/base/LevelTimer.ts';
import { shake } from '#script/view/base/moves.ts';
import type { TypoQuestData } from './TypoQuestData.ts';

register({ Commentator });

const RED = 0xff0000;
const GREEN = 0x00ff00;
/** Whoever has pulled the text further than this has tapped nothing. */
const PULL = 15;

/** A text with wrong characters. Each one found is put right; a right one that is tapped costs time. */
export class TypoHunt extends LevelGameBase {
  override clock: ClockForm = { unit: '', loud: false, pulse: 'swells', videos: 'kept', rescue: 'one' };
  override locksAtEnd = false;

  ziJson!: TypoQuestData;
  /** Takes all touches. */
  touchNode!: Node;
  /** Lays the cells out. It lies in what scrolls, and that in the view. */
  ziFather!: Node;
  /** Copied for a right character, with its "Label"; and for a wrong one, with "zi_true_Label" and "Circle" besides. */
  baseZiItem!: Node;
  baseZiItem_Click!: Node;
  /** The text is longer than its view and can be pulled; blanks cost nothing then. */
  isMove = false;
  /** Has a word for each wrong character, and for a `miss`. */
  commentator: Commentator | null = null;

  /** How many characters are wrong. */
  maxAnswerCount = 0;
  private readonly cells: Node[] = [];
  private readonly found = new Set<Node>();
  /** How far the finger that is down has pulled the text. */
  private pulled = 0;

  /** How many have been found. */
  get AnswerNum(): number {
    return this.found.size;
  }

  override start(): void {
    super.start();
    this.touchNode
      .on('touchstart', () => void (this.pulled = 0), this)
      .on('touchmove', this.onTouchMove, this)
      .on('touchend', this.onTouchUp, this)
      .on('touchcancel', this.onTouchUp, this);
    this.StartSet();
    this.count();
  }
  override onEnable(): void {
    super.onEnable();
    game.events.on(GameEventName.LOOK_ANSWER, this.ShowAllAnswer, this);
  }
  override onDisable(): void {
    super.onDisable();
    game.events.offOwner(this);
  }

  /** Makes the cells. A text of another shape overrides it. */
  protected StartSet(): void {
    this.write(this.ziFather, this.ziJson.Quest, this.ziJson.Answer);
  }
  /** Fills a node that has a layout with cells, each named by its character. */
  protected write(holder: Node, shown: readonly string[], right: readonly string[]): void {
    holder.destroyChildren();
    shown.forEach((character, i) => {
      const isWrong = character !== '' && character !== right[i];
      const cell = holder.addChild((isWrong ? this.baseZiItem_Click : this.baseZiItem).clone());
      cell.name = character;
      cell.active = true;
      cell.child('Label').need(Label).text = character;
      this.cells.push(cell);
      if (!isWrong) return;
      cell.child('zi_true_Label').need(Label).text = right[i] ?? '';
      this.maxAnswerCount++;
    });
    const layout = holder.need(Layout);
    layout.apply();
    layout.enabled = false;
  }

  private onTouchMove({ touch }: TouchEvent): void {
    const content = this.ziFather.parent;
    if (!this.isMove || !content?.parent) return;
    const top = content.parent.height / 2;
    const y = clamp(content.y + touch.dy, top, Math.max(top, content.height - top));
    this.pulled += Math.abs(y - content.y);
    content.y = y;
  }
  /** Where the finger is lifted counts, wherever it came down. */
  private onTouchUp({ touch }: TouchEvent): void {
    this.gameStartFlag = true;
    if (this.pulled > PULL) return;
    const cell = this.cells.find((cell) => !this.found.has(cell) && this.CheckInRect(touch, cell));
    if (cell && !cell.cutOffAt(touch)) this.OnAnswer(cell);
  }
  /** Is the point in the circle that is as wide as the cell? */
  CheckInRect(point: Vec2, cell: Node): boolean {
    return distance(point, cell.toWorld()) < cell.width / 2;
  }

  /** Judges a cell that was tapped. */
  OnAnswer(cell: Node): void {
    if (cell.find('Circle')) this.correct(cell);
    else if (cell.name || !this.isMove) this.miss(cell);
  }
  private correct(cell: Node): void {
    play('成功');
    this.found.add(cell);
    cell.child('Label').active = false;
    cell.child('zi_true_Label').active = true;
    ring(cell, RED);
    this.count();
    this.commentator?.remark(cell.name);
    if (this.AnswerNum >= this.maxAnswerCount) this.win(0.5);
  }
  private miss(cell: Node): void {
    play('错误');
    this.TimePunish();
    cell.run(shake(0.02));
    this.commentator?.remark(cell.name ? 'miss' : 'blank');
  }
  /** Rings what nobody has found yet. */
  ShowAllAnswer(): void {
    for (const cell of this.cells) if (cell.find('Circle')?.active === false) ring(cell, GREEN);
  }

  private count(): void {
    const progress = this.node.find('gameView/Title')?.need(Label);
    if (progress) progress.text = `剩余错别字:${this.AnswerNum}/${this.maxAnswerCount}`;
  }
}

const play = (sound: string): void => MySoundMag.instance.playSound(`sound/${sound}`, GameResourcesPath.gamebase);

function ring(cell: Node, color: number): void {
  const circle = cell.child('Circle');
  circle.color = color;
  circle.active = true;
  circle.setScale(1.6).run(scaleTo(0.2, 1, 1, backOut));
}
