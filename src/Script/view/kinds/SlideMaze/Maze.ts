import type { Vec2 } from '#engine';
import { Direction } from '#script/view/base/touch/TouchDirectionControl.ts';

/** A maze's data file. A cell is its row times `lie` plus its column, from the upper left. */
export interface MazeMap {
  /** Rows and columns. */
  heng: number;
  lie: number;
  wall: readonly number[];
  /** Spikes. */
  dici: readonly number[];
  /** Where ghosts come out. */
  guichu: readonly number[];
  /** The first of each is the start, and the exit. */
  wo: readonly number[];
  chukou: readonly number[];
}

export const MazeCellType = { floor: -1, wall: 1, spike: 2, spawn: 3, start: 4, exit: 5 } as const;
export type MazeCellType = (typeof MazeCellType)[keyof typeof MazeCellType];

/** From the middle of a cell to that of the next. */
export const CELL = 45;
/** One step each way; y goes up. */
export const STEPS: Record<Direction, Vec2> = {
  [Direction.right]: { x: 1, y: 0 },
  [Direction.left]: { x: -1, y: 0 },
  [Direction.up]: { x: 0, y: 1 },
  [Direction.down]: { x: 0, y: -1 },
};

/** The grid: what is where, and where a slide ends. */
export class Maze {
  constructor(readonly map: MazeMap) {}

  /** Where the player begins. */
  get start(): number {
    return this.map.wo[0] ?? 0;
  }

  /** What a cell is; the first list that has it counts. */
  ifItemType(cell: number): MazeCellType {
    const { wall, dici, guichu, wo, chukou } = this.map;
    const found = [wall, dici, guichu, wo, chukou].findIndex((cells) => cells.includes(cell));
    return found < 0 ? MazeCellType.floor : ((found + 1) as MazeCellType);
  }

  /** The middle of a cell; that of the grid is the origin. */
  placeOf(cell: number): Vec2 {
    const { heng, lie } = this.map;
    return { x: CELL * ((cell % lie) - (lie - 1) / 2), y: CELL * ((heng - 1) / 2 - Math.floor(cell / lie)) };
  }

  /** The last cell before one that blocks, or before the grid's edge; and whether it is the exit that blocks. */
  slide(from: number, direction: Direction): { stop: number; escapes: boolean } {
    const next = this.beside(from, direction);
    if (next !== null && !this.ifWall(next)) return this.slide(next, direction);
    return { stop: from, escapes: next === this.map.chukou[0] };
  }

  private ifWall(cell: number): boolean {
    const { wall, dici, guichu, chukou } = this.map;
    return cell === chukou[0] || [wall, dici, guichu].some((cells) => cells.includes(cell));
  }
  private beside(cell: number, direction: Direction): number | null {
    const { heng, lie } = this.map;
    const [row, column] = [Math.floor(cell / lie) - STEPS[direction].y, (cell % lie) + STEPS[direction].x];
    return row >= 0 && row < heng && column >= 0 && column < lie ? row * lie + column : null;
  }
}
