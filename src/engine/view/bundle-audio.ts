import type { BundleFile, SoundData } from '../assets/format.ts';
import { Audio, type Playback } from '../audio/audio.ts';

type Read<File> = (file: string) => Promise<File>;
type Queue = (readonly [bundle: string, file: string])[];

/** Plays the sounds of the loaded bundles, from their files. */
export abstract class BundleAudio<File = unknown, V extends Playback = Playback> extends Audio<V | null> {
  /** How to read the files of each bundle, and those that have been read. */
  private readonly bundles = new Map<string, { read: Read<File>; files: Map<string, Promise<File>> }>();
  /** Sounds that levels share, still to be read. */
  private readonly shared: Queue = [];
  /** What came with each bundle and is still to be read, the newest first. */
  private readonly own: Queue[] = [];
  /** The queues of which a sound is being read. */
  private readonly reading = new Set<Queue>();

  /** A bundle has come, and its sounds follow unless they are deferred. */
  add(bundle: string, read: Read<File>, sounds: BundleFile['sounds']): void {
    this.bundles.set(bundle, { read, files: new Map() });
    const prompt = Object.values(sounds).filter(({ deferred }) => !deferred);
    this.own.unshift(prompt.map(({ file }) => [bundle, file]));
    void this.readAhead();
  }

  /** Reads sounds that levels share before they are needed, by turns with those that wait already. */
  fetch(bundle: string, sounds: readonly SoundData[]): void {
    sounds.forEach(({ file }, i) => void this.shared.splice(2 * i, 0, [bundle, file]));
    void this.readAhead();
  }

  /**
   * Two at a time: on a slow net, what the levels before still lack would take all connections from the next one. They
   * are of two queues, so that neither the newest level nor what levels share has to wait for the other. The level goes
   * first, as a sound that does not come may hold one of the places.
   */
  private async readAhead(): Promise<void> {
    const [newest = [], ...older] = this.own;
    const queue = [newest, this.shared, ...older].find((queue) => queue.length > 0 && !this.reading.has(queue));
    if (!queue || this.reading.size === 2) return;
    const [bundle, file] = queue.shift()!;
    this.reading.add(queue);
    await this.file(bundle, file)?.catch(() => {}); // whoever plays it hears of it
    this.reading.delete(queue);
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
