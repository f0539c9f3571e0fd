/** Who keeps the player's fingers off the screen, and for how long. */
import { type Component, game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { ScreenHold } from '#script/control/overlay/ScreenHold.ts';

/**
 * The whole screen takes no touch until the release that this gives is called, at the latest for so many seconds, and
 * never longer than the owner's node is shown. Each lock counts for itself; a popup ends them all.
 */
export function lock({ node }: Component, seconds?: number): () => void {
  const hold = node.add(ScreenHold);
  const release = (): void => hold.destroy();
  if (seconds !== undefined) hold.scheduleOnce(release, seconds);
  return release;
}
/** Locks it for what comes next: only a popup, a page with buttons or the next level lets touches in again. */
export const lockUntilPopup = ({ node }: Component): void => void node.add(ScreenHold, { frees: false });
/** A page with buttons has come: the screen is free, whoever has locked it. */
export const freeScreen = (): void => void game.events.emit(GameEventName.LOCK_SCREEN, false);
