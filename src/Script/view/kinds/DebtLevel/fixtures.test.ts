/*
 * Plays level 254 to check fittings that take two taps: the first exposes the defect, the second
 * counts it as a find.
 */
import { expect, test } from 'vitest';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { fixtures } from '#script/view/kinds/DebtLevel/fixture.ts';
import { finger, play, run, touch } from '#test/playing.ts';

test.each([
  ['智能空调', '智能空调/后', '空调'],
  ['马桶喷泉', '马桶喷泉/后', '喷泉'],
  ['电线短路', '电线短路/后', undefined],
  ['高端淋浴', '水管特效', '水管'],
])('%s shows its defect at one tap and is found at the next, even while that fades in', async (name, path, sound) => {
  const { level, log } = await play<DebtLevel>(254);
  const defect = level.showImg.child(path);
  const { x, y } = level.part(name).toWorld();
  // A finger that travels 12 px is a drag and no tap, so the defect must stay hidden.
  finger({ x, y }, { x: x + 12, y });
  expect(defect.shown).toBe(false);
  touch(level, name);
  expect([defect.shown, level.answerNum, log[0]]).toEqual([true, 0, sound]);
  touch(level, name);
  run(1);
  expect([defect.shown, level.answerNum]).toEqual([false, 1]);
});

test('a covered fixture loses its child 1 first', async () => {
  const { level } = await play<DebtLevel>(254);
  const cover = level.part('高端淋浴').child('闪光');
  // Child 1 is the cover here, so its being active means "not exposed yet": the first tap switches
  // it off, the second confirms.
  fixtures(level, { 高端淋浴: { covered: true } });
  touch(level, '高端淋浴');
  expect([cover.active, level.answerNum]).toEqual([false, 0]);
  touch(level, '高端淋浴');
  expect(level.answerNum).toBe(1);
});
