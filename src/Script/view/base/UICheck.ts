import { Choice } from './Choice.ts';
import { showOnly } from './moves.ts';

/** Shows one child of its node at a time. Tapped, it tells its parent ("onCheck" with `checkID`), which decides what shows. */
export class UICheck extends Choice {
  checkID = 0;

  override onLoad(): void {
    super.onLoad();
    this.node.on('touchend', this.onClick, this);
  }
  override selectNode(): void {
    showOnly(this.node, this.check);
  }
  /** Tells the parent of a tap. */
  onClick(): void {
    this.node.parent?.emit('onCheck', this.checkID);
  }
}
