import { type Art, arrow, art, C, cross, fit, put, rect, word } from '#art/kit/index.ts';
import type { Debt } from '../Debt.ts';

/** As wide as the hint popup has room. */
const WIDTH = 556;
const GAP = 8;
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
  const drag = (thing: Art, on: Art, w: number): string =>
    fit(thing, w * 0.22, 42, w * 0.34, 68) + put(arrow(), w / 2, 42, w * 0.16) + fit(on, w * 0.78, 42, w * 0.34, 68);
  const step = ([words, thing, on]: Step, w: number): string =>
    (on ? drag(thing, on, w) : fit(thing, w / 2, 42, w - 16, 68)) + label(words, w / 2, 94, w, C.ink);
  const inRow = steps.length > 3 ? Math.ceil(steps.length / 2) : 3;
  const find = ({ name, price, look }: (typeof priced)[number], w: number): string =>
    fit(look, w / 2, 44, w - 16, 72) +
    label(name, w / 2, 96, w, C.ink) +
    label(`${sign}${price}`, w / 2, 120, w, C.jade);
  const trap = ({ name, look }: (typeof priced)[number], w: number): string =>
    fit(look, w * 0.3, 41, w * 0.4, 70) +
    put(cross(), w * 0.3 + 34, 58, 38) +
    label(`别点${name}`, w * 0.72, 41, w / 2, C.wine);
  const rows = [
    row(110, C.butter, steps.slice(0, inRow), step),
    row(110, C.butter, steps.slice(inRow), step),
    row(132, PALE, best.slice(0, half), find),
    row(132, PALE, best.slice(half), find),
    row(82, '#ffe0de', priced.filter(({ price }) => price < 0), trap),
  ].filter(({ svg }) => svg); // biome-ignore format: one row a line
  const height = rows.reduce((sum, { h }) => sum + h + GAP, -GAP);
  let y = 0;
  const placed = rows.map((cards) => {
    y += cards.h + GAP;
    return put(cards, WIDTH / 2, y - GAP - cards.h / 2);
  });
  return art(WIDTH, height, placed.join(''));
}

/** Cards of equal width, side by side. */
function row<T>(height: number, color: string, things: readonly T[], draw: (thing: T, width: number) => string): Art {
  const width = (WIDTH + GAP) / things.length - GAP;
  const card = (thing: T): Art => art(width, height, rect(0, 0, width, height, color, 14) + draw(thing, width));
  const place = (i: number): number => i * (width + GAP) + width / 2;
  return art(WIDTH, height, things.map((thing, i) => put(card(thing), place(i), height / 2)).join(''));
}
const label = (text: string, x: number, y: number, room: number, color: string): string => {
  const words = word(text, { font: 'text', size: 21, color });
  return put(words, x, y, Math.min(words.w, room - 8));
};
