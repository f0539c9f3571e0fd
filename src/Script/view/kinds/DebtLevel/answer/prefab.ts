import { type Art, arrow, art, C, cross, fit, put, rect, word } from '#art/kit/index.ts';
import { ANSWER_ROOM } from '#art/prefab/index.ts';
import type { Debt } from '../Debt.ts';

const [WIDTH, HEIGHT] = ANSWER_ROOM;
const GAP = 8;
/** Beside words. */
const MARGIN = 8;
const PALE = '#dff1fb';

/** What to do, in a few words, and with what: a thing to tap, or a thing and what it is dragged onto. */
export type Step = readonly [words: string, thing: Art, on?: Art];

/** The answer picture: what to do first, the finds that are worth most, and what to leave alone. */
export function answerPage(
  { clues, finds }: Debt,
  steps: readonly Step[],
  looks: Readonly<Record<string, Art>>,
  sign = '-',
): Art {
  const priced = Object.entries(clues).map(([name, [price]]) => ({ name, price, look: looks[name] as Art }));
  const best = priced
    .filter(({ price }) => price > 0)
    .sort((a, b) => b.price - a.price)
    .slice(0, finds);
  const half = Math.ceil(best.length / 2);
  // Pictures get what the words leave.
  const drag = (thing: Art, on: Art, w: number, h: number): string =>
    fit(thing, w * 0.22, h / 2, w * 0.34, h - 10) +
    put(arrow(), w / 2, h / 2, w * 0.16) +
    fit(on, w * 0.78, h / 2, w * 0.34, h - 10);
  const step = ([words, thing, on]: Step, w: number, h: number): string =>
    (on ? drag(thing, on, w, h - 24) : fit(thing, w / 2, h / 2 - 12, w - 16, h - 34)) +
    label(words, w / 2, h - 15, w, C.ink);
  const inRow = steps.length > 3 ? Math.ceil(steps.length / 2) : 3;
  const find = ({ name, price, look }: (typeof priced)[number], w: number, h: number): string =>
    fit(look, w / 2, h / 2 - 23, w - 16, h - 56) +
    label(name, w / 2, h - 37, w, C.ink) +
    label(`${sign}${price}`, w / 2, h - 13, w, C.jade);
  // For the name, and no less than a picture needs.
  const roomFor = ({ name }: (typeof priced)[number]): number => Math.max(80, letters(name).w + MARGIN);
  const trap = ({ name, look }: (typeof priced)[number], w: number, h: number): string =>
    fit(look, w * 0.3, h / 2, w * 0.4, h - 10) +
    put(cross(), w * 0.3 + 34, h - 24, 38) +
    label(`别点${name}`, w * 0.72, h / 2, w / 2, C.wine);
  const rows = [
    row(110, C.butter, steps.slice(0, inRow), step),
    row(110, C.butter, steps.slice(inRow), step),
    row(132, PALE, best.slice(0, half), find, roomFor),
    row(132, PALE, best.slice(half), find, roomFor),
    row(82, '#ffe0de', priced.filter(({ price }) => price < 0), trap),
  ].filter(({ height }) => height); // biome-ignore format: one row a line
  const gaps = GAP * (rows.length - 1);
  const squeeze = Math.min(1, (HEIGHT - gaps) / rows.reduce((sum, { height }) => sum + height, 0));
  let y = 0;
  const placed = rows.map(({ height, cards }) => {
    const h = height * squeeze;
    y += h + GAP;
    return put(cards(h), WIDTH / 2, y - GAP - h / 2);
  });
  return art(WIDTH, y - GAP, placed.join(''));
}

/** Cards side by side, as high as they like to be. They share the width equally, or by what each `needs`. */
function row<T>(
  height: number,
  color: string,
  things: readonly T[],
  draw: (thing: T, w: number, h: number) => string,
  needs: (thing: T) => number = () => 1,
) {
  const scale = (WIDTH + GAP - GAP * things.length) / things.reduce((sum, thing) => sum + needs(thing), 0);
  const cards = (h: number): Art => {
    let x = 0;
    const placed = things.map((thing) => {
      const w = needs(thing) * scale;
      x += w + GAP;
      return put(art(w, h, rect(0, 0, w, h, color, 14) + draw(thing, w, h)), x - GAP - w / 2, h / 2);
    });
    return art(WIDTH, h, placed.join(''));
  };
  return { height: things.length && height, cards };
}
const letters = (text: string, color: string = C.ink): Art => word(text, { font: 'text', size: 21, color });
const label = (text: string, x: number, y: number, room: number, color: string): string => {
  const words = letters(text, color);
  return put(words, x, y, Math.min(words.w, room - MARGIN));
};
