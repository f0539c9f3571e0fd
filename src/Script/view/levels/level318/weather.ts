import { Component } from '#engine';

/** Pixels a second, down and to the left. */
const FALL = { y: 1300, x: 250 };

/** Its children fall through its box, and come in again on the other side. */
export class Rainfall extends Component {
  override update(dt: number): void {
    const { children, width, height } = this.node;
    for (const drop of children)
      drop.setPosition(around(drop.x - FALL.x * dt, width), around(drop.y - FALL.y * dt, height));
  }
}
const around = (at: number, length: number): number => (at < -length / 2 ? at + length : at);

/** Comes and goes. */
export class Flicker extends Component {
  /** Seconds for one round. */
  seconds = 0.8;
  /** Its opacity at its faintest. */
  least = 0;

  override update(): void {
    const wave = (1 + Math.cos((this.world.time / this.seconds) * Math.PI * 2)) / 2;
    this.node.opacity = this.least + (255 - this.least) * wave;
  }
}
