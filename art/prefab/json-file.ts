import type { FontName } from '#engine';

/** A data file of the bundle, written where a component is given it. */
export interface JsonFile<T = unknown> {
  $json: string;
  data: T;
  font: FontName;
}

/**
 * `levelData: jsonFile('json/levelData', data)`: the bundle holds the data at that path, and the component reads them from
 * there. `font` is the one in which the script writes their words.
 */
export const jsonFile = <T>(path: string, data: T, font: FontName = 'text'): JsonFile<T> => ({
  $json: path,
  data,
  font,
});

/** Stands for the seconds of every spoken line of the bundle, by its text, until the build has spoken them. */
export interface LineLengths {
  $lineLengths: { atLeast: number };
}
/** In a data file: `{ soundTime: lineLengths(1.4) }`. */
export const lineLengths = (atLeast = 0): Record<string, number> =>
  ({ $lineLengths: { atLeast } }) satisfies LineLengths as never;
