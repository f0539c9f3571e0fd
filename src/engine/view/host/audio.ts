/** Sounds through the host's players: one for each playing, as they are few and must be given back. */
import type { Sound } from '../../assets/assets.ts';
import type { Playback, PlayOptions } from '../../audio/audio.ts';
import type { Player } from '../../host.ts';
import { BundleAudio } from '../bundle-audio.ts';
import type { SharedFile } from '../load.ts';
import { host } from './host.ts';

export class HostAudio extends BundleAudio<SharedFile<string>, HostPlayback> {
  constructor() {
    super();
    // The host silences everything while the game is hidden or a call rings, and starts nothing again.
    const goOn = (): void => {
      for (const playback of this.playbacks) playback?.goOn();
    };
    host.onShow(goOn);
    host.onAudioInterruptionEnd?.(goOn);
  }

  protected begin(sound: Sound, options: PlayOptions): HostPlayback | null {
    const coming = this.file(sound.bundle, sound.file);
    return coming && new HostPlayback(sound, coming, options);
  }
}

class HostPlayback implements Playback {
  state: Playback['state'] = 'playing';
  /** Its file has come, or never will: from now on its time passes, heard or not. */
  private hasBegun = false;
  /** While it can be heard. */
  private player: Player | null = null;
  /** Its place and its volume while it has no player. */
  private at = 0;
  private loudness: number;

  constructor(
    readonly sound: Sound,
    coming: Promise<SharedFile<string>>,
    private readonly options: PlayOptions,
  ) {
    this.loudness = options.volume ?? 1;
    coming
      .finally(() => (this.hasBegun = true))
      .then((file) => file.use((path) => this.playOut(path)))
      .then(
        () => this.end(true),
        (error) => console.error(`sound "${sound.path}" cannot be played:`, error),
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
    return this.player?.currentTime || this.at; // a player tells 0 until it plays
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
  }

  /** Makes it heard, if it should be. */
  goOn(): void {
    if (this.state === 'playing') this.player?.play();
  }

  /** While it cannot be played it is silent for as long, so that whoever waits for its end goes on. */
  step(seconds: number): void {
    if (!this.hasBegun || this.player || this.state !== 'playing' || this.options.loop) return;
    this.at += seconds;
    if (this.at >= this.sound.seconds) this.end(false);
  }

  /** Ends with the sound, never if that is stopped. A player tells only when it is to play that its file is of no use. */
  private playOut(src: string): Promise<void> {
    return new Promise<void>((ended, failed) => {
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
    }).finally(() => this.giveBack());
  }

  private end(heard: boolean): void {
    if (this.state === 'stopped') return;
    this.stop();
    this.options.ended?.(heard);
  }

  private giveBack(): void {
    this.at = this.position;
    this.player?.destroy();
    this.player = null;
  }
}
