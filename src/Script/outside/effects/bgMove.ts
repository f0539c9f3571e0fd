import { Component, type Node } from '#engine';

/** An endless background: two panels move to the left, and the one that has left goes behind the other. */
export class bgMove extends Component {
  bg1!: Node;
  bg2!: Node;
  /** Units a frame. */
  speed = 1;

  override start(): void {
    this.bg1.x = 0;
    this.bg2.x = this.bg1.width;
  }

  override update(): void {
    const { bg1, bg2, speed } = this;
    bg1.x -= speed;
    bg2.x -= speed;
    if (bg1.x <= -bg1.width) bg1.x = bg2.x + bg2.width;
    if (bg2.x <= -bg2.width) bg2.x = bg1.x + bg1.width;
  }
}
