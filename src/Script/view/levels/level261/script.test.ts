/*
 * Plays the level by the names of its nodes and checks the money, the names on the bar and the end
 * of the heartbeat. Every test gets a level of its own from ready, and run lets time pass so that
 * scheduled steps happen before the next touch.
 */
import { expect, test, vi } from 'vitest';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { bar, expectLoss, haggle } from '#test/kinds/debts.ts';
import { inspect } from '#test/kinds/finds.ts';
import { ready, run, swipe, touch } from '#test/playing.ts';

// Three open finds, four under the glass, two doors and the 五金 make ten. The hammer is left out,
// and 3 is still owed. The 4 seconds outlast the 3.5 for which confess locks the screen.
test('ten cheap finds lose', async () => {
  const played = await ready<DebtLevel>(261);
  const { level } = played;
  haggle(level, '改口茶 翻墙梯 礼炮');
  for (const hidden of ['爱你的心', '现场表白', '被锁住的柜子', '岳父的搓衣板']) {
    inspect(level, hidden);
    run(4);
  }
  swipe(level.part('地毯'), -120);
  haggle(level, '钥匙>门洞 切割机>门洞');
  run(1);
  haggle(level, '五金');
  expectLoss(played);
  expect(level.needMoney).toBe(3);
});

// The key is dropped 1.8 seconds after the cutter, which needs 2 to saw, so the key takes the gold
// door and the two openings overlap. Each must still get its own name. With two finds, tapping the
// cabinet must not bring out its key.
test('the hammer pays once, each door is named after its own tool, and the key of the cabinet waits for nine finds', async () => {
  const { level } = await ready<DebtLevel>(261);
  for (const _ of [1, 2]) {
    touch(level, '锤子', '门洞');
    run(2);
  }
  expect(level.moneyLabel.text).toBe('5/100');
  const key = level.part('钥匙');
  key.active = true;
  key.siblingIndex = level.showImg.children.length - 1;
  touch(level, '切割机', '门洞');
  run(1.8);
  touch(level, key, '门洞');
  run(1);
  expect(bar(level)).toEqual(['钥匙开门', '电锯割门']);
  touch(level, '上锁的鞋柜');
  run(1);
  expect([level.answerNum, level.part('抽屉钥匙').active]).toEqual([2, false]);
});

// Switching the node off stands for leaving the level while the heart is still in the glass, with
// no 'unseen' to end the sound.
test('the heartbeat ends with the level', async () => {
  const { level, log } = await ready<DebtLevel>(261);
  level.part('爱你的心').emit('seen');
  expect(log).toContain('心跳');
  const stop = vi.spyOn(MySoundMag.instance, 'stopNameSound');
  level.node.active = false;
  expect(stop).toHaveBeenCalledWith('sound/心跳');
});
