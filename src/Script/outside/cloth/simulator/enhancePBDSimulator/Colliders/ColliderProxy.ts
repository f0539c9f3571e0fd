import { Component } from '#engine';
import type { CollidersGroup } from './ColliderStructs.ts';

let made = 0;

/** Describes the collider of its node to the position-based cloth. */
export class ColliderProxy extends Component {
  /** What the solver knows it by. */
  readonly entityId = `proxy${++made}`;

  /** Adds its shape as it is now. */
  FillColliderDesc(_group: CollidersGroup): void {}
}
