import { type Component, game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { nextLevel, skipToNextLevel } from '#script/view/game/nextLevel.ts';
import { lock } from './screenLock.ts';

/** The second of two quick taps on the answer must not meet what lies behind it: the level takes no touch for so long. */
const SETTLES = 0.3;

/**
 * Asks whether the player dares. Who does not goes on to the next level, and is asked again if that does not load. Where
 * there is none, this one begins.
 */
export function warnOfHorror(level: Component, dares?: () => void): void {
  const settle = (path: string): void => {
    if (path !== GameResourcesPath.choiceView) return;
    game.events.off(GameEventName.POP_CHANG_CLOSE, settle, level);
    lock(level, SETTLES);
  };
  PopupMag.instance.open(GameResourcesPath.choiceView, {
    type: 0,
    sureFunc: () => {
      game.events.on(GameEventName.POP_CHANG_CLOSE, settle, level);
      dares?.();
    },
    cancelFunc: async () => {
      if (!nextLevel()) dares?.();
      else if (!(await skipToNextLevel())) warnOfHorror(level, dares);
    },
  });
}
