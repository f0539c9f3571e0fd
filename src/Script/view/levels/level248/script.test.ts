/*
 * Checks the rules of level 248 that depend on order: note before safe, one open drawer at a time,
 * and the sum left after ten poor choices. Each test starts a fresh level and plays it by part
 * names.
 */
import { expect, test } from 'vitest';
import { Label, type Node } from '#engine';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { expectLoss, haggle } from '#test/kinds/debts.ts';
import { ready, run, touch } from '#test/playing.ts';

function press(level: DebtLevel, keys: Node, ...names: string[]): void {
  for (const name of names) touch(level, keys.child(name));
}

test('the safe opens to its code only, and only once the note shows', async () => {
  const { level } = await ready<DebtLevel>(248);
  const [overlay, keys] = [level.node.child('打卡机'), level.node.child('打卡机/打卡机按键')];
  const display = keys.child('文本').need(Label);
  const tries = (...names: string[]) => {
    press(level, keys, ...names);
    return [display.text, level.part('私房钱').active];
  };
  haggle(level, '锤子>墙壁 保险柜');
  expect(tries(...'49371', 'shang')).toEqual(['4937', false]);
  // The right code is refused while the flowerpot is whole; the same four digits open the safe at
  // the end, after it is smashed.
  expect(tries('ok')).toEqual(['', false]);
  expect(tries('指纹', '1')).toEqual(['验证失败', false]);
  // The failure message swallows the key pressed right after it, so the test waits before typing
  // again.
  run(0.5);
  expect(tries('7', 'esc', '4', '9')).toEqual(['49', false]);
  touch(level, { x: 375, y: 60 });
  expect(overlay.active).toBe(false);
  haggle(level, '锤子>花盆 保险柜');
  // The 49 typed before the overlay was closed is still there, so a 3 makes it 493.
  expect(tries('3')).toEqual(['493', false]);
  expect(tries('ok')).toEqual(['', false]);
  expect(tries(...'4937', 'ok')[1]).toBe(true);
  expect([overlay.active, level.part('保险柜').active, level.answerNum]).toEqual([false, false, 0]);
});

test('ten cheap finds lose, and nobody talks into the last word', async () => {
  const played = await ready<DebtLevel>(248);
  // Eleven names but ten finds: 抽屉1 only uncovers the ring.
  haggle(played.level, '电脑 金饭碗 跑车钥匙 龙虾泡面 名牌补丁 高尔夫拖把 抽屉1 结婚戒指 陈年欠条 头等舱机票 贵族狗');
  expectLoss(played, 2);
  expect(played.level.moneyLabel.text).toBe('137000');
});

test('one drawer shuts the other, and a smashed computer is no find', async () => {
  const { level } = await ready<DebtLevel>(248);
  haggle(level, '抽屉1 抽屉2');
  // Opening the second drawer hides the ring again along with the first.
  expect([level.part('结婚戒指').active, level.part('抽屉1').child('开').active]).toEqual([false, false]);
  haggle(level, '抽屉1 锤子>电脑');
  expect([level.part('结婚戒指').active, level.part('抽屉2').child('开').active]).toEqual([true, false]);
  expect(level.OnAnswer(level.part('电脑'))).toBe(false);
});
