import { ExtensionType, extensions, type GlTexture, glUploadImageResource, TextureSource } from 'pixi.js';
import { platform } from '#platform';
import type { SheetData } from '../assets/format.ts';
import { memoizeSuccess, NotFoundError } from './load.ts';
import type { Pixels } from './platform.ts';
import { fitScreen } from './screen.ts';

/** Sheets are drawn for screens that show two pixels for a design unit; small phones show one and need no more. */
function share(): number {
  const { width, height, pixelRatio } = platform.screen();
  return fitScreen(Math.min(width, height), Math.max(width, height), pixelRatio).resolution <= 1 ? 0.5 : 1;
}

/** Pictures are shown in all sizes. */
export const SMOOTH = { autoGenerateMipmaps: true, maxAnisotropy: 4 };

/** Sheets that have come since the view was drawn. */
let arrivals = 0;
export function takeArrivals(): boolean {
  const any = arrivals > 0;
  arrivals = 0;
  return any;
}

/** Brings pixels that are missed on the screen. Where a phone is short of memory it asks again, ever more seldom. */
async function retryWithBackoff(bring: () => unknown, pause = 1000): Promise<void> {
  try {
    await bring();
  } catch (error) {
    console.error('a picture cannot be shown now:', error);
    if (!(error instanceof NotFoundError)) setTimeout(retryWithBackoff, pause, bring, pause * 2);
  }
}

/**
 * A sheet of pictures. What stays in memory is its small file: the pixels are there from `loadPixels` to `freePixels`, and only
 * once, as the decoded picture ends when the graphics card has it. Drawn without them, it loads them and shows a moment later.
 */
export class Sheet extends TextureSource {
  /** Decoded, and not yet on the card. */
  declare resource: Pixels | null;
  private coming: Promise<void> | null = null;
  private isOnCard = false;
  /** It has been drawn without its pixels. */
  private isMissed = false;
  private readonly file: () => Promise<unknown>;

  constructor(read: () => Promise<unknown>, { density, width, height }: SheetData) {
    super({ resolution: density, ...SMOOTH });
    this.file = memoizeSuccess(read);
    this.uploadMethodId = 'sheet';
    const k = share();
    [this.pixelWidth, this.pixelHeight] = [Math.ceil(width * k), Math.ceil(height * k)];
    [this.width, this.height] = [width / density, height / density];
    this._refreshPOT(); // or WebGL 1 takes it for a power of two, and draws it black
  }

  /** Brings its file, and the pixels only if they are missed. */
  async fetch(): Promise<void> {
    await this.file();
    if (this.isMissed) await this.loadPixels();
  }

  /** Brings the pixels into memory. */
  loadPixels(): Promise<void> {
    if (this.coming) return this.coming;
    const coming = this.decode().then(
      (image) => {
        if (this.coming !== coming) return image.close(); // freed meanwhile
        this.resource = image;
        this.emit('update', this); // the card may have asked for it already
      },
      (error) => {
        if (this.coming === coming) this.coming = null;
        throw error;
      },
    );
    this.coming = coming;
    return coming;
  }

  /** Frees the memory of its pixels. */
  freePixels(): void {
    this.forget();
    this.unload();
  }

  private async decode(): Promise<Pixels> {
    const pixels = await platform.decode(await this.file(), { width: this.pixelWidth, height: this.pixelHeight });
    arrivals++;
    return pixels;
  }

  /** Hands the pixels to the card's new texture, which stays empty until there are any. */
  upload(texture: GlTexture, gl: WebGL2RenderingContext, version: 1 | 2): void {
    if (this.resource) {
      glUploadImageResource.upload(this as never, texture, gl, version);
      this.resource.close();
      this.resource = null;
      this.isOnCard = true;
      this.isMissed = false;
      return;
    }
    gl.texImage2D(texture.target, 0, texture.internalFormat, 1, 1, 0, texture.format, texture.type, null);
    if (this.isOnCard) this.forget(); // the card has lost it
    this.isMissed = true;
    void retryWithBackoff(() => this.isMissed && this.loadPixels());
  }

  private forget(): void {
    this.resource?.close();
    this.resource = null;
    this.coming = null;
    this.isOnCard = false;
    this.isMissed = false;
  }
}

extensions.add({
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'sheet' },
  id: 'sheet',
  upload: (sheet: Sheet, texture: GlTexture, gl: WebGL2RenderingContext, version: 1 | 2) =>
    sheet.upload(texture, gl, version),
});
