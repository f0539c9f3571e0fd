/*
 * Runs a wall of characters in which the finger draws words. At the start a tile is laid for each
 * character and handed to a WordTrail, which from then on holds the path being drawn and the tiles
 * still in play. Finger down begins a path, moving extends it, and lifting looks the word up in
 * the level data. A known word takes its tiles out of play and leads either to the win or to the
 * closing of the gaps; an unknown one is dropped.
 */
import type { Node, TouchEvent } from '#engine';
import { CenterEvent, type Removed } from '#script/control/event/CenterEvent.ts';
import { EventCenter } from '#script/control/event/EventCenter.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { appendCopy } from '#script/view/base/appendCopy.ts';
import { CHALKS, colorHex2Rgb } from '#script/view/base/chalks.ts';
import { followFinger } from '#script/view/base/followFinger.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { lock } from '#script/view/base/screenLock.ts';
import { soundVerdict } from '#script/view/base/verdict.ts';
import type { IdiomGridData } from '#script/view/kinds/SpellWords/IdiomGridData.ts';
import { WordTrail } from '#script/view/kinds/SpellWords/WordTrail.ts';
import { JOINT, LevelItem_27, SLIDE } from './LevelItem_27.ts';

export { LevelItem_27 };

const COLORS = [...CHALKS, ...CHALKS.slice(10, 13), CHALKS[0]];

/** A wall of idioms: each that the finger spells is taken out of it, and the bricks above come down. */
export class level_27 extends LevelGameBase {
  override levelNum = 27;
  override locksAtEnd = false;
  /**
   * The count is read when the level is created, so two bought videos start the next try with 999
   * + 2 * videoAddTime seconds.
   */
  override clock: ClockOptions = {
    seconds: 999 + GlobalData.llk_videoCount * GlobalData.videoAddTime,
    unit: '',
    pulse: 'swells',
    videos: 'one',
  };

  levelData!: IdiomGridData;
  /** Holds the tiles, so many columns and rows of copies of `item`. */
  layout!: Node;
  item!: Node;
  gridContentSize = { width: 8, height: 8 };
  /** A found word is heard; with `selfSound` from the level's own bundle. */
  isHaveSound = false;
  selfSound = false;
  /** The tiles close the gaps. */
  isWillSort = false;

  private trail!: WordTrail<LevelItem_27>;

  override start(): void {
    super.start();
    const colors = Object.keys(this.levelData.chengyu).map((_, i) => colorHex2Rgb(COLORS[i % COLORS.length]));
    const tiles = this.levelData.shuzi.map((character, i) => this.lay(character, i));
    this.trail = new WordTrail(tiles, colors);
    followFinger(this.node, this, { down: this.onTouchStart, move: this.onTouchMove, up: this.onTouchUp });
  }
  /**
   * The index and the grid size go to setItemZi before column and row are read for the position.
   * Row 0 lies highest, half the grid's height above the layout's origin, and the name lets a
   * brick be found by its character.
   */
  private lay(character: string, index: number): LevelItem_27 {
    const { width, height } = this.gridContentSize;
    const node = appendCopy(this.layout, this.item);
    const tile = node.need(LevelItem_27);
    tile.setItemZi(character, index, width, height);
    node.name = character;
    node.setPosition((tile.column - width / 2) * (node.width + JOINT), (height / 2 - tile.row) * (node.height + JOINT));
    return tile;
  }

  /** What the button's videos have bought is there again at the next try. */
  override VideoCallBack(fromButton: boolean, count?: number): void {
    if (fromButton) GlobalData.llk_videoCount++;
    super.VideoCallBack(fromButton, count);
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
    // Asking for the type and not for truth lets a word with the number 0 count, while an unknown
    // word gives undefined and drops the trail.
    if (typeof this.levelData.chengyu[word] === 'number') this.onLineItemSuccess(word);
    else this.trail.drop();
  }

  private onLineItemSuccess(word: string): void {
    soundVerdict(true);
    if (this.isHaveSound) this.readOut(word);
    const found = this.trail.keep();
    // closeGaps later looks for empty columns in cells, so the found tiles have to be out of it by
    // then.
    this.trail.cells = this.trail.cells.filter(({ isLock }) => !isLock);
    if (this.trail.isOver) {
      // During the 3.5 seconds before the win neither the wall nor the time button reacts to this
      // level's handlers any more.
      this.node.offOwner(this);
      this.addTimeBtn?.offOwner(this);
      this.win(3.5);
    } else if (this.isWillSort) this.closeGaps(found);
  }
  private readOut(word: string): void {
    if (this.selfSound) {
      this.PlaySound(word);
      return;
    }
    this.voice.stop();
    this.lastSoundName = `level${this.levelNum}/${word}`;
    MySoundMag.instance.playSound(this.lastSoundName, GameResourcesPath.res1);
  }

  /** First down, and then to the left. */
  private closeGaps(found: readonly LevelItem_27[]): void {
    const removed: Removed = {};
    // Collects the gaps by column: rows 2 and 4 gone from column 3 give num 2, rowId 2 and
    // rowIdList [2, 4].
    for (const { column, row } of found) {
      const rowIdList = [...(removed[column]?.rowIdList ?? []), row];
      removed[column] = { num: rowIdList.length, rowId: Math.min(...rowIdList), rowIdList };
    }
    EventCenter.emit(CenterEvent.tilesRemoved, removed);
    lock(this, SLIDE);
    this.scheduleOnce(() => {
      const columns = Array.from({ length: this.gridContentSize.width }, (_, i) => i);
      // Looked up after the fall has had its SLIDE seconds; several columns can be empty at once.
      const empty = columns.filter((column) => !this.trail.cells.some((tile) => tile.column === column));
      if (!empty.length) return;
      EventCenter.emit(CenterEvent.tilesMoveLeft, empty);
      lock(this, SLIDE);
    }, SLIDE);
  }
}
