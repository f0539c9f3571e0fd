/** What people write, to each other and to everybody. */
import { type Doll, portrait } from './people/doll.ts';
import { stamp } from './screens.ts';
import { type Art, C, clip, mix, type Part, path, put, rect } from './svg.ts';
import { letters, word } from './words.ts';

/** A label that gives away what something is. */
export function priceTag(words: string, color: string = C.red): Art {
  const letters = word(words, { size: 44, font: 'text', color });
  const [w, h] = [letters.w + 24, letters.h + 18];
  return mix(w, h, rect(0, 0, w, h, C.white, 10, { stroke: color, 'stroke-width': 3 }), [letters, w / 2, h / 2]);
}

/** An official sheet: a red heading, rows of words, a stamp, and whatever else is on it. */
export const notice = (title: string, rows: readonly string[], stamped = '', ...more: (Part | string)[]): Art =>
  mix(
    600,
    760,
    rect(0, 0, 600, 760, C.paper, 10),
    letters(title, 300, 90, 72, C.red),
    rect(50, 156, 500, 6, C.red),
    ...rows.map((row, i) => row && letters(row, 300, 226 + i * 76, 42)),
    ...more,
    stamped && put(stamp(stamped), 420, 660, 250, -10),
  );

/** A message of somebody, one of the phone's owner (`null`), or a remark between them. */
export type Message = readonly [from: Doll | null, words: string] | string;

/** A phone with a talk on it. */
export function chat(title: string, messages: readonly Message[], height = 860): Art {
  let y = 150;
  const row = (message: Message): string => {
    const top = y;
    if (typeof message === 'string') {
      y += 56;
      return letters(message, 280, top + 20, 28, '#77707f');
    }
    const [from, words] = message;
    const text = word(words, { font: 'text', size: 36, gap: 0.3 });
    const [w, h] = [text.w + 40, text.h + 36];
    const x = from ? 128 : 516 - w;
    const color = from ? C.white : C.butter;
    y += h + 22;
    return (
      (from ? clip(rect(40, top, 70, 74, '#000', 14), put(portrait(from), 75, top + 40, 72)) : '') +
      path(from ? `M${x + 2} ${top + 24}l-14 12 14 12z` : `M${x + w - 2} ${top + 24}l14 12-14 12z`, color) +
      rect(x, top, w, h, color, 18) +
      put(text, x + w / 2, top + h / 2)
    );
  };
  return mix(
    560,
    height,
    rect(0, 0, 560, height, C.plum, 60) + rect(20, 20, 520, height - 40, '#e6e4ee', 42),
    path('M20 126V62q0-42 42-42H498q42 0 42 42V126z', C.violet) + letters(title, 280, 76, 38, C.white),
    messages.map(row).join(''),
  );
}
