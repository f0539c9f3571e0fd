/*
 * Plays four levels in which finds pay off a debt, by touching parts named in the level's data.
 * Most tests set up the decisive moment directly, by changing the debt, the number of finds or a
 * part's state, rather than playing up to it. After that game time runs, and the sounds, the
 * popups and the names in the answer bar tell what the level made of it.
 */
import { expect, test, vi } from 'vitest';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { play, run, touch } from '../playing.ts';

async function begin(id: number) {
  const played = await play<DebtLevel>(id);
  run(0.3);
  return played;
}
/**
 * Only the first answerNum labels belong to finds; the rest are left out.
 */
const bar = ({ answerLabels, answerNum }: DebtLevel): string[] =>
  answerLabels.slice(0, answerNum).map(({ text }) => text);

test.each([
  [261, '五金', 0, 'open gamesucess'],
  [261, '五金', 1, 'restart'],
  [264, '打气筒', 8, 'open gamesucess'],
  [264, '打气筒', 9, 'restart'],
  [275, '雨伞屋顶', 8, 'open gamesucess'],
  [275, '雨伞屋顶', 9, 'restart'],
  [271, '馒头', 0, 'open gamesucess'],
  [271, '馒头', 1, 'restart'],
])('%i: after %s, %i left leads to "%s"', async (id, clue, left, end) => {
  const { level, heard, told } = await begin(id);
  const { price = 0, str } = level.priceDataMap[clue] ?? {};
  // With a count of 1 the next find is the last, and a debt of its price plus left leaves exactly
  // left unpaid. So 264 and 275 are won with 8 still owed and lost with 9, while 261 and 271 are
  // lost with 1.
  level.answerCount = 1;
  level.needMoney = price + left;
  touch(level, clue);
  run(15);
  expect(told).toEqual([end]);
  expect(heard.includes(level.priceDataMap.失败?.str ?? '')).toBe(end === 'restart');
  // Only at the buffet is a losing find still talked about.
  expect(heard.includes(str ?? '')).toBe(end !== 'restart' || id === 271);
});

test('261: the hammer pays once, each door is named after its own tool, and the key waits for nine finds', async () => {
  const { level } = await begin(261);
  // The second blow with the hammer must leave the sum at 5.
  for (const _ of [1, 2]) {
    touch(level, '锤子', '门洞');
    run(2);
  }
  expect(level.moneyLabel.text).toBe('5/100');
  const key = level.part('钥匙');
  // The key is shown by hand and made the last child, so that it lies on top and the touch reaches
  // it.
  key.active = true;
  key.siblingIndex = level.showImg.children.length - 1;
  touch(level, '切割机', '门洞');
  run(1.8);
  touch(level, key, '门洞');
  run(1);
  // The place is the same 门洞 for both, so the entry depends on the tool that was brought there.
  expect(bar(level)).toEqual(['钥匙开门', '电锯割门']);
  touch(level, '上锁的鞋柜');
  run(1);
  expect(level.part('抽屉钥匙').active).toBe(false);
});

test('261: the heartbeat ends with the level', async () => {
  const { level, heard } = await begin(261);
  // The part reports that it was seen without the picture having to be moved to it.
  level.part('爱你的心').emit('seen');
  expect(heard).toContain('心跳');
  // The spy is set after the heartbeat has begun, so it records only stops from here on, when the
  // node is switched off.
  const stop = vi.spyOn(MySoundMag.instance, 'stopNameSound');
  level.node.active = false;
  expect(stop).toHaveBeenCalledWith('sound/心跳');
});

test.each([
  [['装反电视机', '针孔摄像'], true],
  [['装反电视机', '装反电视机'], true],
  [['装反电视机', '针孔摄像', '装反电视机'], false],
  [['装反电视机', '装反电视机', '针孔摄像'], false],
])('275: after %j the television shows: %s', async (taps, shows) => {
  const { level } = await begin(275);
  for (const name of taps) touch(level, name);
  // Taps on either name count alike: two of them show the television and a third hides it again.
  expect(level.part('装反电视机').active).toBe(shows);
});

test('271: of two dishes at once only the later is talked about, and what is eaten makes no recipe', async () => {
  const { level, heard } = await begin(271);
  touch(level, '馒头');
  touch(level, '麻辣小龙虾');
  // No time has run between the two touches, so the second dish replaces the first before its line
  // begins.
  run(0.5);
  expect(heard).not.toContain(level.priceDataMap.馒头?.str);
  expect(heard).toContain(level.priceDataMap.麻辣小龙虾?.str);
  // The lobster is eaten already, so the steak dropped on it must not become 澳龙. The steak itself
  // stays on the table and is found by the next tap.
  touch(level, '澳洲牛扒', '麻辣小龙虾');
  run(1);
  touch(level, '澳洲牛扒');
  expect(level.part('澳龙').active).toBe(false);
  expect(bar(level).at(-1)).toBe('澳洲牛扒');
});
