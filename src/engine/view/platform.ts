/**
 * All that the view takes from the place where it runs. `page/` is a browser page and `host/` a mini-game host: the build
 * decides which of them `#platform` is, and nothing of the other comes along.
 */
import type { FontData } from '../assets/format.ts';
import type { EditBox } from '../components/edit-box.ts';
import type { FontName } from '../components/text-measure.ts';
import type { KeyValueStorage } from '../core/storage.ts';
import type { Touches } from '../core/touch.ts';
import type { BundleAudio } from './bundle-audio.ts';
import type { ScreenFit } from './screen.ts';

/** `File` is what it keeps of a file that has come; only the platform looks inside. */
export interface Platform<File = unknown> {
  /** Where the game shows. */
  surface(): Surface;
  /** The device's whole screen. */
  screen(): Room;
  /** A canvas to paint on, out of sight. */
  canvas(width: number, height: number): HTMLCanvasElement;

  /** Brings a file; throws `NotFoundError` when the server has none of this name. */
  fetch(address: string): Promise<File>;
  /** The same for one that came on another way. */
  hold(bytes: ArrayBuffer): File;
  json(file: File): Promise<unknown>;
  /** The pixels of an image file, in their own size or in this one. */
  decode(file: File, size?: Size): Promise<Pixels>;
  /** From now on the font can be written with, until what this gives is called. */
  addFont(file: File, font: FontData): Promise<() => void>;
  /** A text in pieces, each with the CSS family that draws it. What a font lacks, "text" draws. */
  splitByFont(text: string, font: FontName): (readonly [piece: string, family: string])[];

  audio(): BundleAudio<File>;
  storage(): KeyValueStorage;
  /** Lets the player type into a box. */
  field(box: EditBox): Field;
}

export interface Size {
  width: number;
  height: number;
}
/** In points, each of so many pixels. */
export interface Room extends Size {
  pixelRatio: number;
}
/** A decoded picture, for a canvas or the graphics card; `close` frees it. */
export type Pixels = ImageBitmap;

export interface Surface {
  readonly canvas: HTMLCanvasElement;
  /** What the world may fill; nothing while it is hidden. */
  room(): Room;
  /** Makes way for a world of this size. Gives the canvas's size and the world's upper left corner on it, in design units. */
  lay(fit: ScreenFit): Size & { x: number; y: number };
  /** Hands the fingers to the game, and tells when the room changes and when the game is hidden or shown. */
  listen(touches: Touches, resized: () => void, hiddenOrShown: () => void): void;
  /** Calls back once, at the display's next refresh, with the time in milliseconds. */
  nextFrame(refresh: (now: number) => void): void;
}

export interface Field {
  /** The box's data or its size has changed. */
  update?(): void;
  /** Asked before every frame: true while the field shows the text itself. */
  follow(): boolean;
  destroy(): void;
}
