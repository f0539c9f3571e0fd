import { Component } from '../core/component.ts';
import type { Node } from '../core/node.ts';
import { defineProperties } from '../core/properties.ts';

const AXES = [
  { low: 'left', high: 'right', middle: 'centerX', at: 'x', size: 'width', scale: 'scaleX', anchor: 'anchorX' },
  { low: 'bottom', high: 'top', middle: 'centerY', at: 'y', size: 'height', scale: 'scaleY', anchor: 'anchorY' },
] as const;

/** Keeps the node at its parent's edges or middle, whatever the screen's size. Two opposite margins stretch it. */
export class Widget extends Component {
  declare left: number | undefined;
  declare right: number | undefined;
  declare top: number | undefined;
  declare bottom: number | undefined;
  /** Distance of its middle from the parent's. */
  declare centerX: number | undefined;
  declare centerY: number | undefined;

  override onEnable(): void {
    this.apply();
    this.world.root.on('resize', this.apply, this);
  }
  override onDisable(): void {
    this.world.root.offOwner(this);
  }
  override onChange(): void {
    if (this.running) this.apply();
  }

  /** Puts the node in its place now. That also happens when it is shown, when a margin is set and when the screen's size changes. */
  apply(): void {
    const { node } = this;
    if (!node.parent) return;
    for (const axis of AXES) this.align(axis, node.parent);
    for (const child of node.children) {
      const inner = child.get(Widget);
      if (inner?.running) inner.apply();
    }
  }

  private align({ low, high, middle, at, size, scale, anchor }: (typeof AXES)[number], parent: Node): void {
    const { node } = this;
    const [before, after, shift] = [this[low], this[high], this[middle]];
    if (before === undefined && after === undefined && shift === undefined) return;
    const [room, zoom] = [parent[size], Math.abs(node[scale])];
    if (before !== undefined && after !== undefined && zoom > 0) node[size] = (room - before - after) / zoom;
    const length = node[size] * zoom;
    const start = before ?? (after !== undefined ? room - after - length : (room - length) / 2 + (shift ?? 0));
    const share = node[scale] < 0 ? 1 - node[anchor] : node[anchor];
    node[at] = start + share * length - parent[anchor] * room;
  }
}
defineProperties(Widget, {
  left: undefined,
  right: undefined,
  top: undefined,
  bottom: undefined,
  centerX: undefined,
  centerY: undefined,
});
