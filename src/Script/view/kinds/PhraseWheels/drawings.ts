/** What the comics are drawn with. Build time only. */
import { type Art, art, badge, C, clip, dark, line, mix, type Part, path, put, rect, word } from '#art/kit/index.ts';

/** The height of a picture of the comic, and its width: half the page's, or all of it. */
export const [HIGH, HALF, WHOLE] = [336, 352, 716];

/** One picture of a comic, with its number. */
export function frameOf(number: number, w: number, color: string, ...parts: (Part | string)[]): Art {
  const inside = mix(w, HIGH, rect(0, 0, w, HIGH, color), ...parts);
  return mix(w, HIGH, rect(0, 0, w, HIGH, C.ink, 16), clip(rect(5, 5, w - 10, HIGH - 10, '#000', 12), inside.svg), [
    badge(`${number}`, C.ink),
    25,
    HIGH - 25,
    44,
  ]);
}

/** A balloon for two rows of words at the top of a picture; its tail points down at `tail`. */
export function balloon(words: string, tail: number, x = HALF / 2): string {
  const shape = rect(x - 160, 14, 320, 90, C.white, 26) + path(`M${tail - 16} 100l16 28l16-28z`, C.white);
  if (!words) return shape;
  const letters = word(words, { font: 'text', size: 29, gap: 0.18, weight: 0 });
  return shape + put(letters, x, 59, Math.min(letters.w, 296));
}

/** The drum behind a wheel's words, with a band where the chosen one stands. */
export const drum = (band: string): Art =>
  art(
    210,
    250,
    clip(
      rect(0, 0, 210, 250, '#000', 22),
      rect(0, 0, 210, 250, C.white) +
        [12, 28, 50].map((h) => rect(0, 0, 210, h, dark(0.06)) + rect(0, 250 - h, 210, h, dark(0.06))).join('') +
        rect(0, 83, 210, 84, band),
    ) + line('M95 14l10-7l10 7M95 236l10 7l10-7', dark(0.45), 4),
  );

/** The answer picture: the comic's picture, and below it the word for each wheel. */
export const answerPage = (picture: Art, words: readonly string[]): Art =>
  mix(
    556,
    470,
    [picture, 278, 172, 352],
    balloonOver(words.join('')),
    ...words.flatMap((chosen, i): (Part | string)[] => [
      rect(8 + i * 183, 364, 174, 92, C.butter, 18),
      [word(chosen, { font: 'text', size: 42, color: C.red }), 95 + i * 183, 410],
    ]),
  );
const balloonOver = (phrase: string): string => put(word(phrase, { font: 'text', size: 34, color: C.red }), 278, 63);
