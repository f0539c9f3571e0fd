/** Who keeps the player's fingers off the screen, and for how long. */
import { type Component, game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { ScreenHold } from '#script/control/overlay/ScreenHold.ts';

/**
 * The whole screen takes no touch: for so many seconds or until `unlock`, and never longer than the owner's node is
 * shown. Each lock counts for itself; a popup that opens ends them all.
 */
export function lock({ node }: Component, seconds?: number): void {
  const hold = node.add(ScreenHold);
  if (seconds !== undefined) hold.scheduleOnce(() => hold.destroy(), seconds);
}
/** Ends all that an owner has locked, unless it is to last until a popup. */
export function unlock({ node }: Component): void {
  for (const hold of node.components.filter((c) => c instanceof ScreenHold)) if (hold.unlocks) hold.destroy();
}
/** Locks it for what comes next: only a popup, a page with buttons or the next level lets touches in again. */
export const lockUntilPopup = ({ node }: Component): void => void node.add(ScreenHold, { unlocks: false });
/** A page with buttons has come: the screen is unlocked, whoever has locked it. */
export const unlockScreen = (): void => void game.events.emit(GameEventName.LOCK_SCREEN, false);
