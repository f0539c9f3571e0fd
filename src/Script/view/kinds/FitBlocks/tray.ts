import type { Vec2 } from '#engine';
import type { GridChar } from './WordBlocks.ts';

/** A block in the tray is so much smaller than on the board. */
export const IN_TRAY = 0.5;
/** Between two blocks. */
const GAP = 44;

/** The cells of a block, which hangs on its first. */
export function cellsOf(block: readonly GridChar[], pitch: number): (Vec2 & { ziStr: string })[] {
  const [first] = block as [GridChar];
  return block.map(({ ziStr, xIndex, yIndex }) => ({
    ziStr,
    x: (xIndex - first.xIndex) * pitch,
    y: (first.yIndex - yIndex) * pitch,
  }));
}

/** Where blocks lie in a tray of that height: in two rows, the middle of each on its row. */
export function homesOf(blocks: readonly (readonly GridChar[])[], pitch: number, height: number): Vec2[] {
  const boxes = blocks.map((block) => {
    const cells = cellsOf(block, pitch * IN_TRAY);
    const [xs, ys] = [cells.map(({ x }) => x), cells.map(({ y }) => y)];
    const [left, right] = [Math.min(...xs), Math.max(...xs)];
    const middle = { x: (left + right) / 2, y: (Math.min(...ys) + Math.max(...ys)) / 2 };
    return { middle, width: right - left + pitch * IN_TRAY };
  });
  const perRow = Math.ceil(boxes.length / 2);
  return [boxes.slice(0, perRow), boxes.slice(perRow)].flatMap((row, i) => {
    let left = -row.reduce((sum, { width }) => sum + width + GAP, -GAP) / 2;
    return row.map(({ middle, width }) => {
      const x = left + width / 2 - middle.x;
      left += width + GAP;
      return { x, y: ((0.5 - i) * height) / 2 - middle.y };
    });
  });
}
