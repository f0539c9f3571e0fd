/*
 * Checks the rules peculiar to this level: who of the guests begins, when it snows, what wiping
 * and misses count for, and that the scale takes two taps.
 */
import { expect, test } from 'vitest';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { bill, expectLoss, haggle } from '#test/kinds/debts.ts';
import { inspect } from '#test/kinds/finds.ts';
import { ready, run, touch } from '#test/playing.ts';

test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(272);
  for (const hidden of ['试吃蟑螂', '过期鸡翅', '抠脚']) inspect(played.level, hidden);
  // Seven more after the three under the glass make ten. The scale is touched twice because the
  // first touch only tips the meat off.
  haggle(played.level, '收费纸巾 餐前花生 掺水啤酒 天价菜单 回收竹签 缺斤少两*2 自送锦旗');
  expectLoss(played);
});

test.each([
  [
    ['大壮', '小美', '大壮'],
    ['十串肉要八千八？', '对呀，这羊是镀金的吗？', '十串肉要八千八？'],
  ],
  [
    ['小美', '大壮'],
    ['亲爱的，账单是不是多打了个零？', '不，是他多长了个胆！'],
  ],
])('%o: who is asked first begins', async (asked, said) => {
  const { level, log } = await ready<DebtLevel>(272);
  // The third touch of the first case shows that the first guest asked is remembered and not
  // replaced by a later one.
  for (const guest of asked) touch(level, guest);
  expect(log).toEqual(said);
});

test('it snows only while the cook dances, and he dances until somebody speaks or looks closely', async () => {
  const { level } = await ready<DebtLevel>(272);
  const snow = level.part('头皮屑');
  // A guest's talk, a find and a look through the glass are three separate ways to end the dance.
  const stops = [() => touch(level, '小美'), () => touch(level, '掺水啤酒'), () => inspect(level, '老板')];
  for (const stop of stops) {
    touch(level, '音响');
    // A second touch while he dances must not switch the snow off.
    touch(level, '音响');
    expect(snow.active).toBe(true);
    stop();
    expect(snow.active).toBe(false);
  }
  inspect(level, '没洗过的锅');
  touch(level, '音响');
  touch(level, '头皮屑');
  // Once the dandruff is found the speaker no longer listens, so the snow stays away.
  touch(level, '音响');
  expect([bill(level), snow.active]).toEqual([['掺水啤酒 1000', '头皮屑 1800'], false]);
});

test('what is not wiped yet is neither a find nor a miss; the 200th costly miss ends the unseen clock', async () => {
  const { level, events } = await ready<DebtLevel>(272);
  const nothing = level.showImg.toWorld({ x: -600, y: -130 });
  touch(level, '坑人烧烤');
  touch(level, '没洗过的锅');
  run(3);
  // Had the two touches on unwiped things counted as misses, the window would already open within
  // these 199.
  for (let i = 0; i < 199; i++) touch(level, nothing);
  expect([level.answerNum, level.timeDie, events]).toEqual([0, 4, []]);
  touch(level, nothing);
  expect(events).toEqual(['open gameconfirm']);
});

test('the scale is looked at, and then found', async () => {
  const { level } = await ready<DebtLevel>(272);
  // No time has to pass in between: the first touch makes the scale's other side active at once,
  // and that is what the second one asks for.
  const counts = [1, 2, 3].map(() => {
    touch(level, '缺斤少两');
    return level.answerNum;
  });
  expect(counts).toEqual([0, 1, 1]);
});
