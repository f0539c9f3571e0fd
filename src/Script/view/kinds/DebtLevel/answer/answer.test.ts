/*
 * Lays out an answer page with all its rows filled and holds its proportions against those of the
 * hint popup.
 */
import { expect, test } from 'vitest';
import { cross } from '#art/kit/index.ts';
import { ANSWER_ROOM } from '#art/prefab/index.ts';
import { answerPage, type Step } from './prefab.ts';

test('the fullest page fits the hint popup, which would make its words smaller otherwise', () => {
  const [width, height] = ANSWER_ROOM;
  const look = cross();
  const names = Array.from({ length: 13 }, (_, i) => `证据${i}`);
  // Prices run from -1000 over 0 to 11000: one trap, and eleven finds above 0, of which the page
  // keeps ten.
  const clues = Object.fromEntries(names.map((name, i) => [name, [1000 * (i - 1), '']] as const));
  const steps = Array.from({ length: 8 }, (): Step => ['锤子砸墙', look, look]);
  const page = answerPage(
    { owes: 1, finds: 10, claimant: '', clues },
    steps,
    Object.fromEntries(names.map((name) => [name, look])),
  );
  expect(page.h / page.w).toBeLessThanOrEqual(height / width);
});
