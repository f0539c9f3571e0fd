/** The files of a bundle, as the build writes them and the engine reads them. */
import type { Node } from '../core/node.ts';
import type { SkeletonFile } from '../skeleton/data.ts';

/** The file of a bundle that names its others. On a server it is called after its contents, as they are. */
export const INDEX = 'bundle.json';

/** What the build writes there. Paths are the names by which the game asks for things; files lie beside this one. */
export interface BundleFile {
  sheets: SheetData[];
  pictures: Record<string, PictureData>;
  sounds: Record<string, SoundData>;
  prefabs: Record<string, PrefabData>;
  json: Record<string, unknown>;
  /** The picture of a display "head" of the armature "doll" is the picture "doll/head" of the same bundle. */
  armatures: Record<string, SkeletonFile>;
  fonts: Record<string, FontData>;
  /** The words of its texts: no line ends within one. */
  words: readonly string[];
}

/** A bundle with nothing in it. */
export const emptyFile = (): BundleFile => ({
  sheets: [],
  pictures: {},
  sounds: {},
  prefabs: {},
  json: {},
  armatures: {},
  fonts: {},
  words: [],
});

/** One of a bundle's files. */
export interface FileData {
  file: string;
  /** It does not come with the bundle but at `Assets.loadDeferred`; a sheet or a sound also when it is drawn or played. */
  deferred?: boolean;
}

export interface SoundData extends FileData {
  seconds: number;
}

/** An image file that holds pictures, and its size in pixels. */
export interface SheetData extends FileData {
  width: number;
  height: number;
  /** Pixels a design unit. */
  density: number;
  /** Its pictures are seldom looked at: it is decoded when one of them shows. */
  late?: boolean;
}

/** A picture on a sheet, cut to what is drawn. Pixels of the sheet, y down. */
export interface PictureData {
  sheet: number;
  x: number;
  y: number;
  width: number;
  height: number;
  /**
   * The whole picture in design units, and where the cut part lies in it: its left upper corner. Edges and shadows stick out
   * of the whole: then left and top are negative, and a stretched picture reaches as far beyond its node.
   */
  full: [width: number, height: number];
  left?: number;
  top?: number;
  /** Parts that a sliced sprite does not stretch, in design units. */
  borders?: [left: number, top: number, right: number, bottom: number];
}

/** A cut font file; several files of one family add up. */
export interface FontData extends FileData {
  family: string;
  /** The characters it holds, as the browser's unicode-range. */
  range: string;
}

type NodeValue =
  | 'name' | 'x' | 'y' | 'angle' | 'scaleX' | 'scaleY' | 'width' | 'height' | 'anchorX' | 'anchorY'
  | 'opacity' | 'color' | 'active' | 'zIndex' | 'touchThrough'; // biome-ignore format: one line reads better

export interface PrefabData extends Partial<Pick<Node, NodeValue>> {
  components?: ComponentData[];
  children?: PrefabData[];
}
/** A component's class by its registered name, and the values it is given. */
export interface ComponentData {
  type: string;
  values?: Record<string, unknown>;
}

/**
 * A value that stands for something else: a node of the same prefab (its place among the children at each level, from the
 * root), a component of that node, or a thing of a bundle (the prefab's own when none is named).
 */
export type Reference =
  | { $node: readonly number[]; component?: string }
  | { $asset: 'picture' | 'sound' | 'prefab' | 'armature' | 'json'; path: string; bundle?: string };
