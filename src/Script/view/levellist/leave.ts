import { type Component, game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';

/** Takes a list away behind the screen's transition, and calls `gone` as that opens again. */
export function leave(list: Component, gone?: () => void): void {
  game.events.emit(GameEventName.load_Screen, 2);
  list.scheduleOnce(() => {
    list.node.opacity = 0;
    list.node.active = false;
    game.events.emit(GameEventName.load_Screen, 3);
    gone?.();
  }, 0.5);
}
