import { PopupMag } from '#script/control/PopupMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { nextLevel, skipToNextLevel } from '#script/view/game/nextLevel.ts';

/**
 * Asks whether the player dares. Who does not goes on to the next level, and is asked again if that does not load. Where
 * there is none, this one begins.
 */
export function warnOfHorror(dares = (): void => {}): void {
  PopupMag.instance.open(GameResourcesPath.choiceView, {
    type: 0,
    sureFunc: dares,
    cancelFunc: async () => {
      if (!nextLevel()) dares();
      else if (!(await skipToNextLevel())) warnOfHorror(dares);
    },
  });
}
