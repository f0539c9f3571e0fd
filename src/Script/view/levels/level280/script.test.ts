import { expect, test, vi } from 'vitest';
import { Label } from '#engine';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { JOKE_NAMES } from '#script/view/levels/level280/data.ts';
import type { Level_280 } from '#script/view/levels/level280/script.ts';
import { finger, play } from '#test/playing.ts';
import { until } from '#test/waiting.ts';

test.each([
  ['a long name is cut between characters', '𠮷田小百合', /^𠮷田小$/u],
  ['an empty box leaves the name to chance', '', /^[王李]子涵$/],
  ['a host asks for none', null, /^[王李]子涵$/],
])('%s', async (_, typed, shown) => {
  vi.spyOn(GamePlatform, 'isBrowser').mockReturnValue(typed !== null);
  const { level, events } = await play<Level_280>(280);
  level.levelJsonData = { xing: ['王', '李'], ming: ['子涵'], goodIds: [[1], [1]] }; // no wrong name can be made of these
  level.inputNameLabel.text = typed ?? '';
  finger(level.confirmBtn);
  until(() => {
    for (const node of [level.nextBtn, level.eventNode]) if (node.active) finger(node);
    return events.length > 0;
  });
  expect(
    level.ypjLabelNode
      .all(Label)
      .map(({ text }) => text)
      .join(''),
  ).toMatch(shown);
  expect(JOKE_NAMES).toContain(level.badName);
});
