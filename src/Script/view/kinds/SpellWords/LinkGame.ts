import { game, type Label, Layout, type Node, register, type TouchEvent } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { CHALKS } from '#script/view/base/chalks.ts';
import { followFinger } from '#script/view/base/followFinger.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockForm } from '#script/view/base/LevelTimer.ts';
import { popUp, shakeHead } from '#script/view/base/moves.ts';
import { Announcer } from './Announcer.ts';
import type { IdiomGridData } from './IdiomGridData.ts';
import { LinkGameItem } from './LinkGameItem.ts';

register({ LinkGameItem });

/** A grid of characters: the finger spells words in it, from each cell to one beside, above or below it. */
export class LinkGame extends LevelGameBase {
  override clock: ClockForm = {
    seconds: 999 + 90 * GlobalData.llk_videoCount,
    unit: '',
    pulse: 'swells',
    videos: 'one',
    rescue: 'several',
  };
  override locksAtEnd = false;

  levelData!: IdiomGridData;
  /** Lays out the cells, so many columns and rows of them. */
  layout!: Node;
  HorizontalNum = 5;
  VerticalNum = 5;
  /** Copied for each cell. */
  item!: Node;
  /** Any word counts at any time; otherwise only the one that is announced. */
  PlayByLine = false;
  /** Where any word counts, each is heard when it is found. */
  selfSound = false;
  /** Announces the word at a tap (see `Announcer`), and shows how long that still takes. */
  playSoundBtn: Node | null = null;
  playSoundTime: Label | null = null;
  /** Holds what comes to light with a word, named by it. */
  sights: Node | null = null;

  private announcer: Announcer | undefined;
  private cells!: LinkGameItem[];
  private words!: string[];
  /** A colour for each word that is still to be found, and that of the one being spelled. */
  private colors!: number[];
  private color = 0;
  private path: LinkGameItem[] = [];
  /** The word that is announced. */
  private curPlayId = 0;

  override start(): void {
    super.start();
    this.words = Object.keys(this.levelData.chengyu).filter((word) => this.secondsOf(word) > 0);
    this.colors = this.words.map((_, i) => CHALKS[i % CHALKS.length] as number);
    this.build();
    followFinger(this.node, this, { down: this.onTouchStart, move: this.selectItem, up: this.onTouchUp });
    this.announcer = this.playSoundBtn?.add(Announcer, { playSoundTime: this.playSoundTime });
    this.playSoundBtn?.on('touchend', this.onPlayCurSound, this);
  }
  private build(): void {
    const { layout, item } = this;
    layout.setSize(this.HorizontalNum * item.width, this.VerticalNum * item.height);
    this.cells = this.levelData.shuzi.map((character, i) => {
      const cell = layout.addChild(item.clone()).need(LinkGameItem);
      cell.setItemZi(character, i, this.HorizontalNum);
      cell.node.name = character;
      cell.node.active = true;
      return cell;
    });
    const grid = layout.need(Layout);
    grid.apply();
    grid.enabled = false;
  }
  private secondsOf(word: string): number {
    return Number(this.levelData.chengyu[word]);
  }

  private onPlayCurSound(): void {
    const word = this.words[this.curPlayId];
    if (!word || !this.announcer?.isFree) return;
    this.PlaySound(word);
    this.announcer.speak(this.secondsOf(word));
  }

  private onTouchStart(event: TouchEvent): void {
    this.gameStartFlag = true;
    this.color = this.colors[GameUtil.limitInteger(0, this.colors.length - 1)] ?? 0xffffff;
    this.selectItem(event);
  }
  /** Tells the cells where the finger is. */
  private selectItem({ touch }: TouchEvent): void {
    const [last, beforeLast] = [-1, -2].map((at) => this.path.at(at)?.itemIndex ?? -1);
    game.events.emit(GameEventName.LEVEL13_SELECT, touch, last, beforeLast, this.lineItem, this.remItem);
  }
  private readonly lineItem = (number: number): void => {
    const cell = this.cells[number - 1] as LinkGameItem;
    cell.setColor(this.color);
    cell.MoveAni1();
    this.path.push(cell);
  };
  private readonly remItem = (): void => {
    const cell = this.path.pop();
    cell?.cleanSelect();
    cell?.MoveAni2();
  };

  private onTouchUp(): void {
    const word = this.path.map(({ zitx }) => zitx).join('');
    if (!word) return;
    const isWord = this.words.includes(word);
    if (isWord && (this.PlayByLine || word === this.words[this.curPlayId])) {
      this.onLineItemSuccess(word);
      return;
    }
    for (const { node } of this.path) node.run(shakeHead());
    while (this.path.length) this.remItem();
    if (isWord) this.announcer?.refuse();
    else if (this.timeDie > 0) {
      play('错误');
      this.TimePunish();
    }
  }

  private onLineItemSuccess(word: string): void {
    const isHeard = this.selfSound && this.PlayByLine;
    const sight = this.sights?.find(word);
    for (const cell of this.path.splice(0)) cell.isOk();
    this.colors.splice(this.colors.indexOf(this.color), 1);
    this.curPlayId++;
    play('成功');
    if (isHeard) this.PlaySound(word);
    if (sight) popUp(sight);
    if (this.colors.length) return;
    this.announcer?.retire();
    this.win(Math.max(2, isHeard ? this.secondsOf(word) : 0));
  }
}

const play = (sound: string): void => MySoundMag.instance.playSound(`sound/${sound}`, GameResourcesPath.gamebase);
