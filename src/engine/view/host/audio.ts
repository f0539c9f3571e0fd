/** Sounds through the host's players: one for each playing, as they are few and must be given back. */
import type { Sound } from '../../assets/assets.ts';
import type { PlayOptions, Voice } from '../../audio/audio.ts';
import type { Player } from '../../host.ts';
import type { Speakers } from '../platform.ts';
import { SoundFiles } from '../sound-files.ts';
import { withFile } from './download.ts';
import { host } from './host.ts';

export class HostAudio extends SoundFiles<string> implements Speakers<string> {
  private readonly effects = new Set<HostVoice>();
  private song: HostVoice | null = null;

  constructor() {
    super();
    // The host silences everything while the game is hidden or a call rings, and starts nothing again.
    const goOn = (): void => {
      for (const voice of [...this.effects, this.song]) voice?.goOn();
    };
    host.onShow(goOn);
    host.onAudioInterruptionEnd?.(goOn);
  }

  play(sound: Sound, options: PlayOptions = {}): Voice | null {
    const voice = this.voice(sound, options);
    if (!voice) return null;
    this.effects.add(voice);
    voice.over = () => this.effects.delete(voice);
    return voice;
  }

  music(sound: Sound | null, options: PlayOptions = {}): Voice | null {
    this.song?.stop();
    this.song = sound && this.voice(sound, options);
    return this.song;
  }

  stopEffects(): void {
    for (const voice of this.effects) voice.stop();
  }

  /** One frame of game time. */
  step(seconds: number): void {
    for (const voice of [...this.effects, this.song]) voice?.step(seconds);
  }

  private voice(sound: Sound, options: PlayOptions): HostVoice | null {
    const address = this.file(sound.bundle, sound.file);
    return address && new HostVoice(sound, address, options);
  }
}

class HostVoice implements Voice {
  state: Voice['state'] = 'playing';
  /** It has ended or was stopped. */
  over: () => void = () => {};
  /** From when its file has come until its end. */
  private player: Player | null = null;
  /** It cannot be played, and is silent for as long, so that whoever waits for its end goes on. */
  private isLost = false;
  /** Its place and its volume while it has no player. */
  private at = 0;
  private loudness: number;

  constructor(
    readonly sound: Sound,
    address: Promise<string>,
    private readonly options: PlayOptions,
  ) {
    this.loudness = options.volume ?? 1;
    address
      .then((file) => withFile(file, (path) => this.playOut(path)))
      .then(
        () => this.end(),
        (error) => this.lose(error),
      );
  }

  get volume(): number {
    return this.loudness;
  }
  set volume(v: number) {
    this.loudness = v;
    if (this.player) this.player.volume = v;
  }

  get position(): number {
    return this.player?.currentTime ?? this.at;
  }
  set position(v: number) {
    this.at = v;
    this.player?.seek(v);
  }

  pause(): void {
    if (this.state !== 'playing') return;
    this.state = 'paused';
    this.player?.pause();
  }
  resume(): void {
    if (this.state !== 'paused') return;
    this.state = 'playing';
    this.goOn();
  }
  stop(): void {
    if (this.state === 'stopped') return;
    this.state = 'stopped';
    this.giveBack();
    this.over();
  }

  /** Makes it heard, if it should be. */
  goOn(): void {
    if (this.state === 'playing') this.player?.play();
  }

  step(seconds: number): void {
    if (!this.isLost || this.state !== 'playing' || this.options.loop) return;
    this.at += seconds;
    if (this.at >= this.sound.seconds) this.end();
  }

  /** Ends with the sound, never if that is stopped. A player tells only when it is to play that its file is of no use. */
  private playOut(src: string): Promise<void> {
    this.giveBack(); // it may have failed with another file
    return new Promise((ended, failed) => {
      if (this.state === 'stopped') return;
      const player = host.createInnerAudioContext();
      this.player = Object.assign(player, {
        loop: this.options.loop ?? false,
        volume: this.loudness,
        startTime: this.at,
        src,
      });
      player.onEnded(ended);
      player.onError(failed);
      this.goOn();
    });
  }

  private end(): void {
    if (this.state === 'stopped') return;
    this.stop();
    this.options.ended?.(!this.isLost);
  }

  private lose(error: unknown): void {
    console.error(`sound "${this.sound.path}" cannot be played:`, error);
    this.isLost = true;
    this.giveBack();
  }

  private giveBack(): void {
    this.at = this.position;
    this.player?.destroy();
    this.player = null;
  }
}
