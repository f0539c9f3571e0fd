/*
 * Plays the finished level with simulated touches and a clock moved by `run`. Covered are a loss,
 * the two pictures in the mirror, the demand heard inside the car and the last word after a win.
 * Delays are checked from both sides, once shortly before the moment and once shortly after.
 */
import { expect, test, vi } from 'vitest';
import { Label, Skeleton } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { inspect } from '#test/kinds/finds.ts';
import { finger, ready, run, touch } from '#test/playing.ts';
import { SAID } from './data.ts';

const MIDDLE = { x: 375, y: 667 };

/** Finds things wherever they are, and closes what that opens. */
function find(level: DebtLevel, ...names: string[]): void {
  for (const name of names) if (!level.OnAnswer(level.part(name))) finger(MIDDLE);
}

// All ten finds are used up, yet they bring only 77000 - 3000 = 74000 of the 83000 owed.
test('ten poor finds lose, and the music ends', async () => {
  const { level, events } = await ready<DebtLevel>(260);
  // Clearing the spy drops calls counted so far, so only a stop from here on satisfies the check.
  const stop = vi.spyOn(MySoundMag.instance, 'stopBGM').mockClear();
  find(
    level,
    '洒了的外卖',
    '禁停牌',
    '贴纸划痕',
    '砖头后轮',
    '锅盖方向盘',
    '半瓶白酒',
    '手画驾照',
    '老头乐',
    '修车师傅',
    '阴风空调',
  );
  // The restart is due once the last line has been spoken plus the 1 second of `restartsAfter`.
  // This stops 0.1 short of it, and the next step goes 0.1 beyond.
  run(level.lengthOf(level.clue.str) + 1 - 0.1);
  expect(events).not.toContain('restart');
  run(0.2);
  expect(events).toContain('restart');
  expect(stop).toHaveBeenCalled();
});

test.each([
  ['before', '后视镜的女人'],
  ['after', '超载'],
])('with the cat on the roof %s a look into the mirror, that shows only %s', async (when, shown) => {
  const { level } = await ready<DebtLevel>(260);
  // Goes in, points the glass at the mirror and comes out again. Aiming at 超载 reaches the woman
  // too, as both have the same place. The page is closed only if it has opened, which a second
  // look need not cause.
  const look = (): void => {
    touch(level, '进门');
    inspect(level, '超载');
    if (level.node.child('后视镜UI').active) finger(MIDDLE);
    finger(level.showMask.child('closeViewBtn'));
  };
  // A first look fixes what the mirror shows, so the cat placed afterwards no longer changes it
  // and the count stays at 1.
  if (when === 'after') look();
  touch(level, '黑猫', '黑猫点');
  look();
  expect([level.answerNum, level.clue.name]).toEqual([1, shown]);
});

test('who already sits in the car hears and reads his demand', async () => {
  const { level, log, dare } = await ready<DebtLevel>(260);
  dare(true);
  touch(level, '进门');
  // The demand is scheduled 1.9 seconds after the warning is answered, so 2 seconds are just
  // enough.
  run(2);
  expect([log.at(-1), level.speeches.all(Label)[0]?.text]).toEqual([SAID.demand, SAID.demand]);
});

test('won outside the car, the owner himself has the last word', async () => {
  const { level, log } = await ready<DebtLevel>(260);
  // With one find allowed and 100 owed, the 8000 of the next clue wins at once.
  Object.assign(level, { answerCount: 1, needMoney: 100 });
  find(level, '贴纸划痕');
  const last = level.priceDataMap.结束?.str;
  run(level.lengthOf(level.clue.str) - 0.1);
  expect(log).not.toContain(last);
  run(0.2);
  expect(log.at(-1)).toBe(last);
  expect(level.part('人物1').need(Skeleton).animation).toBe('daiji3');
});
