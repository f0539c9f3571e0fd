import { Component } from '../core/component.ts';
import { clamp } from '../core/geometry.ts';
import { defineProperties } from '../core/properties.ts';
import type { Sprite } from './sprite.ts';

/** Shows how far something has come by the length of a bar, or by the part that a filled sprite shows. */
export class ProgressBar extends Component {
  /** 0 to 1. */
  declare progress: number;
  declare bar: Sprite | null;
  /** Length of the full bar; 0 takes the node's width. */
  declare length: number;
  /** Grows from right to left. */
  declare reverse: boolean;

  override onChange(): void {
    const { bar, reverse } = this;
    if (!bar) return;
    const share = clamp(this.progress, 0, 1);
    if (bar.mode === 'filled') {
      bar.fill = share;
      return;
    }
    const { node } = bar;
    const width = (this.length || this.node.width) * share;
    // The end from which it grows stays where it is, whatever the anchor.
    node.x += (width - node.width) * (reverse ? node.anchorX - 1 : node.anchorX) * node.scaleX;
    node.width = width;
  }
}
defineProperties(ProgressBar, { progress: 0, bar: null, length: 0, reverse: false });
