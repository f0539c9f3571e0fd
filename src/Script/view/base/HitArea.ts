import { Component, type Node, type Vec2 } from '#engine';

/**
 * A part that sticks out of its thing's box, or a sign that hangs on it: whoever touches that means the thing. In a picture to
 * search, `tapArea` does that for what has no listener of its own.
 */
export class HitArea extends Component {
  override onLoad(): void {
    this.node.on('touchstart', () => {}, this); // what listens takes touches, and whatever holds it hears them, too
  }

  /** Does a point of the screen lie on such a part of the thing? */
  static isAt(point: Vec2, { children }: Node): boolean {
    return children.some((part) => part.shown && part.get(HitArea) !== null && part.contains(point));
  }
}
