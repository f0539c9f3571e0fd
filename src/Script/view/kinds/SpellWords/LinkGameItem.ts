import { Component, type Node } from '#engine';
import { shakeHead } from '#script/view/base/moves.ts';

/** Part of a word, a cell lies so much higher. */
const RAISED = 10;

/** A cell of the grid. Its node is the place where a finger touches it. */
export class LinkGameItem extends Component {
  /** The tile, which takes the colour of the word. */
  bg!: Node;
  character = '';

  /** Part of a found word. */
  isLock = false;
  selected = false;

  select(color: number): void {
    this.selected = true;
    this.bg.color = color;
    this.node.y += RAISED;
  }
  deselect(): void {
    this.selected = false;
    this.bg.color = 0xffffff;
    this.node.y -= RAISED;
  }
  /** Part of what is no word, or not the one that is asked for. */
  refuse(): void {
    this.deselect();
    this.node.run(shakeHead());
  }
}
