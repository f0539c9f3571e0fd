/*
 * Checks that a second tap on the same spot, 0.3 s after the first has closed the rules, leaves
 * the reply unsaid: it must still be shown.
 */
import { expect, test } from 'vitest';
import type { Node } from '#engine';
import { awaited, night } from '#test/kinds/nights.ts';
import { finger, run, touch } from '#test/playing.ts';

test.each([
  [303, '选择1', ['黄皮纸', '二维码', '点击商品', '凳子', '柜门', '离开']],
  [312, '不知道', ['scene2/规则', '油门']],
  [315, '搭车1', ['scene1/规则']],
  [315, '回头1', ['scene1/规则', '人影']],
])('in %i a double tap on the words that close the rules does not say "%s"', async (id, reply, safe) => {
  // The spot is measured once, while the words are still up, and used for both taps.
  const { level } = await night(id, ...safe);
  const answer = awaited(level, reply);
  touch(level, 'gzBtn');
  run(0.5);
  const words = (level.alertTX as Node).child('继续').toWorld();
  finger(words);
  run(0.3);
  expect(level.alertTX?.active).toBe(false);
  finger(words);
  run(0.3);
  expect(answer.shown).toBe(true);
});
