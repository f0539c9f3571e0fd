import { backOut, Component, fadeTo, scaleTo, together, wait } from '#engine';

/** Slaps a sticker onto the page each time it comes up. */
export class SlapOn extends Component {
  /** Seconds until then. */
  delay = 0;
  private scale = 1;

  override onLoad(): void {
    this.scale = this.node.scale;
  }
  override onEnable(): void {
    this.node.opacity = 0;
    this.node.scale = this.scale * 1.6;
    this.node.run(wait(this.delay), together(fadeTo(0.1, 255), scaleTo(0.28, this.scale, this.scale, backOut)));
  }
  override onDisable(): void {
    this.node.stop();
  }
}
