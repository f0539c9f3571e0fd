import { expect, test } from 'vitest';
import { Tour } from './tour.ts';

test('a browser tries one level after another, and comes anew after a fault and when its page has gone down', () => {
  const tour = new Tour('phone', [3, 5, 7]);
  const heard = [undefined, [], ['blank'], undefined, undefined].map((faults) => tour.hear(faults));
  expect(heard.map(({ next }) => next)).toEqual([3, 5, 7, 7, null]);
  expect(heard.at(-1)?.text).toBe('3 of 3 levels tried, FAILED: 5, 7');
});

test('where nothing works it stops early', () => {
  const tour = new Tour('phone', Array(99).fill(1));
  const answers = Array.from({ length: 10 }, () => tour.hear(['no graphics']).next);
  expect(answers.indexOf(null)).toBe(9);
});
