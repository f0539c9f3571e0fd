import type { Node } from '#engine';

/** A block in the tray is so much smaller than on the board. */
export const IN_TRAY = 0.5;
/** Between two blocks. */
const GAP = 44;

/** Lays the tray's blocks out in two rows, the middle of each on its row. */
export function arrange(tray: Node, pitch: number): void {
  const blocks = tray.children.map((node) => {
    const [xs, ys] = [node.children.map(({ x }) => x * IN_TRAY), node.children.map(({ y }) => y * IN_TRAY)];
    const [left, right] = [Math.min(...xs), Math.max(...xs)];
    const middle = { x: (left + right) / 2, y: (Math.min(...ys) + Math.max(...ys)) / 2 };
    return { node, middle, width: right - left + pitch * IN_TRAY };
  });
  const perRow = Math.ceil(blocks.length / 2);
  [blocks.slice(0, perRow), blocks.slice(perRow)].forEach((row, i) => {
    let x = -row.reduce((sum, { width }) => sum + width + GAP, -GAP) / 2;
    for (const { node, middle, width } of row) {
      node.setScale(IN_TRAY).setPosition(x + width / 2 - middle.x, ((0.5 - i) * tray.height) / 2 - middle.y);
      x += width + GAP;
    }
  });
}
