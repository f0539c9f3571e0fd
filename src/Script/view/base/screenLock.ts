/** Who keeps the player's fingers off the screen, and for how long. */
import { Component, game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';

/**
 * The whole screen takes no touch until the release that this gives is called, at the latest for so many seconds, and
 * never longer than the owner's node is shown. It is free again when no owner holds it; of several times that one owner
 * asks for, the first to end ends them all. Whatever a popup or the shell says about the screen counts for everybody.
 */
export function lock(owner: Component, seconds?: number): () => void {
  const mine = lockOf(owner);
  mine.hold(seconds);
  return () => mine.release();
}
/** Locks it for what comes next: only a popup, a page with buttons or the next level lets touches in again. */
export const lockUntilPopup = (owner: Component): void => lockOf(owner).keep();
/** A page with buttons has come: the screen is free, whoever has locked it. */
export const freeScreen = (): void => void game.events.emit(GameEventName.LOCK_SCREEN, false);

/** The lock of whoever stands on its node. */
class ScreenLock extends Component {
  private held = false;
  private kept = false;

  hold(seconds?: number): void {
    this.held = true;
    if (seconds !== undefined) this.scheduleOnce(() => this.release(), seconds);
    game.events.emit(GameEventName.LOCK_SCREEN, true);
  }
  keep(): void {
    this.kept = true;
    game.events.emit(GameEventName.LOCK_SCREEN, true);
  }
  release(): void {
    if (!this.held) return;
    this.drop();
    if (!this.world.root.all(ScreenLock).some((one) => one.held || one.kept)) freeScreen();
  }

  override onEnable(): void {
    game.events.on(GameEventName.LOCK_SCREEN, this.hear, this);
  }
  override onDisable(): void {
    game.events.offOwner(this);
    this.release();
    this.kept = false;
  }
  private hear(locked: boolean): void {
    if (locked) return;
    this.drop();
    this.kept = false;
  }
  private drop(): void {
    this.held = false;
    this.unscheduleAll();
  }
}

const lockOf = ({ node }: Component): ScreenLock => node.get(ScreenLock) ?? node.add(ScreenLock);
