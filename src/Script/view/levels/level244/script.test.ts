/*
 * Checks the finds of level 244 that depend on order, distance or time. Each test starts from
 * ready and acts by touch or swipe, with run to move the clock. The results are read from the
 * bill, the sound log and the parts in view.
 */
import { expect, test } from 'vitest';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { bill, expectLoss, haggle } from '#test/kinds/debts.ts';
import { ready, run, shown, swipe, touch } from '#test/playing.ts';

test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(244);
  haggle(played.level, '雄黄酒 蛇蜕 唢呐 情书 假发 素鸡腿 功德码 紫金钵火锅 蓝牙木鱼 植发年卡');
  expectLoss(played, 4.8);
});

test('what was taken out of the cabinet does not come back', async () => {
  const { level } = await ready<DebtLevel>(244);
  const inside = () => shown(level, '千年灵芝', '聊斋');
  const seen = [inside()];
  touch(level, '柜子');
  seen.push(inside());
  touch(level, '千年灵芝');
  for (let i = 0; i < 2; i++) {
    touch(level, '柜子');
    seen.push(inside());
  }
  // The rows are before opening, open, shut and open again. Only the book returns, as the fungus
  // was taken.
  expect(seen).toEqual([[false, false], [true, true], [false, false], [false, true]]); // biome-ignore format: a table
});

// Ten pixels still count as a tap, eleven as a drag.
test.each([
  [10, true],
  [11, false],
])('a touch that ends %i px from its start opens the cabinet: %s', async (way, opens) => {
  const { level } = await ready<DebtLevel>(244);
  swipe(level.part('柜子'), 0, way);
  expect(level.part('聊斋').active).toBe(opens);
});

test('the sister speaks and can be found 4.1 s after the horn begins', async () => {
  const { level, log } = await ready<DebtLevel>(244);
  run(1);
  touch(level, '唢呐', '许仙');
  run(4);
  touch(level, '小青');
  // At 4 s her spot is not active yet, so this touch finds nothing.
  expect(log.at(-1)).toBe('喇叭');
  run(0.15);
  expect(log.at(-1)).toBe('姐姐，俺替你去');
  touch(level, '小青');
  expect([bill(level), level.part('窗户').child('小青').active]).toEqual([['小青 30000'], false]);
});

test('the chat is found by closing it', async () => {
  const { level } = await ready<DebtLevel>(244);
  touch(level, '柜子');
  touch(level, '聊斋', '手机');
  run(0.5);
  // Opening the page must not count as a find yet.
  expect([level.answerNum, level.showMask.child('手机群聊').active]).toEqual([0, true]);
  touch(level, level.showMask.child('手机群聊'));
  expect(bill(level)).toEqual(['手机群聊 20000']);
});
