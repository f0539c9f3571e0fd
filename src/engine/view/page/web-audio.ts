/** Sounds through plain Web Audio: any number at once, each with its own volume, place, pause and stop. */
import type { Sound } from '../../assets/assets.ts';
import type { Playback, PlayOptions } from '../../audio/audio.ts';
import { BundleAudio } from '../bundle-audio.ts';
import type { SharedFile } from '../load.ts';

/** Seconds of decoded sound that are kept; decoding one again takes a moment. */
const KEPT = 120;
/** What counts as silence where a sound's data begins. */
const SILENT = 0.002;

interface Clip {
  readonly buffer: AudioBuffer;
  /** Where in it the sound really begins: its file may start with a little silence. */
  readonly start: number;
  /** Silence in place of a sound that cannot be had. */
  readonly isLost: boolean;
}

export class WebAudio extends BundleAudio<SharedFile<ArrayBuffer>, WebPlayback> {
  private made: AudioContext | null = null;
  /** The player has touched the page: before that, browsers keep it silent. */
  private touched = false;
  private readonly clips = new Map<Sound, Promise<Clip>>();

  constructor() {
    super();
    const wake = (): void => {
      this.touched = true;
      if (!document.hidden) void this.context.resume();
    };
    for (const type of ['pointerdown', 'pointerup', 'keydown']) addEventListener(type, wake, { capture: true });
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) void this.made?.suspend();
      else if (this.touched) void this.made?.resume();
    });
  }

  /** Made for the first sound: it takes a tenth of a second, which the first picture need not wait for. */
  get context(): AudioContext {
    this.made ??= new AudioContext();
    return this.made;
  }

  override release(bundle: string): void {
    super.release(bundle);
    for (const sound of this.clips.keys()) if (sound.bundle === bundle) this.clips.delete(sound);
  }

  override play(sound: Sound, options: PlayOptions = {}): WebPlayback | null {
    // An effect from before the first touch would be heard late, together with all others.
    const audible = this.touched || this.context.state === 'running';
    return super.play(sound, audible ? options : { ...options, volume: 0 });
  }

  protected begin(sound: Sound, options: PlayOptions): WebPlayback | null {
    const clip = this.clip(sound);
    return clip && new WebPlayback(this.context, sound, clip, options);
  }

  /** A sound's data; null when its bundle has gone. */
  private clip(sound: Sound): Promise<Clip> | null {
    const file = this.file(sound.bundle, sound.file);
    if (!file) return null;
    const clip = this.clips.get(sound) ?? this.decode(sound, file);
    this.clips.delete(sound);
    this.clips.set(sound, clip); // the last played is the last to go
    let seconds = 0;
    for (const s of [...this.clips.keys()].reverse()) {
      seconds += s.seconds;
      if (seconds > KEPT && s !== sound) this.clips.delete(s);
    }
    return clip;
  }

  /** One that cannot be had is silence of the same length, so that whoever waits for its end goes on. */
  private async decode(sound: Sound, file: Promise<SharedFile<ArrayBuffer>>): Promise<Clip> {
    try {
      const buffer = await (await file).use(async (bytes) => {
        const whole = await this.context.decodeAudioData(bytes.slice(0)); // decoding takes the data away
        if (whole.duration < sound.seconds - 0.1) throw new Error('a part of it is missing');
        return whole;
      });
      return { buffer, start: startOf(buffer, sound.seconds), isLost: false };
    } catch (error) {
      console.error(`sound "${sound.path}" cannot be played:`, error);
      this.clips.delete(sound);
      const sampleRate = 8000;
      const buffer = new AudioBuffer({ length: Math.ceil(sound.seconds * sampleRate) || 1, sampleRate });
      return { buffer, start: 0, isLost: true };
    }
  }
}

/** The first sample that can be heard, as far as the data is longer than the sound. */
function startOf(buffer: AudioBuffer, seconds: number): number {
  const samples = buffer.getChannelData(0);
  const most = Math.max(0, buffer.duration - seconds) * buffer.sampleRate;
  let at = 0;
  while (at < most && Math.abs(samples[at] as number) < SILENT) at++;
  return at / buffer.sampleRate;
}

class WebPlayback implements Playback {
  state: Playback['state'] = 'playing';
  private clip: Clip | null = null;
  private source: AudioBufferSourceNode | null = null;
  private readonly gain: GainNode;
  /** Place in the sound when it last began to play, and the context's time then. */
  private at = 0;
  private since = 0;

  constructor(
    private readonly context: AudioContext,
    readonly sound: Sound,
    clip: Promise<Clip>,
    private readonly options: PlayOptions,
  ) {
    this.gain = new GainNode(context, { gain: options.volume ?? 1 });
    this.gain.connect(context.destination);
    void clip.then((ready) => {
      this.clip = ready;
      if (this.state === 'playing') this.begin();
    });
  }

  get volume(): number {
    return this.gain.gain.value;
  }
  set volume(v: number) {
    this.gain.gain.value = v;
  }

  get position(): number {
    if (!this.source) return this.at;
    const at = this.at + this.context.currentTime - this.since;
    return this.options.loop ? at % this.sound.seconds : Math.min(at, this.sound.seconds);
  }
  set position(v: number) {
    this.silence();
    this.at = v;
    if (this.state === 'playing') this.begin();
  }

  pause(): void {
    if (this.state !== 'playing') return;
    this.at = this.position;
    this.silence();
    this.state = 'paused';
  }
  resume(): void {
    if (this.state !== 'paused') return;
    this.state = 'playing';
    this.begin();
  }
  stop(): void {
    if (this.state === 'stopped') return;
    this.at = this.position;
    this.silence();
    this.state = 'stopped';
    this.gain.disconnect();
  }

  /** A source plays only once: each beginning takes a new one. */
  private begin(): void {
    if (!this.clip) return; // it begins when it has come
    const { buffer, start, isLost } = this.clip;
    const { seconds } = this.sound;
    const { loop = false, ended } = this.options;
    const source = new AudioBufferSourceNode(this.context, {
      buffer,
      loop,
      loopStart: start,
      loopEnd: start + seconds,
    });
    source.connect(this.gain);
    source.onended = () => {
      this.stop();
      ended?.(!isLost);
    };
    if (loop) source.start(0, start + this.at);
    else source.start(0, start + this.at, Math.max(0, seconds - this.at));
    this.source = source;
    this.since = this.context.currentTime;
  }
  private silence(): void {
    if (!this.source) return;
    this.source.onended = null;
    this.source.stop();
    this.source.disconnect();
    this.source = null;
  }
}
