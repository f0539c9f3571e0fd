import { Component, type Particles } from '#engine';
import { NodePoolMag } from '../NodePoolMag.ts';

/** The sparkle under a tapping finger. Goes back to its pool by itself. */
export class EfBtClick extends Component {
  partic1!: Particles;
  partic2!: Particles;

  override onEnable(): void {
    this.partic1.restart();
    this.partic2.restart();
    this.scheduleOnce(this.recycle, 1);
  }
  private recycle(): void {
    NodePoolMag.instance.recycleNode('bt', this.node);
  }
}
