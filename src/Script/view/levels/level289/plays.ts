/** How often the trick may still be seen; it outlasts the game. */
import { GameSaveDataMag } from '#script/control/GameSaveDataMag.ts';

const KEY = 'level289power';

/** One, where nothing is stored or what is stored makes no sense. */
export function loadPlays(): number {
  const { power } = Object(GameSaveDataMag.getData(KEY));
  return Number.isInteger(power) && power >= 0 ? power : 1;
}
export const savePlays = (power: number): void => GameSaveDataMag.saveData(KEY, { power });
