import { Component, type Node } from '#engine';

/** A cell that blocks. It has the same coordinates as the player. */
export abstract class MazeCell extends Component {
  nowIndex = 0;
  /** The player, for those that watch him. */
  nowRole!: Node;

  /** Tells it which cell it is. */
  setIndex(index: number): void {
    this.nowIndex = index;
  }
  /** Tells it whom to watch. */
  setRole(player: Node): void {
    this.nowRole = player;
  }
}
