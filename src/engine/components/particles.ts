import type { Picture } from '../assets/assets.ts';
import { Component } from '../core/component.ts';
import { defineProperties } from '../core/properties.ts';

/** What particles look like and how they fly. Lengths in design units, degrees counter-clockwise from the right. */
export interface ParticleStyle {
  picture: Picture | null;
  /** Seconds for which new ones come; 0: for ever. */
  duration: number;
  /** Seconds that one lives, and by how much that varies up and down. */
  life: number;
  lifeVar?: number;
  /** New ones a second; without it, as many as keep `count` of them in the air. */
  rate?: number;
  /** Half the size of the rectangle in which they appear. */
  spreadX?: number;
  spreadY?: number;
  angle: number;
  angleVar?: number;
  speed: number;
  speedVar?: number;
  gravityY?: number;
  /** Width of the picture at birth and at the end. */
  size: readonly [birth: number, end: number];
  sizeVar?: number;
  alpha?: readonly [birth: number, end: number];
  color?: readonly [birth: number, end: number];
  /** Degrees a second. */
  spin?: number;
  spinVar?: number;
}

/** Many small pictures that fly and fade. The engine only keeps their time; the view throws them. */
export class Particles extends Component {
  declare style: ParticleStyle;
  /** At most so many at a time. */
  declare count: number;
  /** Destroys the node when the last particle is gone. */
  declare removeWhenOver: boolean;

  /** Seconds since the start; back to 0 at a restart, which clears the air. */
  age = 0;
  /** Do new ones come? */
  emitting = true;
  /** The age at which the last one came. */
  private last = 0;

  /** None is left and none will come. */
  get over(): boolean {
    const { life, lifeVar = 0 } = this.style;
    return !this.emitting && this.age - this.last >= life + lifeVar;
  }

  restart(): void {
    this.age = this.last = 0;
    this.emitting = true;
    this.changed();
  }
  /** No new ones; those in the air fly on. */
  stop(): void {
    this.emitting = false;
  }

  override update(dt: number): void {
    if (this.over) return;
    this.age += dt;
    if (this.emitting) this.last = this.age;
    if (this.style.duration > 0 && this.age >= this.style.duration) this.emitting = false;
    this.changed();
    if (this.over && this.removeWhenOver) this.node.destroy();
  }
}
defineProperties(Particles, {
  style: { picture: null, duration: 0, life: 1, angle: 90, speed: 100, size: [20, 20] },
  count: 50,
  removeWhenOver: false,
});
