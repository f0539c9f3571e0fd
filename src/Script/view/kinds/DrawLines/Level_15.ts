import { game, Label, type Node, type Picture, register, Sprite, type TouchEvent, type Vec2 } from '#engine';
import { shuffled } from '#script/common/shuffled.ts';
import { GameEventName } from '#script/control/GameEventName.ts';
import { CHALKS } from '#script/view/base/chalks.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockForm } from '#script/view/base/LevelTimer.ts';
import { showVerdict, soundVerdict } from '#script/view/base/verdict.ts';
import { Line } from './Line.ts';
import type { LinkPairData } from './LinkPairData.ts';
import { Onlooker } from './Onlooker.ts';
import { ZiItem } from './ZiItem.ts';

register({ Line, Onlooker, ZiItem });

/** From one row to the next, and from the middle to each column. */
const ROW = 100;
const COLUMN = 100;
/** What a third tap says where a sound has nothing of its own to say. */
const ENOUGH = '无特殊点击三次效果';

/** Two columns: from each thing on the left a line is drawn to what belongs to it on the right. */
export class Level_15 extends LevelGameBase {
  override clock: ClockForm = { unit: '', pulse: 'swells' };
  override locksAtEnd = false;

  levelData!: LinkPairData;
  /** Copied for each thing on the left: the label "biaoti", the sound button "tu", and "eventNode", where lines begin. */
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
  /** Both columns stand so much further to the right. */
  offestX = 0;
  /** The left column shows its words, not just numbers. */
  leftIsShowName = true;
  /** The sounds are called by the words on the right, not by those on the left. */
  soundNameIsRight = true;
  /**
   * Makes the third tap on a sound button lose patience. These sounds then turn into their name and "多次点击" for good; all
   * others say that it is enough, and count anew.
   */
  thirdTaps: readonly string[] | null = null;
  /** Has an opinion of each wrong line, and of the end. */
  onlooker: Onlooker | null = null;

  private readonly chalks = shuffled([...CHALKS, ...CHALKS.slice(10, 13)]);
  private readonly taps = new Map<string, number>();
  private line: Node | null = null;
  private linked = 0;
  private talksUntil = 0;

  override start(): void {
    super.start();
    this.initGame();
  }
  /** For a button that begins the level anew. */
  onResetGame(): void {
    game.events.emit(GameEventName.GAME_RESET_DEL);
  }

  private initGame(): void {
    const { Left, Right, More = [] } = this.levelData;
    const rows = Left.map((_, row) => ROW * (Math.floor(Left.length / 2) - row - 0.5));
    const mixed = shuffled(rows);
    const add = (list: Node, template: Node, name: string, x: number, y = 0): Node =>
      Object.assign(list.addChild(template.clone()), { name, active: true }).setPosition(x + this.offestX, y);
    Left.forEach((words, i) => {
      const left = add(this.itemList1, this.item1, `${i}_1`, -COLUMN, rows[i]);
      const right = add(this.itemList2, this.item2, `${i}_2`, COLUMN, mixed[i]).need(ZiItem);
      right.itemIndex = i;
      right.setItemZi(Right[i] ?? '');
      right.node
        .find('图')
        ?.need(Sprite)
        .give({ picture: this.pictures[i] ?? null });
      left.child('biaoti').need(Label).text = this.leftIsShowName ? words : `${i + 1}`;
      left.child('tu').on('click', () => this.speak(this.soundNameIsRight ? (Right[i] ?? '') : words));
      left
        .child('eventNode')
        .on('touchstart', this.begin, this)
        .on('touchmove', this.draw, this)
        .on('touchend', (e: TouchEvent) => this.end(e, i), this)
        .on('touchcancel', (e: TouchEvent) => this.end(e, i), this);
    });
    for (const _ of More.slice(Left.length)) console.log('json文本填错了！！');
  }

  private speak(name: string): void {
    this.talksUntil = this.world.time + (this.levelData.SoundTime?.[name] ?? 1);
    this.PlaySound(this.clipOf(name));
  }
  /** Counts a tap, and tells what it sounds like. */
  private clipOf(name: string): string {
    const taps = (this.taps.get(name) ?? 0) + 1;
    this.taps.set(name, taps);
    if (!this.thirdTaps || taps < 3) return name;
    if (this.thirdTaps.includes(name)) return `${name}多次点击`;
    return taps % 3 ? name : ENOUGH;
  }

  private begin({ currentTarget: handle, touch }: TouchEvent): void {
    this.gameStartFlag = true;
    this.line = this.node.addChild(this.LineNode.clone());
    this.line.active = true;
    this.line.color = this.chalks[this.linked % this.chalks.length] as number;
    this.stretch(handle, touch);
  }
  private draw({ currentTarget: handle, touch }: TouchEvent): void {
    this.stretch(handle, touch);
  }
  private stretch(handle: Node, to: Vec2): void {
    const from = this.node.toLocal(handle.toWorld());
    this.line?.setPosition(from.x, from.y).need(Line).updateLine(from, this.node.toLocal(to));
  }

  private end({ currentTarget: handle, touch }: TouchEvent, pair: number): void {
    const hit = this.itemList2.children.find((item) => item.contains(touch))?.need(ZiItem);
    if (hit) soundVerdict(hit.itemIndex === pair);
    if (hit?.itemIndex === pair) this.link(handle, hit);
    else {
      this.line?.destroy();
      if (hit) this.onlooker?.scold();
    }
    this.line = null;
  }
  private link(handle: Node, partner: ZiItem): void {
    this.stretch(handle, partner.node.toWorld());
    handle.offOwner(this);
    partner.zi.text += this.levelData.More?.[partner.itemIndex] ?? '';
    if (++this.linked < this.levelData.Left.length) return;
    showVerdict(this.node, true, { grow: 1 });
    this.onlooker?.cheer();
    this.win(1 + this.secondsUntil(this.talksUntil));
  }
}
