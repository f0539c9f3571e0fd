import { art, C, put, word } from '#art/kit/index.ts';
import { type Art, type Child, type NodeSpec, node, pic, ref, use, type Values } from '#art/prefab/index.ts';
import { levelRoot } from '#script/view/base/prefab.ts';
import type { UpColorBase } from './UpColorBase.ts';

/** How wide and high a character is in its square: part of another one, it is written narrow or flat. */
export type Shape = readonly [width: number, height: number];
const NARROW: Shape = [0.6, 1];
const FLAT: Shape = [1, 0.6];
export const shapes = { NARROW, FLAT };

/** A loose character of 100 x 100 at most. */
export function character(name: string, color: string = C.ink, [w, h]: Shape = [1, 1]): Art {
  const letter = word(name, { font: 'text', color, weight: 3 });
  const squeezed = `<g transform="scale(${w} ${h})">${put(letter, 50, 50, 100)}</g>`;
  return art(100 * w, 100 * h, squeezed);
}

interface Scene {
  /** The loose characters, in the order in which they lie in the tray. */
  characters: readonly (readonly [name: string, color: string, shape?: Shape])[];
  /** The points that take them, by name: the first is where they come to lie, others serve as well. */
  points: Readonly<Record<string, readonly (readonly [x: number, y: number])[]>>;
  /** What lies in the scene: the grey parts, and those that come to light. */
  scene: readonly Child[];
}

const TRAY = { columns: 6, pitch: 122, y: -536 };

/** The prefab of a level whose scene takes colour when characters are dropped where they belong. */
export function dropLevel(type: new () => UpColorBase, levelNum: number, level: Scene): NodeSpec {
  const { characters, points, scene } = level;
  const rows = Math.ceil(characters.length / TRAY.columns);
  const values: Values<UpColorBase> = {
    levelNum,
    ziFather: ref('ziFather'),
    pointFather: ref('pointFather'),
    bgNode: ref('bgNode'),
  };
  const place = (i: number): [number, number] => {
    const row = Math.floor(i / TRAY.columns);
    const inRow = Math.min(TRAY.columns, characters.length - row * TRAY.columns);
    return [((i % TRAY.columns) - (inRow - 1) / 2) * TRAY.pitch, TRAY.y + ((rows - 1) / 2 - row) * TRAY.pitch];
  };
  // The node is as large as a thumb, whatever the character's shape.
  const tile = ([name, color, shape]: Scene['characters'][number], i: number): NodeSpec =>
    node(name, { at: place(i), size: [TRAY.pitch, TRAY.pitch] }, [pic('字', character(name, color, shape), 0, 0)]);
  const placesOf = ([name, places]: [string, Scene['points'][string]]): NodeSpec[] =>
    places.map((at, i) => node(i ? `${name}${i}` : name, { at }));
  return levelRoot(
    [use(type, values)],
    [
      node('bgNode', {}, scene),
      node('pointFather', {}, Object.entries(points).map(placesOf)),
      node('ziFather', {}, characters.map(tile)),
    ],
  );
}
