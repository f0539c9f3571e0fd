import { PopupMag } from '#script/control/PopupMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { skipToNextLevel } from '#script/view/game/nextLevel.ts';

/** Asks whether the player dares. Who does not goes on to the next level, and is asked again if that does not load. */
export function warnOfHorror(dares?: () => void): void {
  PopupMag.instance.open(GameResourcesPath.choiceView, {
    type: 0,
    sureFunc: dares,
    cancelFunc: async () => (await skipToNextLevel()) || warnOfHorror(dares),
  });
}
