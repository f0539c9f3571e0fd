import { Component, distance, type Vec2 } from '#engine';

/** A ghost: it goes to the places where the player has stopped, one after another. Speeds are units in 1/60 s. */
export class GuiScript extends Component {
  /** It begins with `speed`, and gains `addValue` at each place. */
  speed = 5;
  addValue = 0.1;
  maxSpeed = 0;
  /** It is on its way. */
  isStart = false;

  private readonly poss: Vec2[] = [];
  private nowPos: Vec2 | undefined;
  private addSpeed = 0;

  /** Lets it go, or holds it. */
  startZui(chases: boolean): void {
    this.isStart = chases;
  }
  /** One more place to go to, unless that is still to come anyway. */
  setGuiTag({ x, y }: Vec2): void {
    if (!this.poss.some((known) => distance(known, { x, y }) <= 5)) this.poss.push({ x, y });
  }

  override update(dt: number): void {
    if (!this.isStart) return;
    this.nowPos ??= this.poss.shift();
    const { node, nowPos: goal } = this;
    if (!goal) return;
    const step = Math.min(this.speed + this.addSpeed, this.maxSpeed) * dt * 60;
    const left = distance(node, goal);
    if (left - step >= this.maxSpeed + 1) {
      node.setPosition(node.x + ((goal.x - node.x) * step) / left, node.y + ((goal.y - node.y) * step) / left);
      return;
    }
    node.setPosition(goal.x, goal.y);
    this.nowPos = undefined;
    this.addSpeed += this.addValue;
  }
}
