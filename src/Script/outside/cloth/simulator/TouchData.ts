import type { Vec2 } from '#engine';

/** A finger that pulls at a cloth, in the coordinates of the cloth's node. */
export class TouchData {
  /** A finger is down. */
  touchFlag = false;
  /** In any other mode than "Normal" the cloth ignores it. */
  mode = 'Normal';
  /** How far its pull reaches. */
  touchInfluence = 20;
  touchForce = 1;
  /** Where it last moved to: of length 1, or 0 when it did not move. */
  touchDir: Vec2 = { x: 0, y: 0 };
  lastPos: Vec2 = { x: 0, y: 0 };
  touchPos: Vec2 = { x: 0, y: 0 };

  /** It pulls at the points near it. */
  get pulls(): boolean {
    return this.touchFlag && this.mode === 'Normal';
  }

  /** It pushes the whole cloth along `touchDir`, wherever it is. */
  get pushes(): boolean {
    const { x, y } = this.touchDir;
    return this.pulls && Math.sqrt(x * x + y * y) < this.touchInfluence;
  }

  /** The finger has come to a place, by a move of so much. */
  moveTo(place: Vec2, dx: number, dy: number): void {
    const length = Math.hypot(dx, dy) || 1;
    this.touchDir = { x: dx / length, y: dy / length };
    this.lastPos = this.touchPos;
    this.touchPos = place;
  }
}
