import { Component } from '../core/component.ts';
import { defineProperties } from '../core/properties.ts';
import type { FontName } from './text-measure.ts';

/** A line that the player types. A browser shows the field; a test sets `text`. The node emits 'edit' when typing ends. */
export class EditBox extends Component {
  declare text: string;
  declare placeholder: string;
  /** So many characters fit, however rare they are. */
  declare maxLength: number;
  declare fontSize: number;
  declare font: FontName;

  /** Can a finger get at it, or is it hidden, or under a popup? */
  get isWithinReach(): boolean {
    if (!this.running) return false;
    const { node } = this;
    const middle = node.toWorld({ x: (0.5 - node.anchorX) * node.width, y: (0.5 - node.anchorY) * node.height });
    return this.world.touches.pick(middle, ['touchstart', 'touchend']).some((taker) => taker.isIn(node));
  }

  /** As much of a text as fits in front of another. */
  fitting(text: string, behind = ''): string {
    return [...text].slice(0, this.maxLength - [...behind].length).join('');
  }

  override onEnable(): void {
    this.node.on('touchstart', (e) => e.stopPropagation(), this);
  }
  override onDisable(): void {
    this.node.offOwner(this);
  }
}
defineProperties(EditBox, { text: '', placeholder: '', maxLength: 100, fontSize: 40, font: 'text' });
