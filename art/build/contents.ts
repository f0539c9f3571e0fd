import type { Art, Asset, BundleSpec, Drawn, JsonFile } from '#art/prefab/index.ts';
import { linePath, soundPath } from '#art/sound/index.ts';
import { READ_AS } from '#art/sound/recordings.ts';
import type { FontName, PrefabData } from '#engine';
import type { SkeletonFile } from '#engine/skeleton/data.ts';
import { type Job, jobOf } from './job.ts';
import { wordsIn } from './words.ts';

/** The bundle whose pictures every other one may show: it is always loaded, and also holds what the parts of levels look like. */
export const SHARED = 'Gamebase';

/** A text with a mark for the recorder. */
const MARKED = new RegExp(`"[^"]*${READ_AS.source}[^"]*"`);

/** What a bundle holds, before anything is drawn, spoken or cut. */
export class Contents {
  readonly prefabs: Record<string, PrefabData> = {};
  readonly json: Record<string, unknown>;
  readonly armatures: Record<string, SkeletonFile> = {};
  /** Pictures by path. */
  readonly jobs = new Map<string, Job>();
  /** Pictures of the shared bundle that its prefabs show. */
  readonly borrowed = new Map<string, Job>();
  readonly sounds: NonNullable<BundleSpec['sounds']>;
  readonly lines: NonNullable<BundleSpec['lines']>;
  readonly severalScenes: boolean;
  readonly deferred: NonNullable<BundleSpec['deferred']>;
  /** What is written in each font. */
  readonly texts: Record<FontName, Set<string>> = {
    title: new Set(),
    text: new Set(),
    brush: new Set(),
    digits: new Set(),
  };
  /** What is written in the font "text" only once a level is there. */
  readonly deferredText = new Set<string>();
  private readonly asked: { asset: Asset; where: string }[] = [];
  private readonly lent: ReadonlyMap<string, string>;

  constructor(
    readonly name: string,
    { json = {}, sounds = [], lines = {}, severalScenes = false, deferred = {} }: BundleSpec,
    /** The shared bundle's contents. */
    readonly shared?: Contents,
  ) {
    this.json = { ...json };
    this.sounds = sounds;
    this.lines = lines;
    this.severalScenes = severalScenes;
    this.deferred = deferred;
    this.lent = new Map([...(shared?.jobs ?? [])].map(([path, { shape }]) => [shape, path]));
  }

  /** It shows nothing by itself. */
  get isAlbum(): boolean {
    return Object.keys(this.prefabs).length === 0;
  }
  /** Is it seldom looked at? So are hints and answers, and most of an album. */
  isLate(path: string): boolean {
    return /^tis(hi)?\//.test(path) || this.isAlbum;
  }

  /** What the shared bundle's deferred font spares it: only a level waits for that. */
  get lentText(): string[] {
    return this.name.startsWith('level') ? [...(this.shared?.deferredText ?? [])] : [];
  }

  get words(): string[] {
    return wordsIn([...Object.values(this.texts), this.deferredText].flatMap((texts) => [...texts]));
  }

  get soundPaths(): string[] {
    return [...this.sounds.map(soundPath), ...Object.keys(this.lines).map(linePath)];
  }

  /** How to name a picture that nobody has given a path: it is called by the node that first shows it, or by what the shared bundle calls it. */
  show(job: Job, name: string): Asset {
    const shared = this.lent.get(job.shape);
    if (shared !== undefined) {
      this.borrowed.set(shared, job);
      return { $asset: 'picture', path: shared, bundle: SHARED };
    }
    const path = freeName(name, (at) => this.jobs.get(at)?.key ?? job.key, job.key);
    this.jobs.set(path, job);
    return { $asset: 'picture', path };
  }

  /** Takes in a data file, and tells how to name it. */
  file({ $json: path, data, font }: JsonFile): Asset {
    if (path in this.json && this.json[path] !== data) throw new Error(`two different files are called "${path}"`);
    this.json[path] = data;
    this.texts[font].add(JSON.stringify(data));
    return { $asset: 'json', path };
  }

  /** Notes that a prefab names a thing, and where. */
  ask(asset: Asset, where: string): void {
    this.asked.push({ asset, where });
    const picture = asset.$asset === 'picture' && asset.bundle === SHARED && this.shared?.jobs.get(asset.path);
    if (picture) this.borrowed.set(asset.path, picture);
  }
  /** Stops at the first thing that a prefab names and that is not there, and at what only the recorder may read. */
  check(): void {
    const [marked] = JSON.stringify([this.prefabs, this.json]).match(MARKED) ?? [];
    if (marked) throw new Error(`${marked} would show how it is read: only what is said may tell that`);
    for (const { asset, where } of this.asked) {
      const { $asset, path, bundle = this.name } = asset;
      const from = bundle === this.name ? this : bundle === SHARED ? this.shared : undefined;
      if (from && !from.has(asset)) throw new Error(`${where}: "${bundle}" has no ${$asset} "${path}"`);
    }
  }
  private has({ $asset, path }: Asset): boolean {
    if ($asset === 'picture') return this.jobs.has(path);
    if ($asset === 'sound') return this.soundPaths.includes(path);
    return path in { prefab: this.prefabs, armature: this.armatures, json: this.json }[$asset];
  }
}

/** The name, or the name and a number, whose present owner is the same. */
export function freeName(name: string, ownerOf: (name: string) => string, owner: string): string {
  let path = name;
  for (let n = 2; ownerOf(path) !== owner; n++) path = `${name} ${n}`;
  return path;
}

export const isArt = (value: unknown): value is Art => typeof value === 'object' && value !== null && 'svg' in value;
export const isDrawn = (value: object): value is Drawn => 'art' in value && isArt(value.art);
export const drawnJob = (value: Art | Drawn, density: number): Job =>
  isDrawn(value) ? jobOf(value.art, value, density) : jobOf(value as Art, {}, density);
