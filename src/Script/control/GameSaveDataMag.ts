import { game } from '#engine';

/** Values in the saved data: text as it is, everything else as JSON. */
export const GameSaveDataMag = {
  /** Stores a value; none, or a blank key, stores nothing. */
  saveData(key: string, value: unknown): void {
    if (!key.trim() || value === undefined || value === null) return;
    game.storage.setItem(key, typeof value === 'string' ? value : JSON.stringify(value));
  },

  /** The stored value; text that is no JSON comes back as it is. Null when there is none. */
  getData(key: string): unknown {
    const text = game.storage.getItem(key);
    if (!text) return text;
    try {
      return JSON.parse(text);
    } catch {
      return text;
    }
  },

  delData(key: string): void {
    game.storage.removeItem(key);
  },

  /** Forgets everything that the game has ever saved. */
  delAllData(): void {
    game.storage.clear();
  },
};
