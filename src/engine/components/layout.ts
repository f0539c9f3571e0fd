import { Component } from '../core/component.ts';
import type { Node } from '../core/node.ts';
import { defineProperties } from '../core/properties.ts';

/** Lays the active children side by side. Their width and height count, not their scale, so that one may pulse in its place. */
export class Layout extends Component {
  /** A 'row' leaves the children's y alone, a 'column' their x; a 'grid' fills rows as wide as the node, from the top. */
  declare kind: 'row' | 'column' | 'grid';
  declare gapX: number;
  declare gapY: number;
  declare left: number;
  declare right: number;
  declare top: number;
  declare bottom: number;
  /** The node grows with what lies in it: a row in width, a column or grid in height. */
  declare fit: boolean;

  override onEnable(): void {
    this.apply();
  }
  override lateUpdate(): void {
    this.apply();
  }

  /** Puts the children in their places now; otherwise that happens at the end of each frame. */
  apply(): void {
    const children = this.node.children.filter((c) => c.active);
    for (const child of children) {
      const inner = child.get(Layout);
      if (inner?.enabled && inner.fit) inner.apply();
    }
    if (this.kind === 'row') this.row(children);
    else if (this.kind === 'column') this.column(children);
    else this.grid(children);
  }

  private row(children: readonly Node[]): void {
    const { node, left, right, gapX } = this;
    if (this.fit) node.width = left + right + span(children, 'width', gapX);
    let x = left - node.anchorX * node.width;
    for (const child of children) {
      child.x = x + child.anchorX * child.width;
      x += child.width + gapX;
    }
  }

  private column(children: readonly Node[]): void {
    const { node, top, bottom, gapY } = this;
    if (this.fit) node.height = top + bottom + span(children, 'height', gapY);
    let y = (1 - node.anchorY) * node.height - top;
    for (const child of children) {
      child.y = y - (1 - child.anchorY) * child.height;
      y -= child.height + gapY;
    }
  }

  private grid(children: readonly Node[]): void {
    const { node, left, right, top, bottom, gapX, gapY } = this;
    const room = node.width - left - right + 0.01;
    const rows: Node[][] = [];
    let used = 0;
    for (const child of children) {
      used += gapX + child.width;
      if (!rows.length || used > room) {
        rows.push([]);
        used = child.width;
      }
      rows[rows.length - 1]?.push(child);
    }
    const heights = rows.map((row) => ({ height: Math.max(...row.map((c) => c.height)) }));
    if (this.fit) node.height = top + bottom + span(heights, 'height', gapY);
    let y = (1 - node.anchorY) * node.height - top;
    rows.forEach((row, i) => {
      let x = left - node.anchorX * node.width;
      for (const child of row) {
        child.setPosition(x + child.anchorX * child.width, y - (1 - child.anchorY) * child.height);
        x += child.width + gapX;
      }
      y -= (heights[i]?.height ?? 0) + gapY;
    });
  }
}
defineProperties(Layout, { kind: 'row', gapX: 0, gapY: 0, left: 0, right: 0, top: 0, bottom: 0, fit: false });

/** How long things are in a row, with the gaps between them. */
const span = <K extends 'width' | 'height'>(things: readonly Record<K, number>[], size: K, gap: number): number =>
  things.reduce((sum, thing) => sum + thing[size], Math.max(0, things.length - 1) * gap);
