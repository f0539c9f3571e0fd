import { C, finger } from '#art/kit/index.ts';
import {
  type Art,
  type Child,
  caption,
  type LineEntry,
  type NodeOptions,
  type NodeSpec,
  node,
  pic,
  ref,
  use,
  type Values,
  wordsOf,
} from '#art/prefab/index.ts';
import { levelRoot } from '#script/view/base/prefab.ts';
import type { CharacterScene } from './CharacterScene.ts';
import { brushed, chevrons, dashedRing, tailToRight } from './drawings.ts';

type Lines = Readonly<Record<string, LineEntry>>;
const wordingOf = (lines: Lines): Record<string, string> =>
  Object.fromEntries(Object.entries(lines).map(([name, entry]) => [name, wordsOf(name, entry)]));

/** For the bundle: its lines, and the letters with which the caption writes them. */
export const captioned = (lines: Lines) => ({ lines, texts: { text: Object.values(wordingOf(lines)) } });

/** The root of a scene of characters. Among its children stand `cues(...)` and `subtitles(...)`. */
export function sceneLevel<L extends CharacterScene>(
  type: new () => L,
  values: Values<L>,
  lines: Lines,
  children: readonly Child[],
): NodeSpec {
  const shared = { tipsNode: ref('tips'), cues: ref('cues'), wording: wordingOf(lines) };
  return levelRoot([use(type, { ...values, ...shared })], children);
}

/** Where what is said is written; with a `tail` to somebody who stands at its right and says all of it. */
export function subtitles(y: number, { x = 0, width = 700, tail = false } = {}): NodeSpec {
  const box = caption(x, y, { width });
  return tail
    ? { ...box, children: [...box.children, pic('尾', tailToRight, width / 2 + 12, 8, 44, { look: 'bare' })] }
    : box;
}

/** The marks that say where to go on, by the names that `cue` takes. */
export const cues = (marks: Readonly<Record<string, readonly Child[]>>): NodeSpec =>
  node(
    'cues',
    {},
    Object.entries(marks).map(([name, children]) => node(name, { hidden: true }, children)),
  );
/** A mark: something belongs here. */
export const here = (x: number, y: number, width = 140): NodeSpec =>
  pic('圈', dashedRing, x, y, width, { look: 'bare' });
/** A mark: this way, in degrees counter-clockwise from the right. */
export const towards = (x: number, y: number, angle = 0): NodeSpec =>
  pic('箭头', chevrons, x, y, 64, { look: 'bare', angle });
/** A mark: tap here. */
export const tap = (x: number, y: number, width = 80): NodeSpec => pic('手', finger(), x, y, width);

/** A picture without a white edge, as ink is. */
export const inked = (name: string, art: Art, x = 0, y = 0, options: NodeOptions = {}): NodeSpec =>
  pic(name, art, x, y, undefined, { look: 'bare', ...options });

/** Where a character stands, and how large it is written. */
export type Square = readonly [character: string, x: number, y: number, size: number];
/** Some strokes of such a character, in their place; a thumb can take even the smallest. */
export function stroked(
  name: string,
  [character, x, y, size]: Square,
  only?: readonly number[],
  { ink = C.ink as string, ...options }: NodeOptions & { ink?: string } = {},
): NodeSpec {
  const piece = brushed(character, size, ink, only);
  const box = [Math.max(piece.w, THUMB), Math.max(piece.h, THUMB)] as const;
  return node(name, { at: [x + piece.dx, y + piece.dy], size: box, ...options }, [inked('字', piece)]);
}
const THUMB = 96;
