import { ImageSource, Rectangle, Texture, type TextureSource } from 'pixi.js';
import { platform } from '#platform';
import type { Picture } from '../assets/assets.ts';
import type { Pixels } from './platform.ts';
import { insist, Sheet, SMOOTH } from './sheet.ts';

/** The sheets of the loaded bundles, by bundle. */
const sheets = new Map<string, readonly TextureSource[]>();
const textures = new WeakMap<Picture, Texture>();
const tiles = new WeakMap<Picture, Texture>();

/** Makes a bundle's sheets known. Their `resolution` is that of the bundle's file. */
export function addSheets(bundle: string, all: readonly TextureSource[]): void {
  sheets.set(bundle, all);
}

/** Forgets them. What still shows one of their pictures goes on doing so. */
export function removeSheets(bundle: string): void {
  sheets.delete(bundle);
}

/** The part of a sheet that a picture is; nothing for none, and for one whose bundle has gone. */
export function textureOf(picture: Picture | null): Texture {
  if (!picture) return Texture.EMPTY;
  const known = textures.get(picture);
  if (known) return known;
  const source = sheets.get(picture.bundle)?.[picture.sheet];
  if (!source) return Texture.EMPTY;
  const made = cut(source, picture);
  textures.set(picture, made);
  return made;
}

function cut(source: TextureSource, p: Picture): Texture {
  const k = 1 / source.resolution;
  const [width, height] = [p.width * k, p.height * k];
  return new Texture({
    source,
    // A hair less than a sheet of its own: PixiJS forgets `trim` in a mesh whose texture is the whole source.
    frame: new Rectangle(p.x * k, p.y * k, width - 0.001, height),
    orig: new Rectangle(0, 0, p.full[0], p.full[1]),
    trim: new Rectangle(p.left ?? 0, p.top ?? 0, width, height),
  });
}

/** The same for a picture that is laid side by side. On its sheet, its neighbours there would show in the seams. */
export function tileOf(picture: Picture | null): Texture {
  const texture = textureOf(picture);
  if (!picture || texture === Texture.EMPTY) return texture;
  const known = tiles.get(picture);
  if (known) return known;
  const { source, frame, orig, trim } = texture;
  const k = source.pixelWidth / source.width;
  const canvas = platform.canvas(Math.ceil(orig.width * k), Math.ceil(orig.height * k));
  const c = canvas.getContext('2d') as CanvasRenderingContext2D; // at once: without, there may be no pixels to hand over
  c.scale(canvas.width / orig.width, canvas.height / orig.height);
  const alone = new ImageSource({
    resource: canvas as never,
    addressMode: 'repeat',
    ...SMOOTH,
  });
  const paint = (image: Pixels): void => {
    c.drawImage(image, frame.x * k, frame.y * k, frame.width * k, frame.height * k, ...sides(trim ?? orig));
    alone.update();
  };
  if (source.resource) paint(source.resource);
  else if (source instanceof Sheet) {
    void insist(async () => {
      const image = await source.decode();
      paint(image);
      image.close();
    });
  }
  const made = new Texture({ source: alone, orig });
  tiles.set(picture, made);
  return made;
}
const sides = ({ x, y, width, height }: Rectangle) => [x, y, width, height] as const;
