import { C, photo } from '#art/kit/index.ts';
import { type LineEntry, type SoundEntry, spelledOut, type Voice } from '#art/sound/index.ts';
import type { Doll } from './actor.ts';
import { childrenOf, type NodeSpec, nodesIn } from './node.ts';
import type { Art, Asset, PictureValue } from './picture.ts';

export interface BundleOptions {
  /** By path: `'prefab/level'`. */
  prefabs?: Record<string, NodeSpec>;
  /** Pictures that scripts ask for by path. Those that nodes and components show need no entry. */
  pictures?: Record<string, Exclude<PictureValue, Asset>>;
  /** Effects and music: they lie at "sound/" and their name. `['bgm', '夜半']` gives one another name. */
  sounds?: readonly SoundEntry[];
  /** Spoken lines and who says them, and what where it is not the line's name: `{ '客官，你来了！': 'ghost', 小倩你在哪: ['man', '小倩，你在哪？'] }`. */
  lines?: Readonly<Record<string, LineEntry>>;
  json?: Record<string, unknown>;
  /** Armatures that scripts ask for by path; an `actor` needs no entry. */
  armatures?: Record<string, Doll>;
  /** Characters that scripts will write and that stand in no text of the prefabs, lines or level texts, by font. */
  texts?: Partial<Record<'title' | 'text' | 'brush' | 'digits', string | readonly string[]>>;
  /** The level's photo in the level list, drawn with `photo`; two of its answers when absent. */
  cover?: Art;
  /** The hint picture; made from the level when absent and the level has no hint text. */
  hint?: Art;
  /** The answer picture; made from the level when absent: its scene with the answers ringed and numbered. */
  answer?: Art;
  /** A story of several scenes says so: it may weigh 400 KB instead of 250. */
  severalScenes?: boolean;
  /** What nobody waits for when the bundle loads: it comes at `game.assets.loadDeferred`. */
  deferred?: {
    /** The sounds, and after them the lines, from this one on, counted from 0. */
    soundsFrom?: number;
    /** The sheets from this one on. */
    sheetsFrom?: number;
  };
}
export interface BundleSpec extends BundleOptions {
  kind: 'bundle';
}

/** What is to be found in a level: whatever has a ring "Circle". */
export const answersIn = (level: NodeSpec): NodeSpec[] =>
  nodesIn(level).filter((spec) => childrenOf(spec).some((child) => 'name' in child && child.name === 'Circle'));

/** The `lines` of a bundle that one voice says. */
export const spoken = (voice: Voice, lines: readonly string[]): Record<string, Voice> =>
  Object.fromEntries(lines.map((line) => [line, voice]));

/** The same `lines`, of which those that a script gives only so many seconds, or all, are said fast enough for them. */
export const limitSeconds = (
  lines: Readonly<Record<string, LineEntry>>,
  seconds: Readonly<Record<string, number>> | number,
): Record<string, LineEntry> =>
  Object.fromEntries(
    Object.entries(lines).map(([name, entry]) => {
      const { voice, say, within } = spelledOut(name, entry);
      return [name, [voice, say, typeof seconds === 'number' ? seconds : (seconds[name] ?? within)]];
    }),
  );

/** Every photo is as large as the card on which it lies in the level list. */
const CARD = photo(C.white);

/** Everything that a bundle holds. Its name is that of the level's folder, or of the file for the bundles of the shell. */
export function bundle(options: BundleOptions): BundleSpec {
  const level = options.prefabs?.['prefab/level'];
  const cover = options.cover ?? (level && coverOf(level));
  if (cover && (cover.w !== CARD.w || cover.h !== CARD.h))
    throw new Error('a `cover` is drawn with photo(color, ...), which leaves the title its place');
  const { answer, json } = options;
  const scrolls = answer &&
    answer.w > LONG * answer.h && { json: { 'json/levelData': { isTipScroll: true }, ...json } };
  return { kind: 'bundle', ...options, ...scrolls, ...(cover && { cover }) };
}
/** An answer picture so many times wider than high is pulled along in the hint popup. */
const LONG = 1.6;

/** A photo of the first two things that are to be found. */
function coverOf(level: NodeSpec): Art | undefined {
  const [first, second] = answersIn(level).flatMap(({ art }) =>
    art && !('$asset' in art) ? ['art' in art ? art.art : art] : [],
  );
  if (!first || !second) return undefined;
  const fit = (art: Art, width: number) => Math.min(width, (width * art.w) / art.h);
  return photo(C.mint, [second, 208, 106, fit(second, 130)], [first, 106, 160, fit(first, 160)]);
}
