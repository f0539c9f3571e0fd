import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, ready, run, shown, touch } from '#test/playing.ts';

test.each([
  [81, [true, false], []],
  [79, [false, true], ['开锁', '锁掉落']],
])('the key let go %i from the lock', async (away, seen, sounds) => {
  const { level, log } = await ready<FindPicture>(65);
  touch(level, '钥匙');
  touch(level, '钥匙', beside(level.part('锁'), away));
  run(0.6);
  expect([shown(level, '窗户', '月亮'), log.slice(1)]).toEqual([seen, sounds]);
  expect(level.part('钥匙').x).toBeCloseTo(away);
});

test('the tap that opens the box finds what is in it', async () => {
  const { level } = await ready<FindPicture>(65);
  touch(level, '礼盒');
  expect([level.part('礼盒').width, level.answerLabels[0]?.text]).toEqual([0, '无人月饼']);
});
