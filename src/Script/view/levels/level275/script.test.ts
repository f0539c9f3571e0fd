/*
 * Plays the level by tapping parts by name and checks two rules: ten cheap finds lose, and the
 * television stays until both it and the camera have been found.
 */
import { expect, test } from 'vitest';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { expectLoss, haggle } from '#test/kinds/debts.ts';
import { ready, touch } from '#test/playing.ts';

test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(275);
  // Ten different names; those with *2 need one tap to give themselves away and another to count.
  haggle(
    played.level,
    '效果图 马桶喷泉*2 水管淋浴*2 液化气烧火灶*2 线路短路*2 装反电视机*2 世界名画*2 针孔摄像 闪烁的灯 雨伞屋顶',
  );
  expectLoss(played);
  expect(played.level.needMoney).toBe(9888);
});

// Row one leaves the set opened but not found, row two leaves the camera standing; the last two
// find both, in either order.
test.each([
  [['装反电视机', '针孔摄像'], true],
  [['装反电视机', '装反电视机'], true],
  [['装反电视机', '针孔摄像', '装反电视机'], false],
  [['装反电视机', '装反电视机', '针孔摄像'], false],
])('after %j the television shows: %s', async (taps, shows) => {
  const { level } = await ready<DebtLevel>(275);
  for (const name of taps) touch(level, name);
  expect(level.part('装反电视机').active).toBe(shows);
});
