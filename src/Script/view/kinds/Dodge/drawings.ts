import { type Art, art, C, dark, fit, mix, oval, path, rect, word } from '#art/kit/index.ts';

/** An upright thing laid on its side, with its point to the right. */
export const thrown = (thing: Art, length: number): Art =>
  mix(length, 40, [thing, length / 2, 20, (length * thing.w) / thing.h, 90]);

/** What a character of a phrase flies on. */
export const token = (color: string): Art =>
  art(40, 40, oval(20, 20, 20, 20, C.orange) + oval(20, 20, 17.5, 17.5, color));

/** Something that homes in: only its small core hurts, and the flame around it shows where it is. */
export const wisp = (core: string, flame: string): Art =>
  art(
    40,
    40,
    path('M20 0Q24 8 32 12a15 15 0 1 1-26 4q5 0 6-4q5-3 8-12', flame, { opacity: 0.75 }) +
      oval(20, 20, 7, 7, C.white) +
      oval(20, 20, 4.5, 4.5, core),
  );

/** The player's middle, which is all that can be hit. */
export const heart = (color: string): Art => art(18, 18, oval(9, 9, 9, 9, C.white) + oval(9, 9, 6, 6, color));

/** Lies where something is about to appear. */
export const shadow = art(
  60,
  60,
  oval(30, 30, 27, 27, dark(0.3), { stroke: C.red, 'stroke-width': 4, 'stroke-dasharray': '11 8' }),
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
