import { Collider, Component, game, type Mask, type Node, type Vec2 } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { Cells } from '#script/view/base/erase/Cells.ts';
import { trace } from '#script/view/base/trace.ts';

/** 1 a circle, 2 a rectangle. */
export type BrushType = 1 | 2;

/** A round brush measures with this radius, however large it draws. */
const MEASURED = 25;

declare module '#engine' {
  interface GameEvents {
    [GameEventName.CHACHU_MOVE]: [share: number, left: number];
  }
}

/** What a `TouchCha` erases. After each of its steps it tells `CHACHU_MOVE`: the share of the cells left, and their number. */
export class TouchChachu extends Component {
  /** A drawn mask: an inverted one loses what the brush passes over, another shows it. */
  mask!: Mask;
  /** What is measured: its rectangle, or the polygon of its collider. */
  chachutag!: Node;

  private cells: Cells | null = null;

  /** How many cells there were. */
  get maxLen(): number {
    return this.cells?.total ?? 0;
  }

  override onEnable(): void {
    game.events.on(GameEventName.TOUCH_CHA_MOVE, this.startTouchMove, this);
  }
  override onDisable(): void {
    game.events.offOwner(this);
  }
  override start(): void {
    this.scheduleOnce(this.layCells, 0.1);
  }

  /** Nothing is erased any more. */
  resetGra(): void {
    this.mask.clear();
    this.layCells();
  }
  private layCells(): void {
    const outline = this.chachutag.get(Collider);
    this.cells = new Cells(this.chachutag, 'corner', outline?.shape?.kind === 'polygon' ? outline : null);
  }

  /** A step of a brush at a world point. It only draws where it has cleared a cell. */
  startTouchMove(at: Vec2, type: BrushType, width: number, height: number): void {
    const { cells } = this;
    if (cells && type === 1) this.eraseCircle(cells, at, width / 2);
    if (cells && type === 2) this.eraseRect(cells, at, width, height);
    const left = cells?.left ?? 0;
    const share = this.maxLen > 0 ? left / this.maxLen : 1; // without cells nothing has been erased
    trace('size', share);
    game.events.emit(GameEventName.CHACHU_MOVE, share, left);
  }

  private eraseCircle(cells: Cells, at: Vec2, radius: number): void {
    const { x, y } = this.mask.node.toLocal(at);
    if (cells.takeCircle(at, MEASURED)) this.mask.circle(x, y, radius);
    else if (cells.left <= 10) trace('擦除完毕');
  }
  private eraseRect(cells: Cells, at: Vec2, width: number, height: number): void {
    const { x, y } = this.mask.node.toLocal(at);
    trace('矩形数量', cells.left);
    const took = cells.takeRect(at, width, height);
    trace('矩形数量1', cells.left);
    trace(took ? '可以擦除' : '不可以擦除');
    if (took) this.mask.roundRect(x - width / 2, y - height / 2, width, height, 10);
    else if (cells.left <= 50) trace('擦除完毕');
  }
}
