import type { Sound } from '../assets/assets.ts';

/** One playing of a sound. */
export interface Playback {
  readonly sound: Sound;
  readonly state: 'playing' | 'paused' | 'stopped';
  /** Seconds into the sound; set it to jump. */
  position: number;
  volume: number;
  pause(): void;
  resume(): void;
  stop(): void;
  /** One frame; only where sounds keep game time. */
  step?(seconds: number): void;
}

export interface PlayOptions {
  loop?: boolean;
  volume?: number;
  /** The sound has come to its end; not called when it is stopped. False: it could not be played, and was silent for as long. */
  ended?: (heard: boolean) => void;
}

/** What plays sounds, any number of effects and one piece of music: the browser's speakers, or nothing at all in tests. */
export abstract class Audio<V extends Playback | null = Playback | null> {
  /** Those that are over go with the next frame. */
  protected effects: NonNullable<V>[] = [];
  private song: V | null = null;

  /** Plays an effect; null when it cannot be played. */
  play(sound: Sound, options: PlayOptions = {}): V {
    const playback = this.begin(sound, options);
    if (playback) this.effects.push(playback);
    return playback;
  }
  /** Plays music in place of the present piece; null for silence. */
  music(sound: Sound | null, options: PlayOptions = {}): V | null {
    this.song?.stop();
    this.song = sound && this.begin(sound, options);
    return this.song;
  }
  /** Stops all effects; the music goes on. */
  stopEffects(): void {
    for (const playback of this.effects) playback.stop();
  }
  /** Frees what a bundle's sounds hold. */
  release?(bundle: string): void;
  /** One frame of game time. */
  step(seconds: number): void {
    for (const playback of this.playbacks) playback?.step?.(seconds);
    this.effects = this.effects.filter(({ state }) => state !== 'stopped');
  }

  /** All that play, and some that are over. */
  protected get playbacks(): (V | null)[] {
    return [...this.effects, this.song];
  }
  /** A new playing of the sound, as an effect or as music. */
  protected abstract begin(sound: Sound, options: PlayOptions): V;
}

class SilentPlayback implements Playback {
  state: Playback['state'] = 'playing';
  position = 0;
  volume: number;

  constructor(
    readonly sound: Sound,
    private readonly options: PlayOptions,
  ) {
    this.volume = options.volume ?? 1;
  }
  pause(): void {
    if (this.state === 'playing') this.state = 'paused';
  }
  resume(): void {
    if (this.state === 'paused') this.state = 'playing';
  }
  stop(): void {
    this.state = 'stopped';
  }
  step(seconds: number): void {
    if (this.state !== 'playing') return;
    this.position += seconds;
    if (this.position < this.sound.seconds) return;
    if (this.options.loop) {
      this.position %= this.sound.seconds;
      return;
    }
    this.position = this.sound.seconds;
    this.stop();
    this.options.ended?.(true);
  }
}

/** Plays nothing, but every sound lasts as long as it would, in game time. */
export class SilentAudio extends Audio<Playback> {
  /** The paths of all sounds ever started, music included. */
  readonly log: string[] = [];

  /** The effects that would be heard now. */
  get playing(): readonly Playback[] {
    return this.effects.filter((v) => v.state === 'playing');
  }

  protected begin(sound: Sound, options: PlayOptions): Playback {
    this.log.push(sound.path);
    return new SilentPlayback(sound, options);
  }
}
