import { game, type TouchEvent, type Vec2 } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import type { LinkGameItem, Step } from './LinkGameItem.ts';

declare module '#engine' {
  interface GameEvents {
    /** Cells go by their numbers; -1 is none. */
    [GameEventName.LEVEL13_SELECT]: [finger: Vec2, last: number, beforeLast: number, add: Step, remove: Step];
  }
}

/** The cells that a finger has passed, in the colour of the word that they may become. */
export class WordTrail<Cell extends LinkGameItem> {
  private path: Cell[] = [];
  private color = 0;

  /** `cells` are in play, and there is one of `colors` for each word that is still to be found. */
  constructor(
    public cells: readonly Cell[],
    private readonly colors: number[],
  ) {}

  get word(): string {
    return this.path.map(({ zitx }) => zitx).join('');
  }
  /** No word is left. */
  get isOver(): boolean {
    return !this.colors.length;
  }

  /** A finger comes down. */
  begin(event: TouchEvent): void {
    this.setRamColor();
    this.selectItem(event);
  }
  private setRamColor(): void {
    this.color = this.colors[GameUtil.limitInteger(0, this.colors.length - 1)] ?? 0xffffff;
  }
  /** Tells the cells where it is. */
  selectItem(event: TouchEvent): void {
    event.stopPropagation();
    const [last, beforeLast] = [this.getLastId(), this.getLastAddId()];
    game.events.emit(GameEventName.LEVEL13_SELECT, event.touch, last, beforeLast, this.lineItem, this.remItem);
  }
  /** The numbers of the last cell and of the one before it; -1 is none. */
  private getLastId(): number {
    return this.path[this.path.length - 1]?.itemIndex ?? -1;
  }
  private getLastAddId(): number {
    return this.path[this.path.length - 2]?.itemIndex ?? -1;
  }

  /** It is a word: its cells stay as they are, and its colour is used up. */
  keep(): Cell[] {
    this.colors.splice(this.colors.indexOf(this.color), 1);
    for (const cell of this.path) cell.isOk();
    return this.path.splice(0);
  }
  /** It is none. */
  drop(): Cell[] {
    const cells = [...this.path];
    while (this.path.length) this.remItem();
    return cells;
  }

  private readonly lineItem = (index: number): void => {
    const cell = this.cells.find(({ itemIndex }) => itemIndex === index) as Cell;
    cell.setColor(this.color);
    cell.MoveAni1();
    this.path.push(cell);
  };
  private readonly remItem = (): void => {
    const cell = this.path.pop();
    cell?.cleanSelect();
    cell?.MoveAni2();
  };
}
