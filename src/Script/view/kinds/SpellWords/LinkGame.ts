import { type Label, Layout, type Node, register, type TouchEvent } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { CHALKS, colorHex2Rgb } from '#script/view/base/chalks.ts';
import { followFinger } from '#script/view/base/followFinger.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { popUp, shakeHead } from '#script/view/base/moves.ts';
import { Announcer } from './Announcer.ts';
import type { IdiomGridData } from './IdiomGridData.ts';
import { LinkGameItem } from './LinkGameItem.ts';
import { WordTrail } from './WordTrail.ts';

register({ LinkGameItem });

/** A grid of characters: the finger spells words in it, from each cell to one beside, above or below it. */
export class LinkGame extends LevelGameBase {
  override levelNum = 9;
  override clock: ClockOptions = {
    seconds: 999 + 90 * GlobalData.llk_videoCount,
    unit: '',
    costFrom: 0,
    pulse: 'swells',
    videos: 'unasked',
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
  illustrations: Node | null = null;

  private announcer: Announcer | undefined;
  private words!: string[];
  private trail!: WordTrail<LinkGameItem>;
  /** The word that is announced. */
  private curPlayId = 0;

  override start(): void {
    super.start();
    this.blankClock();
    this.words = Object.keys(this.levelData.chengyu).filter((word) => this.secondsOf(word) > 0);
    const colors = this.words.map((_, i) => colorHex2Rgb(CHALKS[i % CHALKS.length]));
    this.trail = new WordTrail(this.build(), colors);
    followFinger(this.node, this, { down: this.onTouchStart, move: this.onTouchMove, up: this.onTouchUp });
    this.announcer = this.playSoundBtn?.add(Announcer, { playSoundTime: this.playSoundTime });
    this.playSoundBtn?.on('touchend', this.onPlayCurSound, this);
  }
  private build(): LinkGameItem[] {
    const { layout, item } = this;
    layout.setSize(this.HorizontalNum * item.width, this.VerticalNum * item.height);
    const cells = this.levelData.shuzi.map((character, i) => {
      const cell = layout.addChild(item.clone()).need(LinkGameItem);
      cell.setItemZi(character, i, this.HorizontalNum, this.VerticalNum);
      cell.node.name = character;
      cell.node.active = true;
      return cell;
    });
    const grid = layout.need(Layout);
    grid.apply();
    grid.enabled = false;
    return cells;
  }
  private secondsOf(word: string): number {
    return Number(this.levelData.chengyu[word]);
  }

  private onPlayCurSound(): void {
    const word = this.words[this.curPlayId];
    if (!word || !this.announcer?.isFree) return;
    this.PlaySound(word);
    this.announcer.speak(word, this.secondsOf(word));
  }

  private onTouchStart(event: TouchEvent): void {
    this.gameStartFlag = true;
    this.trail.begin(event);
  }
  private onTouchMove(event: TouchEvent): void {
    this.trail.selectItem(event);
  }
  private onTouchUp(event: TouchEvent): void {
    event.stopPropagation();
    const { word } = this.trail;
    if (!word) return;
    const isWord = this.words.includes(word);
    if (isWord && (this.PlayByLine || word === this.words[this.curPlayId])) {
      this.onLineItemSuccess(word);
      return;
    }
    for (const { node } of this.trail.drop()) node.run(shakeHead());
    if (isWord || this.timeDie <= 0) return;
    play('错误');
    this.TimePunish();
  }

  private onLineItemSuccess(word: string): void {
    const isHeard = this.selfSound && this.PlayByLine;
    const picture = this.illustrations?.find(word);
    this.trail.keep();
    this.curPlayId++;
    play('成功');
    if (isHeard) this.PlaySound(word);
    if (picture) popUp(picture);
    if (!this.trail.isOver) return;
    this.announcer?.signOff();
    this.win(Math.max(2, isHeard ? this.secondsOf(word) : 0));
  }
}

const play = (sound: string): void => MySoundMag.instance.playSound(`sound/${sound}`, GameResourcesPath.gamebase);
