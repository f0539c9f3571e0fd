import type { BundleFile, SoundData } from '../assets/format.ts';
import { Audio, type Playback } from '../audio/audio.ts';

type Read<File> = (file: string) => Promise<File>;

/** Plays the sounds of the loaded bundles, from their files. */
export abstract class BundleAudio<File = unknown, V extends Playback = Playback> extends Audio<V | null> {
  /** How to read the files of each bundle, and those that have been read. */
  private readonly bundles = new Map<string, { read: Read<File>; files: Map<string, Promise<File>> }>();
  /** Sounds that are still to be read, in this order. */
  private readonly ahead: (readonly [bundle: string, file: string])[] = [];
  /** The bundles of which one is being read. */
  private readonly reading = new Set<string>();

  /** A bundle has come, and its sounds follow before all others, unless they are deferred. */
  add(bundle: string, read: Read<File>, sounds: BundleFile['sounds']): void {
    this.bundles.set(bundle, { read, files: new Map() });
    const prompt = Object.values(sounds).filter(({ deferred }) => !deferred);
    this.ahead.unshift(...prompt.map(({ file }) => [bundle, file] as const));
    void this.readAhead();
  }

  /** Reads sounds after all others, so that they are there when they are needed. */
  fetch(bundle: string, sounds: readonly SoundData[]): void {
    this.ahead.push(...sounds.map(({ file }) => [bundle, file] as const));
    void this.readAhead();
  }

  /**
   * Two at a time: on a slow net, what the levels before still lack would take all connections from the next one. They are of two
   * bundles, so that what levels share need not wait until one has all its lines.
   */
  private async readAhead(): Promise<void> {
    const next = this.ahead.find(([bundle]) => !this.reading.has(bundle));
    if (!next || this.reading.size === 2) return;
    this.ahead.splice(this.ahead.indexOf(next), 1);
    const [bundle, file] = next;
    this.reading.add(bundle);
    await this.file(bundle, file)?.catch(() => {}); // whoever plays it hears of it
    this.reading.delete(bundle);
    void this.readAhead();
  }

  override release(bundle: string): void {
    this.bundles.delete(bundle);
  }

  /** A sound's file; null when its bundle has gone. */
  protected file(bundle: string, file: string): Promise<File> | null {
    const { read, files } = this.bundles.get(bundle) ?? {};
    if (!read || !files) return null;
    const known = files.get(file);
    if (known) return known;
    const coming = read(file);
    files.set(file, coming);
    coming.catch(() => files.delete(file)); // the next time tries again
    return coming;
  }
}
