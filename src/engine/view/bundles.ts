import { platform } from '#platform';
import type { BundleBytes, BundleSource, Picture } from '../assets/assets.ts';
import { type BundleFile, emptyFile, type FontData, INDEX, type SheetData } from '../assets/format.ts';
import type { BundleAudio } from './bundle-audio.ts';
import { memoizeSuccess, NotFoundError } from './load.ts';
import { Sheet } from './sheet.ts';
import { addSheets, removeSheets } from './textures.ts';

/** Where bundles lie unless the game says otherwise. */
export const besideTheGame = (bundle: string): string => `bundles/${bundle}`;

/** Where the files of bundles are, and what to do when they are not. */
export interface Places {
  /** The address of a bundle's folder. */
  folderOf?(bundle: string): string;
  /**
   * Names of indexes that are called after their contents, by bundle: another version's may lie beside them. The other files
   * of these bundles lie beside their folders, as several may share one.
   */
  indexes?: Readonly<Record<string, string>>;
  /** Called when the server has no such file. */
  gone?(): void;
}

type ReadFile = (file: string) => Promise<unknown>;

/** Asset bundles, fetched file by file. */
export class FetchedBundles implements BundleSource {
  /** What takes each bundle's fonts away again. */
  private readonly fonts = new Map<string, (() => void)[]>();
  /** What brings each bundle's deferred fonts. */
  private readonly deferredFonts = new Map<string, () => Promise<void>>();
  private readonly sheets = new Map<string, readonly Sheet[]>();
  /** Files that are on their way, by address. */
  private readonly coming = new Map<string, Promise<unknown>>();

  constructor(
    private readonly audio?: BundleAudio,
    private readonly places: Places = {},
  ) {}

  /** Pictures and fonts are there when this is done; sounds follow. */
  async open(name: string, bytes?: BundleBytes): Promise<BundleFile> {
    const read: ReadFile = async (file) => {
      if (!bytes) return this.fetch(name, file);
      const known = bytes.get(file);
      if (!known) throw new Error(`"${file}" is not among the bundle's files`);
      return platform.hold(known);
    };
    const file = (await platform.json(await read(INDEX))) as BundleFile;
    const bring = async (data: SheetData): Promise<Sheet> => {
      const sheet = new Sheet(() => read(data.file), data);
      if (!data.deferred) await (this.isLate(name, data) ? sheet.fetch() : sheet.loadPixels());
      return sheet;
    };
    const fonts = Object.values(file.fonts).filter(({ deferred }) => !deferred);
    const later = Object.values(file.fonts).filter(({ deferred }) => deferred);
    const [sheets, fontFiles] = await Promise.all([Promise.all(file.sheets.map(bring)), readFonts(fonts, read)]);
    this.fonts.set(name, []);
    await this.addFonts(name, fonts, fontFiles);
    const bringLater = async () => this.addFonts(name, later, await readFonts(later, read));
    this.deferredFonts.set(name, memoizeSuccess(bringLater));
    addSheets(name, sheets);
    this.sheets.set(name, sheets);
    this.audio?.add(name, read, file.sounds);
    return file;
  }

  /** Sheets come one after another, in the order in which they are likely to show; sounds follow. */
  async loadDeferred(name: string, { sounds }: BundleFile, isWanted = () => true): Promise<void> {
    await this.deferredFonts.get(name)?.();
    for (const sheet of this.sheets.get(name) ?? []) if (isWanted()) await sheet.fetch();
    this.audio?.fetch(name, Object.values(sounds));
  }

  private async fetch(bundle: string, file: string): Promise<unknown> {
    const { folderOf = besideTheGame, indexes = {}, gone } = this.places;
    const folder = folderOf(bundle);
    const named = indexes[bundle];
    const address = named && file !== INDEX ? folder.replace(/[^/]*$/, file) : `${folder}/${named ?? file}`;
    const begin = () => platform.fetch(address);
    const coming = this.coming.get(address)?.catch(begin) ?? begin(); // a load that has failed may have left it behind
    this.coming.set(address, coming);
    try {
      return await coming;
    } catch (error) {
      if (error instanceof NotFoundError) gone?.();
      throw error;
    } finally {
      if (this.coming.get(address) === coming) this.coming.delete(address);
    }
  }

  private async addFonts(name: string, fonts: readonly FontData[], files: Map<string, unknown>): Promise<void> {
    const removers = await Promise.all(fonts.map((font) => platform.addFont(files.get(font.file), font)));
    this.fonts.get(name)?.push(...removers);
  }

  async openImage(url: string): Promise<BundleFile> {
    const file = await platform.fetch(url);
    const image = await platform.decode(file);
    const { width, height } = image;
    image.close();
    const data = { file: url, width, height, density: 1 };
    const sheets = [new Sheet(async () => file, data)];
    addSheets(url, sheets);
    this.sheets.set(url, sheets);
    const picture = { sheet: 0, x: 0, y: 0, width, height, full: [width, height] as [number, number] };
    return { ...emptyFile(), sheets: [data], pictures: { [url]: picture } };
  }

  freePictures(name: string): void {
    for (const sheet of this.sheets.get(name) ?? []) sheet.freePixels();
  }

  async restorePictures(name: string, { sheets }: BundleFile): Promise<void> {
    const known = this.sheets.get(name) ?? [];
    await Promise.all(known.map((sheet, i) => (this.isLate(name, sheets[i]) ? undefined : sheet.loadPixels())));
  }

  async decode({ bundle, sheet }: Picture): Promise<void> {
    await this.sheets.get(bundle)?.[sheet]?.loadPixels();
  }

  /** Is this sheet of a bundle decoded only when it is first drawn? */
  protected isLate(_bundle: string, sheet: SheetData | undefined): boolean {
    return sheet?.late ?? false;
  }

  close(name: string): void {
    this.freePictures(name);
    this.sheets.delete(name);
    removeSheets(name);
    this.audio?.release(name);
    for (const remove of this.fonts.get(name) ?? []) remove();
    this.fonts.delete(name);
    this.deferredFonts.delete(name);
  }
}

/** Several families may share a file. */
async function readFonts(fonts: readonly FontData[], read: ReadFile): Promise<Map<string, unknown>> {
  const files = [...new Set(fonts.map(({ file }) => file))];
  return new Map(await Promise.all(files.map(async (file) => [file, await read(file)] as const)));
}
