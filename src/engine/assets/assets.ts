/**
 * Named bundles of pictures, sounds, prefabs and data. A bundle is one JSON file (`BundleFile`), the sheets that hold its
 * pictures, and its sound files. Once loaded, everything in it is at hand without waiting.
 */
import { dictionary } from '../components/line-breaks.ts';
import type { SkeletonFile } from '../skeleton/data.ts';
import type { BundleFile, PictureData, PrefabData } from './format.ts';

export interface Picture extends PictureData {
  readonly bundle: string;
  readonly path: string;
}
export interface Sound {
  readonly bundle: string;
  readonly path: string;
  readonly file: string;
  readonly seconds: number;
}
export interface Prefab {
  readonly bundle: string;
  readonly path: string;
  readonly data: PrefabData;
  /** Where the things that it names are looked up. */
  readonly assets: Assets;
}
export interface Armature {
  readonly bundle: string;
  readonly path: string;
  readonly data: SkeletonFile;
  /** A picture of its slots by name. */
  readonly picture: (name: string) => Picture | null;
}

/** The contents of a bundle's files, by name. */
export type BundleBytes = ReadonlyMap<string, ArrayBuffer>;

/** Where bundles come from. The browser's also brings their pictures, sounds and fonts to where they can be used. */
export interface BundleSource {
  /**
   * Everything needed before the bundle's things can be shown; throws when that is not to be had. With `bytes` the bundle's
   * files are at hand already and nothing is fetched.
   */
  open(name: string, bytes?: BundleBytes): Promise<BundleFile>;
  /** The same for its deferred files; no further picture once they are not wanted any more. */
  loadDeferred?(name: string, file: BundleFile, isWanted?: () => boolean): Promise<void>;
  /** An image from anywhere, as a bundle of one picture. Both bear its address as their name. */
  openImage?(url: string): Promise<BundleFile>;
  /** Frees the memory that its pictures take while nobody shows them. */
  freePictures?(name: string): void;
  /** Brings them back; throws when one is not to be had. */
  restorePictures?(name: string, file: BundleFile): Promise<void>;
  /** Brings the pixels of one picture into memory. */
  decode?(picture: Picture): Promise<void>;
  /** Lets go of pictures, sounds and fonts. */
  close?(name: string, file: BundleFile): void;
}

type Kind = 'pictures' | 'sounds' | 'prefabs' | 'json' | 'armatures';

/** One loaded bundle. A thing that it lacks is reported to the console and null. */
export class Bundle {
  constructor(
    readonly name: string,
    readonly file: BundleFile,
    private readonly assets: Assets,
  ) {}

  picture(path: string): Picture | null {
    return this.take('pictures', path);
  }
  sound(path: string): Sound | null {
    return this.take('sounds', path);
  }
  prefab(path: string): Prefab | null {
    const data = this.get('prefabs', path);
    return data && { bundle: this.name, path, data, assets: this.assets };
  }
  armature(path: string): Armature | null {
    const data = this.get('armatures', path);
    return data && { bundle: this.name, path, data, picture: (name) => this.picture(`${path}/${name}`) };
  }
  json<T>(path: string): T | null {
    return this.get('json', path) as T | null;
  }

  /** Is there such a thing? Asks without reporting. */
  has(kind: Kind, path: string): boolean {
    return path in this.file[kind];
  }
  /** The paths of one kind that begin with `folder`. */
  list(kind: Kind, folder = ''): string[] {
    return Object.keys(this.file[kind]).filter((path) => path.startsWith(folder));
  }

  private get<K extends Kind>(kind: K, path: string): BundleFile[K][string] | null {
    if (this.has(kind, path)) return this.file[kind][path] as BundleFile[K][string];
    console.warn(`bundle "${this.name}" has no "${path}" among its ${kind}`);
    return null;
  }
  /** The same object at every call, so that it can be compared. */
  private readonly taken = new Map<string, unknown>();
  private take<K extends 'pictures' | 'sounds'>(kind: K, path: string) {
    type Taken = BundleFile[K][string] & { bundle: string; path: string };
    const key = `${kind}:${path}`;
    const known = this.taken.get(key) as Taken | undefined;
    if (known) return known;
    const data = this.get(kind, path);
    if (!data) return null;
    const thing = { ...data, bundle: this.name, path } as Taken;
    this.taken.set(key, thing);
    return thing;
  }
}

/** All bundles now loaded. */
export class Assets {
  private readonly bundles = new Map<string, Bundle>();
  private readonly loading = new Map<string, Promise<Bundle | null>>();

  constructor(public source: BundleSource) {}

  /**
   * Loads a bundle, or gives the loaded one; null, with a report, when it cannot be had. The next call tries again.
   * `bytes`: its files, when they came on another way.
   */
  async load(name: string, bytes?: BundleBytes): Promise<Bundle | null> {
    const known = this.bundles.get(name);
    if (!known) return this.bring(name, () => this.source.open(name, bytes));
    try {
      await this.source.restorePictures?.(name, known.file);
      return known;
    } catch (error) {
      console.error(`bundle "${name}" cannot be shown again:`, error);
      return null;
    }
  }

  /**
   * Brings the deferred files of a bundle, if it is loaded; its pictures only for as long as they are wanted. False, with a report,
   * when they cannot be had. The next call tries again.
   */
  async loadDeferred(name: string, isWanted?: () => boolean): Promise<boolean> {
    const bundle = this.get(name);
    try {
      if (bundle) await this.source.loadDeferred?.(name, bundle.file, isWanted);
      return true;
    } catch (error) {
      console.error(`the rest of bundle "${name}" did not load:`, error);
      return false;
    }
  }

  /** Waits until a picture can be drawn, or reports why not. Without this, one of a late sheet shows a moment after its node. */
  async decode(picture: Picture): Promise<void> {
    try {
      await this.source.decode?.(picture);
    } catch (error) {
      console.error(`picture "${picture.path}" of "${picture.bundle}" cannot be shown:`, error);
    }
  }

  /** An image from the net as a picture; null, with a report, when it cannot be had. It stays until its address is released. */
  async loadImage(url: string): Promise<Picture | null> {
    const open = async () => this.source.openImage?.(url) ?? Promise.reject(new Error('nobody can fetch images here'));
    return (this.get(url) ?? (await this.bring(url, open)))?.picture(url) ?? null;
  }

  /** A bundle that is loaded already, else null. */
  get(name: string): Bundle | null {
    return this.bundles.get(name) ?? null;
  }

  /** Frees the memory of a bundle's pictures. It stays loaded: the next `load` decodes them again. */
  freePictures(name: string): void {
    if (this.bundles.has(name)) this.source.freePictures?.(name);
  }

  /** Lets go of a bundle; it can be loaded again. */
  release(name: string): void {
    const bundle = this.bundles.get(name);
    if (!bundle) return;
    this.bundles.delete(name);
    dictionary.delete(name);
    this.source.close?.(name, bundle.file);
  }

  /** Lets go of all bundles. */
  releaseAll(): void {
    for (const name of [...this.bundles.keys()]) this.release(name);
  }

  /** Takes in a bundle that came on another way. */
  add(bundle: Bundle): void {
    this.bundles.set(bundle.name, bundle);
    dictionary.set(bundle.name, new Set(bundle.file.words));
  }

  /** Who asks for a bundle that is on its way waits for the same. */
  private bring(name: string, open: () => Promise<BundleFile>): Promise<Bundle | null> {
    const under = this.loading.get(name) ?? this.open(name, open).finally(() => this.loading.delete(name));
    this.loading.set(name, under);
    return under;
  }

  private async open(name: string, open: () => Promise<BundleFile>): Promise<Bundle | null> {
    try {
      const bundle = new Bundle(name, await open(), this);
      this.add(bundle);
      return bundle;
    } catch (error) {
      console.error(`bundle "${name}" did not load:`, error);
      return null;
    }
  }
}
