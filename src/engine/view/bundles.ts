import type { BundleBytes, BundleSource } from '../assets/assets.ts';
import { type BundleFile, emptyFile, type FontData, type SheetData } from '../assets/format.ts';
import { load } from './load.ts';
import { Sheet } from './sheet.ts';
import { addSheets, removeSheets } from './textures.ts';
import type { WebAudio } from './web-audio.ts';

const INDEX = 'bundle.json';

/** Gives the contents of one of a bundle's files. */
export type ReadFile = (file: string) => Promise<ArrayBuffer>;

/** Asset bundles in a browser page: each a folder below `base`. */
export class FetchedBundles implements BundleSource {
  private readonly fonts = new Map<string, readonly FontFace[]>();
  private readonly sheets = new Map<string, readonly Sheet[]>();

  constructor(
    private readonly audio?: WebAudio,
    private readonly base = new URL('bundles/', document.baseURI).href,
  ) {}

  /** Pictures and fonts are there when this is done; sounds follow. */
  async open(name: string, bytes?: BundleBytes): Promise<BundleFile> {
    const read: ReadFile = async (file) => {
      // All other files are named after their contents. The index is not, and an old one names files that are gone.
      if (!bytes)
        return (await load(`${this.base}${name}/${file}`, file === INDEX ? 'no-cache' : 'default')).arrayBuffer();
      const known = bytes.get(file);
      if (!known) throw new Error(`"${file}" is not among the bundle's files`);
      return known;
    };
    const file = (await new Response(await read(INDEX)).json()) as BundleFile;
    const bring = async (data: SheetData): Promise<Sheet> => {
      const sheet = new Sheet(new Blob([await read(data.file)]), data);
      if (!this.isLate(name, data)) await sheet.wake();
      return sheet;
    };
    const [sheets, fonts] = await Promise.all([
      Promise.all(file.sheets.map(bring)),
      loadFonts(Object.values(file.fonts), read),
    ]);
    addSheets(name, sheets);
    this.sheets.set(name, sheets);
    for (const font of fonts) document.fonts.add(font);
    this.fonts.set(name, fonts);
    void this.audio?.add(name, read, file.sounds);
    return file;
  }

  async openImage(url: string): Promise<BundleFile> {
    const blob = await (await load(url)).blob();
    const image = await createImageBitmap(blob);
    const { width, height } = image;
    image.close();
    const data = { file: url, width, height, density: 1 };
    const sheets = [new Sheet(blob, data)];
    addSheets(url, sheets);
    this.sheets.set(url, sheets);
    const picture = { sheet: 0, x: 0, y: 0, width, height, full: [width, height] as [number, number] };
    return { ...emptyFile(), sheets: [data], pictures: { [url]: picture } };
  }

  rest(name: string): void {
    for (const sheet of this.sheets.get(name) ?? []) sheet.rest();
  }

  async wake(name: string, { sheets }: BundleFile): Promise<void> {
    const known = this.sheets.get(name) ?? [];
    await Promise.allSettled(known.map((sheet, i) => (this.isLate(name, sheets[i]) ? undefined : sheet.wake())));
  }

  /** Is this sheet of a bundle decoded only when it is first drawn? */
  protected isLate(_bundle: string, sheet: SheetData | undefined): boolean {
    return sheet?.late ?? false;
  }

  close(name: string): void {
    this.rest(name);
    this.sheets.delete(name);
    removeSheets(name);
    this.audio?.release(name);
    for (const font of this.fonts.get(name) ?? []) document.fonts.delete(font);
    this.fonts.delete(name);
  }
}

/** Several families may share a file. */
async function loadFonts(fonts: readonly FontData[], read: ReadFile): Promise<FontFace[]> {
  const files = [...new Set(fonts.map(({ file }) => file))];
  const data = new Map(await Promise.all(files.map(async (file) => [file, await read(file)] as const)));
  return Promise.all(
    fonts.map(({ family, file, range }) =>
      new FontFace(family, data.get(file) as ArrayBuffer, { unicodeRange: range }).load(),
    ),
  );
}
