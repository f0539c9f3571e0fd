import { Assets, type BundleSource } from './assets/assets.ts';
import { Scenes } from './assets/scenes.ts';
import { type Audio, SilentAudio } from './audio/audio.ts';
import { dictionary } from './components/line-breaks.ts';
import { Emitter } from './core/emitter.ts';
import { type KeyValueStorage, MemoryStorage } from './core/storage.ts';
import { World } from './core/world.ts';

const NOWHERE: BundleSource = { open: (name) => Promise.reject(new Error(`nobody can fetch "${name}" yet`)) };

/** What each event on `game.events` carries. The engine has none of its own: whoever sends one adds it. */
// biome-ignore lint/suspicious/noEmptyInterface: the game fills it
export interface GameEvents {}

/** What the running game plays on. Whoever starts it, the browser's page or a test, puts its own parts in. */
export class Game {
  world = new World();
  assets = new Assets(NOWHERE);
  audio: Audio = new SilentAudio();
  storage: KeyValueStorage = new MemoryStorage();
  /** Events that everybody may send and hear. */
  events = new Emitter<GameEvents>();
  scenes = new Scenes(this);
  /** Random numbers from 0 up to 1, for everything that is left to chance. */
  random: () => number = Math.random;
  /** The date and time of day. */
  now: () => Date = () => new Date();

  /** Starts over with fresh parts, and those given. */
  reset(parts: Partial<Pick<Game, 'world' | 'assets' | 'audio' | 'storage' | 'random' | 'now'>> = {}): void {
    Object.assign(this, new Game(), parts);
    dictionary.clear();
    this.scenes = new Scenes(this);
  }

  /** One frame of everything. */
  step(seconds: number): void {
    this.world.step(seconds);
    this.audio.step(seconds);
  }
}

export const game = new Game();
