import { art, C, card, put, word } from '#art/kit/index.ts';
import { type Art, type Child, type NodeSpec, node, pic, ref, text, use, type Values } from '#art/prefab/index.ts';
import { background, levelRoot } from '#script/view/base/prefab.ts';
import { gap, trayCloth } from './drawings.ts';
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
  /** What the points themselves show, by their names. */
  onPoints?: Readonly<Record<string, readonly Child[]>>;
  /** Made with `note`. */
  notes?: readonly NodeSpec[];
  /** What lies in front of the characters. */
  over?: readonly Child[];
  tray?: Tray;
}

/** How the loose characters lie: so many in a row, so far apart, around that height, each so large. */
interface Tray {
  columns: number;
  pitch: number;
  y: number;
  size: number;
}

const TWO_ROWS: Tray = { columns: 6, pitch: 122, y: -536, size: 100 };
/** For up to 21 characters, on a `cloth`. */
export const threeRows = (columns: number): Tray => ({ columns, pitch: 100, y: -516, size: 84 });
/** What the characters lie on, from one edge of the screen to the other. */
export const cloth = (color: string, hem: string): NodeSpec =>
  background('桌布', trayCloth(color, hem), undefined, { at: [0, -584] });

const LETTER = 30;
const letter = (sign: string, at: number, width = 1): NodeSpec =>
  sign === '□'
    ? pic(sign, gap, at, 0, LETTER, { look: 'bare', scale: [width, 1] })
    : text(sign, sign, at, 1, { size: 28, font: 'text' }, { scale: [width, 1] });

/**
 * A note beside a part of the scene: what it reads while its points ("墙+棺材") hold no character, one, two ... "□" is a gap,
 * "(□丁)" a character of which a half is there, and after the last reading the note is gone.
 */
export function note(points: string, x: number, y: number, ...readings: readonly string[]): NodeSpec {
  const reading = (words: string, i: number): NodeSpec => {
    const characters = words.match(/\(..\)|./g);
    if (!characters) return node(`${i}`, { hidden: i > 0 });
    const letters = characters.flatMap((character, k) => {
      const at = (k - (characters.length - 1) / 2) * LETTER;
      const [, left, right] = character;
      return left && right ? [letter(left, at - 8, 0.54), letter(right, at + 8, 0.54)] : letter(character, at);
    });
    const size = [characters.length * LETTER + 16, 44] as const;
    return pic(`${i}`, card(60, 44, C.white, 10), 0, 0, undefined, { size, look: 'bare', hidden: i > 0 }, letters);
  };
  return node(points, { at: [x, y] }, readings.map(reading));
}

/** The prefab of a level whose scene takes colour when characters are dropped where they belong. */
export function dropLevel(type: new () => UpColorBase, level: Scene): NodeSpec {
  const { characters, points, scene, onPoints = {}, notes = [], over = [], tray = TWO_ROWS } = level;
  const rows = Math.ceil(characters.length / tray.columns);
  const stands = Object.entries(points).flatMap(([name, [, ...more]]) => more.map((_, i) => [`${name}${i + 1}`, name]));
  const values: Values<UpColorBase> = {
    ziFather: ref('ziFather'),
    pointFather: ref('pointFather'),
    bgNode: ref('bgNode'),
    notes: ref('notes'),
    stands: Object.fromEntries(stands),
  };
  const place = (i: number): [number, number] => {
    const row = Math.floor(i / tray.columns);
    const inRow = Math.min(tray.columns, characters.length - row * tray.columns);
    return [((i % tray.columns) - (inRow - 1) / 2) * tray.pitch, tray.y + ((rows - 1) / 2 - row) * tray.pitch];
  };
  // The node is as large as a thumb, whatever the character's shape.
  const tile = ([name, color, shape]: Scene['characters'][number], i: number): NodeSpec =>
    node(name, { at: place(i), size: [tray.pitch, tray.pitch] }, [
      pic('字', character(name, color, shape), 0, 0, tray.size * (shape?.[0] ?? 1)),
    ]);
  const placesOf = ([name, places]: [string, Scene['points'][string]]): NodeSpec[] =>
    places.map((at, i) => node(i ? `${name}${i}` : name, { at }, i ? [] : onPoints[name]));
  return levelRoot(
    [use(type, values)],
    [
      node('bgNode', {}, scene),
      node('pointFather', {}, Object.entries(points).map(placesOf)),
      node('notes', {}, notes),
      node('ziFather', {}, characters.map(tile)),
      ...over,
    ],
  );
}
