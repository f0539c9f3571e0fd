import { ImageSource, Rectangle, Texture, type TextureSource } from 'pixi.js';
import type { Picture } from '../assets/assets.ts';

/** The sheets of the loaded bundles, by bundle. */
const sheets = new Map<string, readonly TextureSource[]>();
const textures = new WeakMap<Picture, Texture>();
const tiles = new WeakMap<Picture, Texture>();

const SMOOTH = { autoGenerateMipmaps: true, maxAnisotropy: 4 };

/** Brings a bundle's sheets to where they can be drawn. `density`: pixels a design unit. */
export function addSheets(bundle: string, images: readonly { image: ImageBitmap; density: number }[]): void {
  const sources = images.map(
    ({ image, density }) => new ImageSource({ resource: image, resolution: density, ...SMOOTH }),
  );
  sheets.set(bundle, sources);
}

/** Frees their memory. What still shows one of their pictures goes on doing so. */
export function removeSheets(bundle: string): void {
  for (const source of sheets.get(bundle) ?? []) source.unload();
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
    frame: new Rectangle(p.x * k, p.y * k, width, height),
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
  const { source, orig, trim = orig } = texture;
  const canvas = document.createElement('canvas');
  canvas.width = Math.ceil(orig.width * source.resolution);
  canvas.height = Math.ceil(orig.height * source.resolution);
  const c = canvas.getContext('2d') as CanvasRenderingContext2D;
  c.scale(canvas.width / orig.width, canvas.height / orig.height);
  c.drawImage(source.resource, picture.x, picture.y, picture.width, picture.height, ...sides(trim));
  const alone = new ImageSource({ resource: canvas as never, addressMode: 'repeat', ...SMOOTH });
  const made = new Texture({ source: alone, orig });
  tiles.set(picture, made);
  return made;
}
const sides = ({ x, y, width, height }: Rectangle) => [x, y, width, height] as const;
