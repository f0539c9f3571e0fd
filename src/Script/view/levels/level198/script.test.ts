/*
 * Checks when the rubbed ace appears: twelve automatic rubs of 0.2 s and a fade of 1 s make 3.4 s,
 * so it looks at 3.2 and 3.6.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, run, shown, touch } from '#test/playing.ts';

test('the ace comes 3.4 s after the third rub, whatever is tapped meanwhile', async () => {
  const { level, log } = await ready<FindPicture>(198);
  for (let i = 0; i < 5; i++) touch(level, '点击搓牌');
  run(3.2);
  expect(shown(level, '点击搓牌', '特异功能搓牌')).toEqual([true, false]);
  run(0.4);
  expect([...shown(level, '点击搓牌', '特异功能搓牌'), log]).toEqual([false, true, ['牌王登场']]);
});
