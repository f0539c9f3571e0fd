/*
 * Checks that touching the same paper twice opens its page again but scores once.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { ready, touch } from '#test/playing.ts';

test('a paper counts once, and can be read again', async () => {
  const { level } = await ready<FindPicture>(195);
  const view = level.part('otherView');
  for (const paper of ['食谱', 'poss机', '食谱']) {
    // An open page is closed by a touch before the next paper is tried.
    if (view.active) touch(level, view);
    touch(level, paper);
  }
  expect([level.answerNum, ...view.children.filter((page) => page.shown).map((page) => page.name)]).toEqual([
    2,
    '食谱大',
  ]);
});
