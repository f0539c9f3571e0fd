import { Shaded } from './Shaded.ts';

/** Seconds after which the time begins anew, before a shader's numbers become too coarse for it. */
const LONGEST = 65535;

/** Shows the node's picture as through moving water. */
export class Shui extends Shaded {
  /** The water stands still. */
  isstop = false;

  protected readonly shader = 'water';
  private time = 0;

  /** Lets the water stand still, or go on from there. */
  setStop(stopped: boolean): void {
    this.isstop = stopped;
    if (!stopped) this.material.set('iTime', this.time);
  }

  override update(dt: number): void {
    if (this.isstop) return;
    this.material.set('iTime', this.time);
    this.time = (this.time > LONGEST ? 0 : this.time) + dt;
  }
}
