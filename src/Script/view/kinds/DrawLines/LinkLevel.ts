import { game, Label, type Node, type Picture, register, Sprite, type Vec2 } from '#engine';
import { shuffled } from '#script/common/shuffled.ts';
import { GameEventName } from '#script/control/GameEventName.ts';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { CHALKS, colorHex2Rgb } from '#script/view/base/chalks.ts';
import { followFinger } from '#script/view/base/followFinger.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { showVerdict, soundVerdict } from '#script/view/base/verdict.ts';
import { Line } from './Line.ts';
import type { LinkPairData } from './LinkPairData.ts';
import { Onlooker } from './Onlooker.ts';
import { ZiItem } from './ZiItem.ts';

register({ Line, Onlooker, ZiItem });

/** Two things on the board that belong together, and their words in the data file. */
export interface Partners {
  left: Node;
  /** Where their line begins. */
  handle: Node;
  right: ZiItem;
  leftWords: string;
  rightWords: string;
}

/** Two columns: from each thing on the left a line is drawn to what belongs to it on the right. */
export abstract class LinkLevel extends LevelGameBase {
  override levelNum = 100;
  override clock: ClockOptions = { unit: '', pulse: 'swells' };
  override locksAtEnd = false;

  levelData!: LinkPairData;
  /** Copied for each thing on the left: the label "biaoti", and "eventNode", where lines begin. */
  item1!: Node;
  /** Copied for each on the right: a `ZiItem`, anchored where lines end. */
  item2!: Node;
  /** What their child "图" shows, pair by pair. */
  pictures: readonly Picture[] = [];
  /** The columns. */
  itemList1!: Node;
  itemList2!: Node;
  /** Copied for every line. */
  LineNode!: Node;
  /** From the middle to each column, and from one row to the next. */
  PosX = 100;
  PosY = 100;
  /** Both columns stand so much further to the right. */
  offestX = 0;
  /** The left column shows its words, not just numbers. */
  leftIsShowName = true;
  /** Has an opinion of each wrong line, and is glad at the end. */
  onlooker: Onlooker | null = null;

  /** The success popup waits for the last sound, which ends at this game time. */
  protected talksUntil = 0;
  private readonly chalks = shuffled([...CHALKS, ...CHALKS.slice(10, 13)]);
  private line: Node | null = null;
  private linked = 0;

  override start(): void {
    super.start();
    this.initGame();
  }
  /** For a button that begins the level anew. */
  onResetGame(): void {
    game.events.emit(GameEventName.GAME_RESET_DEL);
  }

  /** Lets a pair listen to what it takes besides lines. */
  protected abstract listen(pair: Partners): void;
  /** What a thing on the left shows of its words. */
  protected titleOf(words: string): string {
    return words;
  }

  private initGame(): void {
    const { Left, Right, More = [] } = this.levelData;
    const rows = Left.map((_, row) => this.PosY * (Math.floor(Left.length / 2) - row) - 50);
    const mixed = shuffled(rows);
    const add = (list: Node, template: Node, name: string, x: number, y = 0): Node =>
      Object.assign(appendCopy(list, template), { name }).setPosition(x + this.offestX, y);
    Left.forEach((leftWords, i) => {
      const left = add(this.itemList1, this.item1, `${i}_1`, -this.PosX, rows[i]);
      const right = add(this.itemList2, this.item2, `${i}_2`, this.PosX, mixed[i]).need(ZiItem);
      const pair = { left, handle: left.child('eventNode'), right, leftWords, rightWords: Right[i] ?? '' };
      right.itemIndex = i;
      right.setItemZi(pair.rightWords);
      right.node
        .find('图')
        ?.need(Sprite)
        .assign({ picture: this.pictures[i] ?? null });
      left.child('biaoti').need(Label).text = this.leftIsShowName ? this.titleOf(leftWords) : `${i + 1}`;
      this.listen(pair);
      followFinger(pair.handle, this, {
        down: ({ touch }) => this.begin(pair, touch),
        move: ({ touch }) => this.stretch(pair, touch),
        up: ({ touch }) => this.drop(pair, touch),
      });
    });
    for (const _ of More.slice(Left.length)) console.log('json文本填错了！！');
  }

  /** A new line, from the pair's handle to that point of the screen. */
  protected begin(pair: Partners, to: Vec2): void {
    this.gameStartFlag = true;
    this.line = appendCopy(this.node, this.LineNode);
    this.line.color = colorHex2Rgb(this.chalks[this.linked % this.chalks.length]);
    this.stretch(pair, to);
  }
  private stretch({ handle }: Partners, to: Vec2): void {
    const from = this.node.toLocal(handle.toWorld());
    this.line?.setPosition(from.x, from.y).need(Line).updateLine(from, this.node.toLocal(to));
  }
  private drop(pair: Partners, at: Vec2): void {
    const hit = this.itemList2.children.find((item) => item.contains(at));
    if (hit && this.judge(pair, hit)) this.link(pair);
    this.line?.destroy();
    this.line = null;
  }

  /** Is this thing on the right the partner? The answer is heard. */
  protected judge(pair: Partners, chosen: Node): boolean {
    const right = chosen === pair.right.node;
    soundVerdict(right);
    if (!right) this.onlooker?.scold();
    return right;
  }
  /** The line that was begun ends at the partner, and stays. The last one wins. */
  protected link(pair: Partners): void {
    const { handle, right } = pair;
    this.stretch(pair, right.node.toWorld());
    this.line = null;
    handle.offOwner(this);
    right.zi.text += this.levelData.More?.[right.itemIndex] ?? '';
    this.onlooker?.settle();
    if (++this.linked < this.levelData.Left.length) return;
    showVerdict(this.node, true, { grow: 1 });
    this.onlooker?.cheer();
    this.win(1 + this.secondsUntil(this.talksUntil));
  }
}
