import { Component } from '#engine';

/** Keeps a sticker alive: it rocks, floats and breathes a little, each in its own time. */
export class Wobble extends Component {
  /** Degrees to each side. */
  turn = 3;
  /** How far it floats up and down. */
  rise = 0;
  /** By which part it grows and shrinks. */
  breath = 0;
  /** Seconds for one round. */
  seconds = 3;

  private time = 0;
  /** So far it leans now. Whoever else turns it is not in its way. */
  private lean = 0;
  private y = 0;

  override onLoad(): void {
    this.y = this.node.y;
    this.time = Math.abs(this.node.x * 0.013 + this.y * 0.007); // neighbours are out of step
  }

  override update(dt: number): void {
    this.time += dt;
    const wave = Math.sin((this.time / this.seconds) * Math.PI * 2);
    this.node.angle += wave * this.turn - this.lean;
    this.lean = wave * this.turn;
    if (this.rise) this.node.y = this.y + wave * this.rise;
    if (this.breath) this.node.setScale(1 + wave * this.breath, 1 - wave * this.breath);
  }
}
