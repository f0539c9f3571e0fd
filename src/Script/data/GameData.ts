import { game } from '#engine';
import { GameSaveDataMag } from '#script/control/GameSaveDataMag.ts';

const kind = (value: unknown): string => (Array.isArray(value) ? 'array' : value === null ? 'null' : typeof value);

/** Fields that outlive the run, each stored under its own name. */
export abstract class GameData {
  /** Stores the field. */
  saveData(key: keyof this & string): void {
    GameSaveDataMag.saveData(key, this[key]);
  }

  /** Reads it back. What is missing, empty or of another kind leaves the field as it is. */
  getData(key: keyof this & string): void {
    const text = typeof this[key] === 'string';
    const value = text ? game.storage.getItem(key) : GameSaveDataMag.getData(key);
    if (value !== '' && kind(value) === kind(this[key])) this[key] = value as this[typeof key];
  }
}
