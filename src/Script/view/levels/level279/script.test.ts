/*
 * Plays the level without a screen to check the losing route, the gating of the finds, the overlap
 * of speech and the ending.
 */
import { expect, test, vi } from 'vitest';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { Level_279 } from '#script/view/levels/level279/script.ts';
import { expectLoss, haggle } from '#test/kinds/debts.ts';
import { act, ready } from '#test/playing.ts';

// The toilet is listed twice but counts once, as its first tap only draws the curtain. The fee
// sign must come before it.
test('ten cheap finds lose', async () => {
  const played = await ready<Level_279>(279);
  haggle(played.level, '墓地 入园时间 昆虫烧烤 厕所收费牌 海报 水管瀑布 菜篮缆车 许愿池 免费合影 豪华旱厕*2');
  expectLoss(played);
});

// The second monkey tap comes after 1.5 seconds, when the robber only starts to fade in, so it
// counts for nothing. A miss brings both aunties home; after the jump, a further drag leaves them
// at the new spot.
test('nothing is found before its time, and the aunties go together', async () => {
  const { level } = await ready<Level_279>(279);
  const [first, second] = [level.part('大妈'), level.part('大妈2')];
  const home = first.x;
  act(level, 'XX陵园', '大妈插队', '豪华旱厕', '豪华旱厕', '峨眉山小霸王', 1.5, '峨眉山小霸王');
  act(level, ['大妈2', '许愿池'], 0.6);
  expect([level.answerNum, first.x, second.x]).toEqual([0, home, home + 200]);
  act(level, ['大妈2', '大妈插队'], 0.3, ['大妈', '许愿池'], 0.6);
  const { x, y } = level.part('大妈插队');
  expect([level.answerNum, first.x, second.x, second.y]).toEqual([1, x, x + 200, y - 50]);
});

// The panda's line replaces the bubble without stopping the seller's voice.
test('the panda takes the place of a bubble, but whoever speaks is heard out', async () => {
  const { level, log } = await ready<Level_279>(279);
  const stop = vi.spyOn(MySoundMag.instance, 'stopNameSound').mockClear();
  act(level, '售票员', '熊猫扮演者');
  expect([log.at(-1), level.speeches.children.length]).toEqual(['Surprise~', 1]);
  expect(stop).not.toHaveBeenCalled();
});

// With answerCount at 1, a single find is enough to end the level.
test('it ends on its own page also when its data have no last word', async () => {
  const { level } = await ready<Level_279>(279);
  delete level.priceDataMap.成功;
  Object.assign(level, { answerCount: 1, needMoney: 100 });
  act(level, '墓地', level.lengthOf(level.priceDataMap.墓地?.str) + 6.1);
  expect(level.node.child('endView').active).toBe(true);
});
