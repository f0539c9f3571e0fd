/*
 * Checks two things that depend on timing and on overlap: when the bugs become visible, and
 * whether the close button works beneath the glass.
 */
import { expect, test } from 'vitest';
import type { Node } from '#engine';
import { lookWith } from '#test/kinds/finds.ts';
import { finger, ready, run, touch } from '#test/playing.ts';
import type { Level_245 } from './script.ts';

test('the bugs stay in the bag through every view until it is opened', async () => {
  const { level } = await ready<Level_245>(245);
  lookWith(level, '镜子');
  const bugs = level.part('一堆恶心的虫子');
  finger(level.closeViewBtn);
  touch(level, '书包');
  run(0.4);
  // The script waits 0.5 seconds after the tap, so the bugs are still hidden at 0.4 and shown at
  // 0.6.
  expect(bugs.active).toBe(false);
  run(0.2);
  expect(bugs.active).toBe(true);
});

test('the glass can be put away while it lies over the button that does so', async () => {
  const { level } = await ready<Level_245>(245);
  lookWith(level, '放大镜');
  const { fdjSpriteNode: glass, closeViewBtn } = level;
  // The button's place is converted into the coordinates of the glass's parent, since
  // `setPosition` works in those.
  const { x, y } = (glass.parent as Node).toLocal(closeViewBtn.toWorld());
  glass.setPosition(x, y);
  finger(closeViewBtn);
  expect([glass.active, closeViewBtn.active]).toEqual([false, false]);
});
