import { Component, distance, type Vec2 } from '#engine';

/** A straight line. Its node is anchored at its left end, and whoever draws it puts that where the line begins. */
export class Line extends Component {
  /** Where it began when it was last drawn. */
  startPos: Vec2 = { x: 0, y: 0 };

  /** Turns and stretches it from one point to the other. */
  updateLine(start: Vec2, end: Vec2): void {
    const fromBelow = (Math.atan2(start.x - end.x, start.y - end.y) * 180) / Math.PI;
    this.startPos = start;
    this.node.angle = -((fromBelow + 90) % 360);
    this.node.width = distance(start, end);
  }
}
