/*
 * Checks in both rounds that a wrong pick makes him complain, that taps are ignored while the
 * verdict stands, and that the same round then begins again with its first card picked.
 */
import { expect, test } from 'vitest';
import { GlobalData } from '#script/data/GlobalData.ts';
import { rounds } from '#script/view/levels/level208/data.ts';
import type { Level_208 } from '#script/view/levels/level208/script.ts';
import { finger, play, run } from '#test/playing.ts';

test.each([
  [1, ['起床', '吃包子'], /你这不对吧/],
  [1, ['起床', '坐马桶', '擦'], /我快憋不住了/],
  [2, ['放热水', '去约会'], /哎呀搞错了|这也太快了吧/],
] as const)('round %i begins again after %j', async (round, picks, line) => {
  const { level, log } = await play<Level_208>(208);
  const pick = (of: 1 | 2, word: string): void =>
    finger(level.ItemList.child(`ItemNode${rounds[`Game${of}`].indexOf(word)}`));
  const marked = (): number => level.ItemList.children.filter((item) => item.child('ItemBg').active).length;
  if (round === 2) for (const word of rounds.Game1answerList) pick(1, word);
  // Outlasts the 0.6 seconds of the tick, after which the second round is dealt.
  run(0.7);
  for (const word of picks) pick(round, word);
  expect(log.at(-1)).toMatch(line);
  // The restart comes 0.6 + 1.5 = 2.1 seconds after the mistake. At 1.9 the tap must still do
  // nothing; at 2.2 the first card alone is marked.
  run(1.9);
  finger(level.ItemList.child('ItemNode4'));
  expect(marked()).toBe(picks.length);
  run(0.3);
  expect(marked()).toBe(1);
  expect(level.node.children.filter(({ name, active }) => name === 'LineNode' && active)).toEqual([]);
  expect(GlobalData.GameNum_208).toBe(round);
});
