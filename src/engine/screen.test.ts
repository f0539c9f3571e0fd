import { expect, test } from 'vitest';
import { fitScreen } from '#engine/view/screen.ts';

test.each([
  ['the design', 750, 1334, 750, 1334],
  ['a phone of 9:16', 360, 640, 750, 1334],
  ['a long phone', 390, 844, 750, 1623],
  ['longer than any phone', 300, 900, 750, 1750],
  ['a tablet', 768, 1024, 1001, 1334],
  ['a desktop window', 1920, 1080, 1001, 1334],
])('%s', (_, windowWidth, windowHeight, width, height) => {
  const fit = fitScreen(windowWidth, windowHeight, 2);
  expect([fit.width, fit.height]).toEqual([width, height]);
  expect(fit.width * fit.scale).toBeLessThanOrEqual(windowWidth + 0.01);
  expect(fit.height * fit.scale).toBeLessThanOrEqual(windowHeight + 0.01);
  expect(fit.resolution).toBeLessThanOrEqual(2);
});
