import type {} from '@vitest/browser-playwright'; // knows the type of `cdp`
import { expect, test } from 'vitest';
import { cdp } from 'vitest/browser';
import { game } from '#engine';
import { show } from './screen.ts';

test('a page that goes away lets go of the finger on it', async () => {
  const { canvas } = await show();
  const { touches } = game.world;
  canvas.dispatchEvent(new PointerEvent('pointerdown', { pointerId: 1 })); // the mouse, which can always be captured
  expect(touches.touches).toHaveLength(1);
  dispatchEvent(new Event('pagehide'));
  expect(touches.touches).toEqual([]);
});

test('the picture is as sharp as each screen that the window comes to', async () => {
  const { canvas } = await show();
  for (const deviceScaleFactor of [2, 1.1, 1]) {
    await cdp().send('Emulation.setDeviceMetricsOverride', { width: 0, height: 0, mobile: false, deviceScaleFactor });
    await expect.poll(() => canvas.width, { timeout: 10_000 }).toBe(Math.round(750 * deviceScaleFactor));
  }
});
