import { type Action, call, game, type Node, type Running } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';

/** Locks the screen while something moves. Its owner calls `release` when it goes off, so that no lock is left behind. */
export class ScreenHold {
  private held = false;
  private motion: Running | null = null;

  /** Locks, runs the action in place of the last one, unlocks, and then calls `after`. */
  during(node: Node, action: Action, after?: () => void): void {
    const end = (): void => {
      this.release();
      after?.();
    };
    this.motion?.stop();
    this.motion = node.run(action, call(end));
    this.held = true;
    game.events.emit(GameEventName.LOCK_SCREEN, true);
  }

  /** Unlocks the screen if this has locked it. */
  release(): void {
    if (!this.held) return;
    this.held = false;
    game.events.emit(GameEventName.LOCK_SCREEN, false);
  }
}
