import { game, type TouchEvent } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import type { LinkGameItem } from './LinkGameItem.ts';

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
    this.color = this.colors[GameUtil.limitInteger(0, this.colors.length - 1)] ?? 0xffffff;
    this.follow(event);
  }
  /** Tells the cells where it is. */
  follow(event: TouchEvent): void {
    event.stopPropagation();
    const [last, beforeLast] = [-1, -2].map((at) => this.path.at(at)?.itemIndex ?? -1);
    game.events.emit(GameEventName.LEVEL13_SELECT, event.touch, last, beforeLast, this.grow, this.shrink);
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
    while (this.path.length) this.shrink();
    return cells;
  }

  private readonly grow = (index: number): void => {
    const cell = this.cells.find(({ itemIndex }) => itemIndex === index) as Cell;
    cell.setColor(this.color);
    cell.MoveAni1();
    this.path.push(cell);
  };
  private readonly shrink = (): void => {
    const cell = this.path.pop();
    cell?.cleanSelect();
    cell?.MoveAni2();
  };
}
