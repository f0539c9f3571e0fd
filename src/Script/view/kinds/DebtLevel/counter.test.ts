/*
 * Pays prices into a `DebtCounter` and compares what its label shows, reading by reading, with a
 * list worked out beforehand. Each test puts a bare label into the game, lets the counter write on
 * it, and steps the clock by 0.05 seconds between readings. What is really left is checked beside
 * the label, since the two differ while a count runs.
 */
import { beforeEach, expect, test } from 'vitest';
import { game, Label, Node } from '#engine';
import { type CounterOptions, DebtCounter } from '#script/view/kinds/DebtLevel/DebtCounter.ts';

// The labels hang on the one game that the tests share, so each test starts from a fresh one.
beforeEach(() => game.reset());

function counter(owes: number, options?: CounterOptions) {
  const label = game.world.root.addChild(new Node('money')).add(Label);
  const made = new DebtCounter(owes);
  made.showOn(label, options);
  /** What the label shows from now on, a step of the count after the other. */
  const shows = (steps = 11): string[] =>
    Array.from({ length: steps }, () => {
      // Read before the step, so the first entry is what stands there right after the payment.
      const { text } = label;
      game.step(0.05);
      return text;
    });
  return { counter: made, label, shows };
}
/**
 * `steps(100, -2, 75)` gives 98, 96 and so on down to 80, then 75: ten equal steps, and the true
 * sum last, however much the steps fell short.
 */
const steps = (from: number, by: number, end: number, write = (n: number) => `${n}`): string[] =>
  [...Array.from({ length: 10 }, (_, i) => from + by * (i + 1)), end].map(write);
const still = (text: string): string[] => Array(11).fill(text);

const progress: CounterOptions = { jumps: false, write: (left) => `${100 - left}/100` };
const hours: CounterOptions = { write: (left) => `${left} h` };
const collected: CounterOptions = { counts: 'paid', jumps: false };

test.each<[what: string, owes: number, price: number, options: CounterOptions, label: string[], left: number]>([
  ['ten even steps', 1000, 300, {}, steps(1000, -30, 700), 700],
  ['the rest at the end', 100, 25, {}, steps(100, -2, 75), 75],
  ['whole numbers only', 100, 12.7, {}, steps(100, -1, 88), 88],
  ['small change at once', 100, 9, {}, still('91'), 91],
  ['more than is left at once', 5000, 8000, {}, still('0'), 0],
  ['a fine at once', 1000, -10000, {}, still('11000'), 11000],
  ['past the end, and back', 300, 1000, { jumps: false }, steps(300, -100, 0), 0],
  ['a progress', 30, 50, progress, steps(30, -5, 0, progress.write), 0],
  ['hours', 40, 20, hours, steps(40, -2, 20, hours.write), 20],
  ['what has been collected', 300, 1000, collected, steps(0, 100, 1000), 0],
  ['less collected', 300, -20, collected, still('-20'), 320],
])('%s: of %i the price %d', (_, owes, price, options, label, left) => {
  const { counter: debt, shows } = counter(owes, options);
  debt.pay(price);
  expect([shows(), debt.left]).toEqual([label, left]);
});

test('a second price counts from what the first one really left', () => {
  const { counter: debt, shows } = counter(1000);
  debt.pay(300);
  expect(shows(3)).toEqual(['970', '940', '910']);
  // Paid while the first count is still under way. The label has not reached 700 yet, but the next
  // count starts from there and reads 690 first.
  debt.pay(100);
  expect(shows()).toEqual(steps(700, -10, 600));
});
