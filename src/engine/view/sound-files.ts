import type { BundleFile } from '../assets/format.ts';

type Read<File> = (file: string) => Promise<File>;

/** The files of the loaded bundles' sounds. */
export class SoundFiles<File> {
  /** How to read the files of each bundle, and those that have been read. */
  private readonly bundles = new Map<string, { read: Read<File>; files: Map<string, Promise<File>> }>();

  /** A bundle has come: its sounds are read one after another, so that they are there when they are needed. */
  async add(bundle: string, read: Read<File>, sounds: BundleFile['sounds']): Promise<void> {
    this.bundles.set(bundle, { read, files: new Map() });
    for (const { file } of Object.values(sounds)) await this.file(bundle, file)?.catch(() => {}); // whoever plays it hears of it
  }

  release(bundle: string): void {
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
