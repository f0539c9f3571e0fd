/*
 * Checks the order of the rows once the dishes are filled in.
 */
import { expect, test } from 'vitest';
import type { TypoHunt } from '#script/view/kinds/TypoHunt/TypoHunt.ts';
import { play } from '#test/playing.ts';

test('the dishes of an order stand between its printed rows', async () => {
  const { level } = await play<TypoHunt>(155);
  const rows = level.ziFather.children.map(({ name }) => name);
  // The first dish uses the row of the prefab, so five copies mean six dishes.
  expect(rows).toEqual(['店名', '地址', '第一道', ...Array<string>(5).fill('muneItem'), '备注', '结尾']);
});
