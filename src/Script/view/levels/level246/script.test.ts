/*
 * Plays the level once to a loss and once through the scratch card, covering the limits that the
 * script sets for both.
 */
import { expect, test } from 'vitest';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { bar, expectLoss, haggle } from '#test/kinds/debts.ts';
import { act, finger, ready, run, swipe } from '#test/playing.ts';

// Dropping the wife finds the burst tyre without a further tap, while the rust and the door must
// be tapped after the tool has worked. Together with the other taps that makes ten.
test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(246);
  haggle(
    played.level,
    '分期合同 单车轮胎 倒车雷达 全景天窗 安全气囊 大嫂>大嫂落点 抹布>锈迹斑斑 锈迹斑斑 电池引擎 大嫂高跟鞋>车门 海泥 车门',
  );
  expectLoss(played, 3);
});

test('the papers need a pull, and the coupon is found once, after the scratching', async () => {
  const { level } = await ready<DebtLevel>(246);
  const pile = level.part('一堆资料');
  // The pull must exceed 100: the check at the start of the second round shows that 99 left the
  // pile in place.
  for (const far of [99, 102]) {
    expect(pile.active).toBe(true);
    swipe(pile, 0, far);
    run(0.4);
  }
  act(level, '刮刮乐', 1.1);
  const view = level.part('clearViewNode');
  const { x, y } = view.child('刮奖/ticketNode').toWorld();
  const outside = { x, y: y - 400 };
  // Too early a tap beside the ticket must not close the view.
  finger(outside);
  expect(view.active).toBe(true);
  // Four strokes of 460, 60 apart, sweep nearly the whole foil of 480 by 240.
  for (const dy of [90, 30, -30, -90]) swipe({ x: x - 230, y: y + dy }, 460);
  expect(level.answerNum).toBe(0);
  finger(outside);
  expect(view.active).toBe(false);
  // The collecting that was set for 2 seconds after the reveal still runs after the tap, and the
  // coupon must be listed only once.
  run(3);
  expect(bar(level)).toEqual(['优惠券']);
});
