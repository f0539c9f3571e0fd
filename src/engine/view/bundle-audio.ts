import type { BundleFile, SoundData } from '../assets/format.ts';
import { Audio, type Playback } from '../audio/audio.ts';

type Read<File> = (file: string) => Promise<File>;

/** Plays the sounds of the loaded bundles, from their files. */
export abstract class BundleAudio<File = unknown, V extends Playback = Playback> extends Audio<V | null> {
  /** How to read the files of each bundle, and those that have been read. */
  private readonly bundles = new Map<string, { read: Read<File>; files: Map<string, Promise<File>> }>();

  /** A bundle has come, and its sounds follow unless they are deferred. */
  async add(bundle: string, read: Read<File>, sounds: BundleFile['sounds']): Promise<void> {
    this.bundles.set(bundle, { read, files: new Map() });
    const prompt = Object.values(sounds).filter(({ deferred }) => !deferred);
    await this.fetch(bundle, prompt);
  }

  /** Reads sounds one after another, so that they are there when they are needed. */
  async fetch(bundle: string, sounds: readonly SoundData[]): Promise<void> {
    for (const { file } of sounds) await this.file(bundle, file)?.catch(() => {}); // whoever plays it hears of it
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
