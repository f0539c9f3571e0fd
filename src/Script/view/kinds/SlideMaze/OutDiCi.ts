import { call, distance, game, type Node, to, wait } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { shake } from '#script/view/base/moves.ts';
import { CELL } from './Maze.ts';
import { MazeCell } from './MazeCell.ts';

/** The event by which a spike tells that it has struck the player. */
export const STABBED = 'cisi';

declare module '#engine' {
  interface GameEvents {
    [STABBED]: [];
  }
}

/** A cell that stabs at a player who stays beside it. */
export class OutDiCi extends MazeCell {
  /** The spike that goes up and down, and the one that goes sideways. */
  ci1!: Node;
  ci2!: Node;
  /** A stab is under way. */
  ischu = false;
  /** It has struck, and stays as it is. */
  isOver = false;

  /** A stab that has not struck yet begins anew when it goes on. */
  override onDisable(): void {
    if (this.isOver) return;
    this.ischu = false;
    for (const spike of [this.ci1, this.ci2]) {
      spike.stop();
      spike.setPosition(0, 0).active = false;
    }
  }
  override update(): void {
    const { node, nowRole: player } = this;
    if (this.isOver || distance(node, player) >= 60) return;
    if (!this.ischu) {
      if (Math.abs(player.y - node.y) < CELL) this.chuCi(this.ci2, 'x', player.x > node.x ? 1 : -1);
      if (Math.abs(player.x - node.x) < CELL) this.chuCi(this.ci1, 'y', player.y > node.y ? 1 : -1);
    }
    const at = node.fromParent({ x: player.x, y: player.y });
    const struck = [this.ci1, this.ci2].find((spike) => distance(spike, at) < 20);
    if (!struck) return;
    this.isOver = true;
    struck.stop();
    game.events.emit(STABBED);
  }

  private chuCi(spike: Node, axis: 'x' | 'y', sign: number): void {
    this.ischu = true;
    this.node.run(shake());
    spike.active = true;
    spike.opacity = 0;
    spike[axis === 'x' ? 'scaleX' : 'scaleY'] = sign;
    spike.run(
      wait(0.5),
      call(() => MySoundMag.instance.playSound('sound/尖刺', GameResourcesPath.game)),
      to(0.1, { opacity: 255, [axis]: sign * CELL }),
      wait(0.5),
      to(0.1, { [axis]: 0 }),
      call(() => void (spike.active = this.ischu = false)),
    );
  }
}
