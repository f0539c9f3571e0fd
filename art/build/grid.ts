import { type Art, C, dark, line, mix, type Part, word } from '#art/kit/index.ts';
import type { Node } from '#engine';

const STEP = 100;

/** A ruled sheet as large as the node. Its axes bear the numbers by which things are placed in it. */
export function gridOf({ width, height, anchorX, anchorY }: Node): Art {
  const [left, bottom] = [-anchorX * width, -anchorY * height];
  const top = bottom + height;
  const [columns, rows] = [marks(left, width), marks(bottom, height)];
  const lines = [...columns.map((x) => `M${x - left} 0V${height}`), ...rows.map((y) => `M0 ${top - y}H${width}`)];
  return mix(
    width,
    height,
    line(lines.join(''), dark(0.4), 2),
    ...columns.map((x): Part => [number(x), x - left, top]),
    ...rows.map((y): Part => [number(y), -left, top - y]),
  );
}

function number(value: number): Art {
  const written = word(`${value}`, { font: 'digits', size: 34, color: C.white });
  const width = written.w + 12;
  return mix(width, 38, line(`M19 19H${width - 19}`, dark(0.6), 38), [written, width / 2, 19]);
}

/** Every hundred within the length, its ends left out. */
function marks(start: number, length: number): number[] {
  const first = Math.ceil((start + STEP) / STEP);
  const count = Math.floor((start + length - STEP) / STEP) - first + 1;
  return Array.from({ length: count }, (_, i) => (first + i) * STEP);
}

/** The node of that name; without one that which holds most things, as a level's picture or scene does. */
export function sceneIn(root: Node, name?: string): Node {
  const nodes = root.subtree();
  if (!name) return nodes.reduce((best, node) => (node.children.length > best.children.length ? node : best));
  const found = nodes.find((node) => node.name === name);
  if (!found) throw new Error(`there is no node "${name}"`);
  return found;
}
