import { game, type Playback } from '#engine';
import { byteDance } from './platform/host.ts';

/** All music and effects, by path and bundle. One piece of music plays at a time. The switches last for this run. */
export class MySoundMag {
  static readonly instance = new MySoundMag();

  /** Effects are switched off. */
  closeSound = false;
  /** Everything is muted. */
  isstop = false;

  private musicOff = false;
  private music: Playback | null = null;
  /** The effect started last, and the last one of each path. */
  private last: Playback | null = null;
  private readonly playing = new Map<string, Playback>();
  private followsHost = false;

  /** Music is switched off; switching it on starts nothing by itself. */
  get closeMusic(): boolean {
    return this.musicOff;
  }
  set closeMusic(off: boolean) {
    this.musicOff = off;
    if (off) this.stopBGM();
  }

  playBGM(path: string, bundle: string, loop = false): void {
    if (this.musicOff || this.isstop) return;
    this.init();
    const sound = game.assets.get(bundle)?.sound(path);
    if (sound) this.music = game.audio.music(sound, { loop });
  }
  stopBGM(): void {
    console.log('停止音频');
    game.audio.music(null);
    this.music = null;
  }
  puaseMusic(): void {
    this.music?.pause();
  }
  huifuMusic(): void {
    this.music?.resume();
  }
  /** 0 to 1. */
  jinyinMusic(volume: number): void {
    if (this.music) this.music.volume = volume;
  }
  /** Length of the music in milliseconds. */
  get getBgmMaxTime(): number {
    return (this.music?.sound.seconds ?? 0) * 1000;
  }
  /** Seconds into the music. */
  get getBgmNowPlayTime(): number {
    return this.music?.position ?? 0;
  }
  get getBgmState(): Playback['state'] {
    return this.music?.state ?? 'stopped';
  }

  /**
   * Plays an effect; nothing happens when its bundle is not loaded or lacks it. The same path twice in a row cuts the first.
   * `started` hears the position, `length` the length, both in seconds.
   */
  playSound(
    path: string,
    bundle: string,
    started?: ((position: number) => void) | null,
    loop = false,
    length?: (seconds: number) => void,
  ): void {
    if (this.closeSound || this.isstop) return;
    const sound = game.assets.get(bundle)?.sound(path);
    const playback = sound && game.audio.play(sound, { loop, ended: () => this.forget(path, playback) });
    if (!playback) return;
    if (this.last?.sound.path === path) this.last.stop();
    this.last = playback;
    this.playing.set(path, playback);
    started?.(playback.position);
    length?.(playback.sound.seconds);
  }
  private forget(path: string, playback: Playback | null | undefined): void {
    if (this.playing.get(path) === playback) this.playing.delete(path);
  }

  /** For how long the effect started last under this path is still heard. */
  secondsLeft(path: string | null): number {
    const playback = path === null ? null : this.playing.get(path);
    return playback?.state === 'playing' ? playback.sound.seconds - playback.position : 0;
  }

  /** Stops the effect started last. */
  stopSound(): void {
    this.last?.stop();
  }
  /** Stops the effect started last under this path. */
  stopNameSound(path: string): void {
    this.playing.get(path)?.stop();
    this.playing.delete(path);
  }
  /** Stops all effects; the music goes on. */
  stopAll(): void {
    game.audio.stopEffects();
    this.playing.clear();
  }
  /** Stops what is still heard of one bundle's effects. */
  stopBundle(bundle: string): void {
    for (const [path, { sound }] of this.playing) if (sound.bundle === bundle) this.stopNameSound(path);
  }
  /** Frees what a bundle's sounds hold. */
  shifangSound(bundle: string): void {
    for (const path of game.assets.get(bundle)?.list('sounds') ?? []) console.log('资源路径', path);
    game.audio.release?.(bundle);
  }

  /** Mutes everything, or ends that. */
  anjinSound(): void {
    this.isstop = !this.isstop;
    if (this.isstop) {
      this.stopSound();
      this.puaseMusic();
    } else this.huifuMusic();
  }

  /** The music pauses while the ByteDance host hides the game. */
  init(): void {
    const host = byteDance();
    if (this.followsHost || !host) return;
    this.followsHost = true;
    host.onHide(() => {
      console.log('切回来');
      this.puaseMusic();
    });
    host.onShow(() => {
      console.log('切回来');
      if (!this.isstop) this.huifuMusic();
    });
  }
}
