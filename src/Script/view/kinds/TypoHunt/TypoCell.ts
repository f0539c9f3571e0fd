import { backOut, Component, type Label, type Node, scaleTo } from '#engine';

const RED = 0xf8312f;
const GREEN = 0x44911b;

/** One character of a text that may be wrong. */
export class TypoCell extends Component {
  label!: Label;
  /** What should stand here; '' where nothing is wrong. */
  right = '';
  /** The teacher's ring; only a wrong character has one. */
  Circle: Node | null = null;
  found = false;

  /** The player has found it: the right one stands there, in red. */
  correct(): void {
    this.found = true;
    this.label.text = this.right;
    this.label.node.color = RED;
    this.ring(RED);
  }
  /** Tells where it is, as long as nobody has found it. */
  reveal(): void {
    if (!this.found) this.ring(GREEN);
  }

  private ring(color: number): void {
    const { Circle } = this;
    if (!Circle) return;
    Circle.color = color;
    Circle.active = true;
    Circle.scale = 1.6;
    Circle.run(scaleTo(0.2, 1, 1, backOut));
  }
}
