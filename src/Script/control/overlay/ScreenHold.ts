import { Component, game } from '#engine';
import { GameEventName } from '../GameEventName.ts';

/**
 * Locks the screen until it is destroyed, at the latest until its node is hidden. Whoever unlocks the screen, as a popup
 * that opens does, ends all holds.
 */
export class ScreenHold extends Component {
  /** The screen is unlocked when this ends, if it was the last. */
  unlocks = true;

  override onEnable(): void {
    game.events.on(GameEventName.LOCK_SCREEN, this.hear, this);
    game.events.emit(GameEventName.LOCK_SCREEN, true);
  }
  override onDisable(): void {
    game.events.offOwner(this);
    this.destroy();
    if (this.unlocks) unlockIfUnheld();
  }
  private hear(locked: boolean): void {
    if (locked) return;
    this.unlocks = false;
    this.destroy();
  }
}

/** Unlocks the screen, unless somebody holds it. */
export function unlockIfUnheld(): void {
  if (!game.world.root.all(ScreenHold).length) game.events.emit(GameEventName.LOCK_SCREEN, false);
}
