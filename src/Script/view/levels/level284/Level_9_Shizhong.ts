import { by, Component, call, fadeTo, hide, type Node, type TouchEvent } from '#engine';
import { digitAt } from './data.ts';

/** The wall clock, close up: a hand follows the finger, and both then settle by themselves. Its node tells "sound" and "success". */
export class Level_9_Shizhong extends Component {
  bg!: Node;
  /** The hour hand and the minute hand; at angle 0 they point to the right. */
  shizhen!: Node;
  fenzhen!: Node;

  /** The hands can be moved; it can be closed. */
  private canM = true;
  private canC = true;

  override onLoad(): void {
    this.bg.on('touchend', this.onClose, this);
    for (const hand of [this.shizhen, this.fenzhen]) {
      hand.on('touchmove', (event: TouchEvent) => this.onMove(hand, event), this);
      hand.on('touchend', this.onEndS, this);
      hand.on('touchcancel', this.onEndS, this);
    }
  }

  private onMove(hand: Node, { touch }: TouchEvent): void {
    if (!this.canM) return;
    const centre = hand.toWorld();
    hand.angle = (Math.atan2(touch.y - centre.y, touch.x - centre.x) * 180) / Math.PI;
  }
  private onEndS(): void {
    if (!this.canM) return;
    this.canM = this.canC = false;
    settle(this.shizhen, 90 - 30 * digitAt(1));
    settle(this.fenzhen, 90);
    this.node.emit('sound');
    this.scheduleOnce(() => {
      this.canC = true;
      this.onClose();
      this.node.emit('success');
    }, 2);
  }
  private onClose(): void {
    if (!this.canC) return;
    this.canM = this.canC = false;
    this.node.run(fadeTo(0.2, 0), call(() => (this.canM = this.canC = true)), hide()); // biome-ignore format: in a row
  }
}

/** A hand turns to that angle, the shorter way. */
function settle(hand: Node, angle: number): void {
  const way = angle - hand.angle;
  hand.run(by(1, { angle: way - 360 * Math.round(way / 360) }));
}
