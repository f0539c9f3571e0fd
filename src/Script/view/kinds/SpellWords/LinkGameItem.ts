import { Component, game, type Label, type Node, type Picture, Sprite, type Vec2 } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';

/** Part of a word, a cell lies so much higher. */
const RAISED = 10;

/** A picture that is shown in place of a character. */
export interface SpecialItem189 {
  name: string;
  spriteFrame: Picture;
}

/** Is given a cell's number. */
export type Step = (cell: number) => void;

/** A cell of the grid. It hears where the finger is, and tells whether the word grows by it or shrinks to it. */
export class LinkGameItem extends Component {
  /** Shows in the colour of the word that the cell is part of. */
  bg!: Node;
  zi!: Label;
  /** Shows the picture, where the character has one. */
  showSprite: Node | null = null;
  /** Where a finger touches it. */
  scope!: Node;
  specialItemList: readonly SpecialItem189[] = [];

  /** Its character, and its number from 1, row by row. */
  zitx = '';
  itemIndex = 0;
  /** Part of a found word. */
  isLock = false;
  protected HorizontalNum = 9;
  protected VerticalNum = 8;

  /** Tells it what it shows and where it lies, counted from 0. */
  setItemZi(character: string, index: number, columns = 9, rows = 8): void {
    const special = this.specialItemList.find(({ name }) => name === character);
    this.zitx = this.zi.text = character;
    this.itemIndex = index + 1;
    this.HorizontalNum = columns;
    this.VerticalNum = rows;
    if (!special || !this.showSprite) return;
    this.zi.node.active = false;
    this.showSprite.active = true;
    this.showSprite.need(Sprite).picture = special.spriteFrame;
  }

  override onEnable(): void {
    if (!this.isLock) game.events.on(GameEventName.LEVEL13_SELECT, this.selectItem, this);
  }
  override onDisable(): void {
    game.events.offOwner(this);
  }

  protected selectItem(finger: Vec2, last: number, beforeLast: number, add: Step, remove: Step): void {
    if (!GameUtil.pointInPolygon(finger, this.scope.worldBox())) return;
    if (last === -1 || this.isNeighbour(last)) this.settingSelect(last, beforeLast, add, remove);
  }
  private settingSelect(last: number, beforeLast: number, add: Step, remove: Step): void {
    if (this.bg.opacity === 0) {
      this.bg.opacity = 255;
      add(this.itemIndex);
      this.click();
    } else if (this.itemIndex === beforeLast) remove(last);
  }
  /** Is heard as the word grows by it. */
  protected click(): void {
    MySoundMag.instance.playSound('sound/选中音效', GameResourcesPath.gamebase);
  }
  /** May the finger come here from the cell with that number? */
  protected isNeighbour(other: number): boolean {
    const columns = this.HorizontalNum;
    const [a, b] = [this.itemIndex - 1, other - 1];
    const rows = Math.abs(Math.floor(a / columns) - Math.floor(b / columns));
    return rows + Math.abs((a % columns) - (b % columns)) === 1;
  }

  /** Takes the colour of its word. */
  setColor(color: number): void {
    this.bg.color = color;
  }
  /** Is part of no word any more. */
  cleanSelect(): void {
    this.bg.opacity = 0;
  }
  /** Its word is found: it stays as it is. */
  isOk(): void {
    this.isLock = true;
    game.events.offOwner(this);
  }
  /** Rises. */
  MoveAni1(): void {
    this.node.y += RAISED;
  }
  /** Sinks back. */
  MoveAni2(): void {
    this.node.y -= RAISED;
  }
}
