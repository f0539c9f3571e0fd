import type { Art } from '#art/kit/svg.ts';

export type { Art };

/**
 * How a picture is cut out: 'sticker' has a white die-cut edge and a soft shadow, 'rim' only the edge, 'paper' only the shadow, 'bare' neither.
 * Edge and shadow stick out of the picture's box and never change its size.
 */
export type Look = 'sticker' | 'rim' | 'paper' | 'bare';

/** Art as it shall be drawn. A piece of `Art` alone is drawn as wide as its own box, as a sticker. */
export interface Drawn extends Drawing {
  art: Art;
}
export interface Drawing {
  /** Width in design units; the height follows. */
  width?: number;
  look?: Look;
  /** Degrees clockwise, as in the kit, drawn into the picture: the shadow stays below it. */
  turn?: number;
  /** Mirrored. */
  flip?: boolean;
  /** Nothing of it shows but its outline: half as many pixels across do. */
  coarse?: boolean;
}

/** Art with a width and a look, for pictures that stand in no node: `{ 'img/w猫': drawn(cat, 90) }`. */
export const drawn = (art: Art, width?: number, more: Drawing = {}): Drawn => ({ art, width, ...more });

/** A thing of a bundle, by its path; the prefab's own bundle when none is named. */
export interface Asset<Kind extends AssetKind = AssetKind> {
  $asset: Kind;
  path: string;
  bundle?: string;
}
type AssetKind = 'picture' | 'sound' | 'prefab' | 'armature' | 'json';

const named =
  <Kind extends AssetKind>($asset: Kind) =>
  (path: string, bundle?: string): Asset<Kind> => ({ $asset, path, ...(bundle && { bundle }) });

/** `asset.picture('img/w猫')`, `asset.prefab('prefab/tip', 'Gamebase')`. */
export const asset = {
  picture: named('picture'),
  sound: named('sound'),
  prefab: named('prefab'),
  armature: named('armature'),
  json: named('json'),
};

/** Whatever can stand for a picture. */
export type PictureValue = Art | Drawn | Asset<'picture'>;
