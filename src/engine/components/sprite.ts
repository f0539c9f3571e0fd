import type { Picture } from '../assets/assets.ts';
import { Component } from '../core/component.ts';
import { defineProperties } from '../core/properties.ts';
import type { Material } from './material.ts';

/** A picture in the node's rectangle. */
export class Sprite extends Component {
  declare picture: Picture | null;
  /**
   * 'sliced' keeps the picture's borders as they are and stretches the rest; 'filled' shows a part of it. 'extended' goes
   * on beyond the node with the picture's last pixels, on all sides but those that it leaves free.
   */
  declare mode: 'simple' | 'sliced' | 'tiled' | 'filled' | 'extended';
  /** Does the node take the picture's untrimmed size whenever it gets another one? */
  declare sizeMode: 'picture' | 'custom';
  /** The part that a filled sprite shows, 0 to 1. */
  declare fill: number;
  /** Where the filled part begins; 'radial' goes clockwise from the top. */
  declare fillFrom: 'left' | 'right' | 'bottom' | 'top' | 'radial';
  declare grey: boolean;
  declare material: Material | null;

  private fitted: Picture | null = null;

  override onChange(): void {
    if (this.picture === this.fitted) return;
    this.fitted = this.picture;
    if (this.picture && this.sizeMode === 'picture') this.node.setSize(...this.picture.full);
  }
}
defineProperties(Sprite, {
  picture: null,
  mode: 'simple',
  sizeMode: 'picture',
  fill: 1,
  fillFrom: 'left',
  grey: false,
  material: null,
});
