import { type Art, art, C, dark, fit, mix, oval, rect, word } from '#art/kit/index.ts';

/** An upright thing laid on its side, with its point to the right. */
export const thrown = (thing: Art, length: number): Art =>
  mix(length, 40, [thing, length / 2, 20, (length * thing.w) / thing.h, 90]);

/** What a character of a phrase flies on. */
export const token = (color: string): Art => art(60, 60, oval(30, 30, 30, 30, C.orange) + oval(30, 30, 26, 26, color));

/** Lies where something is about to appear. */
export const shadow = art(
  84,
  84,
  oval(42, 42, 38, 38, dark(0.3), { stroke: C.red, 'stroke-width': 5, 'stroke-dasharray': '14 10' }),
);

/** What the player is in while the shield is on. */
export const halo = (inside: string, edge: string): Art =>
  art(130, 130, oval(65, 65, 61, 61, inside, { stroke: edge, 'stroke-width': 6 }));

/** Says below the field what a thing is good for, as there is no hint to ask. */
export function legend(thing: Art, words: string): Art {
  const label = word(words, { font: 'text', size: 28, color: C.white });
  const width = label.w + 100;
  return mix(width, 60, rect(0, 4, width, 52, C.navy, 26), fit(thing, 34, 30, 60, 60), [label, 74 + label.w / 2, 30]);
}
