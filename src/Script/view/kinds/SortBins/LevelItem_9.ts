import { Component, game, type Label, type Node, type TouchEvent, type Vec2 } from '#engine';
import { followFinger } from '#script/view/base/followFinger.ts';

/** The last word sets out before so many seconds have passed. */
const LATEST = 15;
/** So often a word draws lots for a time at which it hides no other. */
const DRAWS = 40;

/** A word that travels along its lane from right to left, again and again, and can be taken off it. */
export class LevelItem_9 extends Component {
  label!: Label;
  /** It is so much wider than its word. */
  addWidth = 50;
  /** Units a second. */
  moveSpeed = 150;
  /** Seconds until it sets out. */
  delayTime = 0;
  /** The bin that it belongs in. */
  type = 0;

  private judge: (item: LevelItem_9) => boolean = () => false;
  /** Where it was picked up; null while nobody holds it. */
  private returnPoint: Vec2 | null = null;

  private get lane(): Node {
    return this.node.parent as Node;
  }
  /** How far from the middle it is out of sight. */
  private get edge(): number {
    return this.lane.width / 2 + this.node.width;
  }

  /** Gives it its word and bin; `judge` tells whether a drop has placed it. */
  StartSet(word: string, type: number, judge: (item: LevelItem_9) => boolean): void {
    const { node, label } = this;
    this.type = type;
    this.judge = judge;
    label.text = word;
    node.name = word;
    node.width = label.node.width + this.addWidth;
    node.x = this.edge;
    this.delayTime = this.drawDelay();
    followFinger(node, this, { down: this.pick, move: this.follow, up: this.drop });
  }
  /** A time to set out at. If it can, it keeps clear of the others in its row, whichever lap they are on. */
  private drawDelay(): number {
    const { node, moveSpeed } = this;
    const lap = 2 * this.edge;
    const row = this.lane.all(LevelItem_9).filter((other) => other !== this && other.node.y === node.y);
    const isClear = (delay: number): boolean =>
      row.every(({ delayTime }) => {
        const apart = (Math.abs(delay - delayTime) * moveSpeed) % lap;
        return Math.min(apart, lap - apart) >= node.width;
      });
    const draw = (): number => game.random() * LATEST;
    return Array.from({ length: DRAWS }, draw).find(isClear) ?? draw();
  }

  override update(dt: number): void {
    if (this.delayTime > 0) this.delayTime -= dt;
    else if (!this.returnPoint) {
      this.node.x -= this.moveSpeed * dt;
      if (this.node.x < -this.edge) this.node.x = this.edge;
    }
  }

  private pick({ touch }: TouchEvent): void {
    const { node } = this;
    this.returnPoint = { x: node.x, y: node.y };
    node.setWorldPosition(touch).setScale(0.5).zIndex = 1;
  }
  private follow({ touch }: TouchEvent): void {
    this.node.setPosition(this.node.x + touch.dx, this.node.y + touch.dy);
  }
  private drop(): void {
    const { node, returnPoint } = this;
    if (!returnPoint) return;
    this.returnPoint = null;
    if (this.judge(this)) {
      node.offOwner(this);
      node.active = false;
    } else node.setPosition(returnPoint.x, returnPoint.y);
    node.setScale(1).zIndex = 0;
  }
}
