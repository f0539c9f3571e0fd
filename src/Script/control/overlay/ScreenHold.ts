import { Component, game } from '#engine';
import { GameEventName } from '../GameEventName.ts';

/**
 * Keeps the player's fingers off the screen until it is destroyed, at the latest until its node is hidden. Whoever frees the
 * screen, as a popup that opens does, ends all holds.
 */
export class ScreenHold extends Component {
  /** The screen is free when this ends, if it was the last. */
  frees = true;

  override onEnable(): void {
    game.events.on(GameEventName.LOCK_SCREEN, this.hear, this);
    game.events.emit(GameEventName.LOCK_SCREEN, true);
  }
  override onDisable(): void {
    game.events.offOwner(this);
    this.destroy();
    if (this.frees) freeIfUnheld();
  }
  private hear(locked: boolean): void {
    if (locked) return;
    this.frees = false;
    this.destroy();
  }
}

/** The screen takes touches again, unless somebody holds it. */
export function freeIfUnheld(): void {
  if (!game.world.root.all(ScreenHold).length) game.events.emit(GameEventName.LOCK_SCREEN, false);
}
