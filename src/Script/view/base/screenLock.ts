/** The whole screen takes no touch for a time. For as long as something moves, there is `ScreenHold`. */
import { type Component, game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';

/** Locks the screen, unlocks it after so many seconds, and goes on. */
export function lockFor(level: Component, seconds: number, then?: () => void): void {
  game.events.emit(GameEventName.LOCK_SCREEN, true);
  level.scheduleOnce(() => {
    game.events.emit(GameEventName.LOCK_SCREEN, false);
    then?.();
  }, seconds);
}

/** The same for a skit during which the level may be decided: then the screen stays locked. */
export function lockForSkit(level: Component & { decided: boolean }, seconds: number, then?: () => void): void {
  game.events.emit(GameEventName.LOCK_SCREEN, true);
  level.scheduleOnce(() => {
    if (!level.decided) game.events.emit(GameEventName.LOCK_SCREEN, false);
    then?.();
  }, seconds);
}
