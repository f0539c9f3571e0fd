import { showOnly } from '#script/view/base/moves.ts';
import { MazeCell } from './MazeCell.ts';

/** A wall. Its children are its looks, of which its cell picks one in no order that the eye would find. */
export class QiangBi extends MazeCell {
  override setIndex(index: number): void {
    super.setIndex(index);
    showOnly(this.node, Math.floor(Math.abs(Math.sin(index) * 1e4)) % this.node.children.length);
  }
}
