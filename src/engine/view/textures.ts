import { Rectangle, Texture, type TextureSource } from 'pixi.js';
import type { Picture } from '../assets/assets.ts';

/** The sheets of the loaded bundles, by bundle. */
const sheets = new Map<string, readonly TextureSource[]>();
const textures = new WeakMap<Picture, Texture>();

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
