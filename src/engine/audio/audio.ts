import type { Sound } from '../assets/assets.ts';

/** One playing of a sound. */
export interface Voice {
  readonly sound: Sound;
  readonly state: 'playing' | 'paused' | 'stopped';
  /** Seconds into the sound; set it to jump. */
  position: number;
  volume: number;
  pause(): void;
  resume(): void;
  stop(): void;
}

export interface PlayOptions {
  loop?: boolean;
  volume?: number;
  /** The sound has come to its end; not called when it is stopped. False: it could not be played, and was silent for as long. */
  ended?: (heard: boolean) => void;
}

/** What plays sounds: the browser's speakers, or nothing at all in tests. */
export interface Audio {
  /** Plays an effect; null when it cannot be played. */
  play(sound: Sound, options?: PlayOptions): Voice | null;
  /** Plays music in place of the present piece; null for silence. */
  music(sound: Sound | null, options?: PlayOptions): Voice | null;
  /** Stops all effects; the music goes on. */
  stopEffects(): void;
  /** Frees what a bundle's sounds hold. */
  release?(bundle: string): void;
  /** Only where sounds keep game time. */
  step?(seconds: number): void;
}

class SilentVoice implements Voice {
  state: Voice['state'] = 'playing';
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
export class SilentAudio implements Audio {
  /** The paths of all sounds ever started, music included. */
  readonly heard: string[] = [];
  private effects: SilentVoice[] = [];
  private song: SilentVoice | null = null;

  /** The effects that would be heard now. */
  get playing(): readonly Voice[] {
    return this.effects.filter((v) => v.state === 'playing');
  }

  play(sound: Sound, options: PlayOptions = {}): Voice {
    const voice = new SilentVoice(sound, options);
    this.effects.push(voice);
    this.heard.push(sound.path);
    return voice;
  }
  music(sound: Sound | null, options: PlayOptions = {}): Voice | null {
    this.song?.stop();
    this.song = sound && new SilentVoice(sound, options);
    if (sound) this.heard.push(sound.path);
    return this.song;
  }
  stopEffects(): void {
    for (const voice of this.effects) voice.stop();
  }
  step(seconds: number): void {
    for (const voice of [...this.effects]) voice.step(seconds);
    this.song?.step(seconds);
    this.effects = this.effects.filter((v) => v.state !== 'stopped');
  }
}
