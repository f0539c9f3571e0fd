/** What people keep, and what they write to each other. */
import {
  type Art,
  C,
  clip,
  cropped,
  type Doll,
  dark,
  line,
  mix,
  oval,
  type Part,
  path,
  put,
  rect,
  stamp,
  word,
} from '#art/kit/index.ts';

/** Plain lettering around a point. */
export const letters = (text: string, x: number, y: number, size: number, color: string = C.ink): string =>
  put(word(text, { font: 'text', size, color, gap: 0.35 }), x, y);

/** Head and shoulders. */
export const bust = (who: Doll, color: string = C.sky): Art =>
  cropped(mix(220, 260, rect(0, 0, 220, 260, color), [who, 110, who.h / 2 - 44]));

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

/** An open pocket watch with a picture in its lid. */
export const pocketWatch = (inside: Art, metal: string = C.amber): Art =>
  mix(
    420,
    560,
    line('M210 540Q350 570 384 470T396 330', metal, 12, { 'stroke-dasharray': '4 20' }),
    oval(200, 420, 124, 124, metal) + oval(200, 420, 102, 102, C.paper),
    line('M200 350V420L250 446', C.ink, 11) + line('M200 332v2M288 420h-2M200 508v-2M112 420h2', C.walnut, 10),
    oval(200, 160, 158, 158, metal) + oval(200, 160, 142, 142, dark(0.25)),
    clip(oval(200, 160, 136, 136, '#000'), put(inside, 200, 160, Math.max(276, (276 * inside.w) / inside.h))),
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
      (from ? clip(rect(40, top, 70, 74, '#000', 14), put(bust(from), 75, top + 40, 72)) : '') +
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
