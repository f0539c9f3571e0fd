import { game } from '#engine';
import { Shaded } from './Shaded.ts';

/** Moves the node's picture through its own frame, for ever: what leaves on one side comes in on the other. */
export class MoveUV extends Shaded {
  /** What `time` grows by in a frame. */
  addTime = 0.02;
  /** Widths to the left, and heights upwards, while `time` grows by 1. */
  speedX = 1;
  speedY = 0;
  /** Takes one of the four diagonals instead. */
  randFlag = false;

  protected readonly shader = 'scroll';
  private time = 0;

  override start(): void {
    if (this.randFlag) [this.speedX, this.speedY] = [eitherWay(), eitherWay()];
    this.material.set('speedX', this.speedX);
    this.material.set('speedY', this.speedY);
  }

  override update(): void {
    this.time += this.addTime;
    this.material.set('time', this.time);
  }
}

const eitherWay = (): number => (game.random() < 0.5 ? 1 : -1);
