/*
 * Checks when `bundle` adds the scroll flag for an answer picture.
 */
import { expect, test } from 'vitest';
import { art } from '#art/kit/index.ts';
import { bundle } from './index.ts';

// Ratios 1.5 and 1.7 lie either side of `LONG`.
test.each([
  [150, undefined],
  [170, { 'json/levelData': { isTipScroll: true } }],
])('an answer picture %i wide and 100 high is pulled along only if it is long', (width, json) => {
  expect(bundle({ answer: art(width, 100, '') }).json).toEqual(json);
});
