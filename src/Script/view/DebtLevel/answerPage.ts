/*
 * Draws four rows of cards: what to use on what, the finds in two rows from the highest price
 * down, and the clues that raise the debt. `row` shares the width among its cards, and the drawing
 * functions fill each one. `looks` needs a picture under the name of each clue drawn.
 */
import { type Art, arrow, art, C, cross, fit, put, rect, word } from '#art/kit/index.ts';
import type { Debt } from './Debt.ts';

/** The room that the hint popup has. */
const WIDTH = 556;
const HEIGHT = 470;
const GAP = 8;
const PALE = '#dff1fb';

/** The answer picture: what to use on what, the finds that are worth most, and what to leave alone. */
export function answerPage(
  { clues, finds }: Debt,
  uses: readonly (readonly [thing: Art, on: Art])[],
  looks: Readonly<Record<string, Art>>,
): Art {
  const byPrice = Object.entries(clues).sort(([, [a]], [, [b]]) => b - a);
  const worst = byPrice.filter(([, [price]]) => price < 0);
  // An odd number puts the extra card in the upper row: 7 finds give 4 and 3.
  const columns = Math.ceil(finds / 2);
  const use = ([thing, on]: readonly [Art, Art], w: number): string =>
    fit(thing, w * 0.22, 50, w * 0.34, 84) + put(arrow(), w / 2, 46, w * 0.16) + fit(on, w * 0.78, 50, w * 0.34, 84);
  const find = ([name, [price]]: (typeof byPrice)[number], w: number): string =>
    fit(looks[name] as Art, w / 2, 44, w - 16, 72) + label(name, w, 96, C.ink) + label(`-${price}`, w, 120, C.jade);
  // A width of 1.4 w centres the name at 0.7 w, beside the picture.
  const trap = ([name]: (typeof byPrice)[number], w: number): string =>
    fit(looks[name] as Art, w * 0.3, 41, w * 0.4, 70) + put(cross(), w * 0.3, 41, 64) + label(name, w * 1.4, 42, C.wine);
  // Rows and gaps fill the height exactly: 100 + 132 + 132 + 82 + 3 * 8 = 470.
  return art(
    WIDTH,
    HEIGHT,
    row(0, 100, C.butter, uses, use) +
      row(108, 132, PALE, byPrice.slice(0, columns), find) +
      row(248, 132, PALE, byPrice.slice(columns, finds), find) +
      row(388, 82, C.pink, worst, trap),
  );
}

/** Cards of equal width, side by side. */
function row<T>(y: number, height: number, color: string, things: readonly T[], draw: (thing: T, w: number) => string) {
  // The last card has no gap after it, hence the extra one: 4 cards get 564 / 4 - 8 = 133 each.
  const width = (WIDTH + GAP) / things.length - GAP;
  const card = (thing: T, i: number): string =>
    `<g transform="translate(${i * (width + GAP)} ${y})">${rect(0, 0, width, height, color, 14)}${draw(thing, width)}</g>`;
  return things.map(card).join('');
}
const label = (text: string, w: number, y: number, color: string): string => {
  // Long text shrinks to the card, short text keeps its own width.
  const words = word(text, { font: 'text', size: 21, color });
  return put(words, w / 2, y, Math.min(words.w, w - 8));
};
