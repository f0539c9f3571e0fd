import { Component, type Skeleton } from '#engine';

/** An effect that plays once: its node goes when the armature's clip is over. */
export class DragonDestroySelf extends Component {
  dragon!: Skeleton;

  override onLoad(): void {
    this.node.ts = this;
    this.dragon.node.on('skeleton', (what: string) => void (what === 'complete' && this.onPlayEnd()), this);
  }
  /** Takes the effect away. */
  onPlayEnd(): void {
    this.node.destroy();
  }
}
